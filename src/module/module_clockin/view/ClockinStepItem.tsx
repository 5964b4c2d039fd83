/*
 * Draws the body of one step by its kind. A video step reports each watched second to the store;
 * any other step gives one block per entry, with the question's own store taken from `questionOf`
 * and a stamp for the result.
 */
import { YesOrNoEnum } from '@common/enum/CommonEnums';
import { Picture, StyleSheet } from '@common/ui';
import { SingleQuestion } from '@feature/practise/view/question/QuestionBody';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import type { ClockinStep } from '../bean/ClockinBean';
import { ClockinActivityItemTypeEnum } from '../enum/ClockinEnums';
import type { ClockinStepStore } from '../store/ClockinStepStore';
import { ClockinStepVideo } from './ClockinStepVideo';

/** What a step asks for: a video to watch, or some questions. */
export const ClockinStepItem = observer(({ item, store }: { item: ClockinStep; store: ClockinStepStore }) => {
  const [first] = item.item_detail;
  if (item.type === ClockinActivityItemTypeEnum.Video) {
    const videoId = Number(first?.video_url);
    // The key gives each video step a fresh component, so the token and the playing state of the
    // step shown before do not carry over.
    return <ClockinStepVideo key={item.id} videoId={videoId} update={() => store.updatePlayTime()} />;
  }
  // `YES` and `NO` are checked apart: an entry with neither value gets no stamp.
  return item.item_detail.map((entry) => (
    <View key={entry.id} style={styles.question}>
      <SingleQuestion store={store.questionOf(entry)} />
      {entry.is_right === YesOrNoEnum.YES && (
        <Picture source={globalImages.module_clockin_right} style={styles.stamp} />
      )}
      {entry.is_right === YesOrNoEnum.NO && <Picture source={globalImages.module_clockin_error} style={styles.stamp} />}
    </View>
  ));
});

/**
 * The stamp lies over the question, and without `pointerEvents: 'none'` it would catch presses
 * meant for what is below it.
 */
const styles = StyleSheet.create({
  question: { padding: 15, borderBottomWidth: 0.5, borderColor: globalColors.splitLineDark },
  stamp: { position: 'absolute', top: 6, right: 15, width: 44, height: 44, pointerEvents: 'none' },
});
