/*
 * Maps the given records to beans and lays their cards in a strip that scrolls sideways. A press
 * plays the lesson directly, with the same bean standing for lesson and course.
 */
import { mapRecords } from '@common/helper/load/mapRecord';
import { StyleSheet, Touchable } from '@common/ui';
import { PlayerHelper } from '@common/view/player/PlayerHelper';
import { ScrollView } from 'react-native';
import { OpenClassBean } from '../bean/OpenClassBean';
import { OpenClassItemView } from './OpenClassItemView';

/** The live lessons that everybody may watch, side by side. */
export const OpenClassListView = ({ data }: { data: { list?: Partial<OpenClassBean>[] } }) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.strip} contentContainerStyle={styles.row}>
    {mapRecords(OpenClassBean, data.list).map((lesson, position) => (
      <Touchable key={position} activeOpacity={1} onPress={() => PlayerHelper.play(lesson, lesson)}>
        <OpenClassItemView data={lesson} />
      </Touchable>
    ))}
  </ScrollView>
);

/**
 * With the gap, cards 294 wide start 306.5 apart: the first at 18, the second at 324.5.
 */
const styles = StyleSheet.create({
  strip: { backgroundColor: globalColors.backgroundColor },
  row: { gap: 12.5, paddingTop: 20, paddingBottom: 10, paddingHorizontal: 18 },
});
