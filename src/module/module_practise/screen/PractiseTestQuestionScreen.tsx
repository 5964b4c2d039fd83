/*
 * Opens an exam by its report_id, either to be answered or to be looked through afterwards. The
 * parameter is_analysis decides: with it open loads examReview, without it schoolRun. RunScreen
 * calls open and passes the resulting store to headerLeft, which adds a filter for wrong answers
 * when that store is a ReviewStore.
 */
import type { ScreenProps } from '@common/navigation/routes';
import { Declined } from '@common/network/failures';
import { StyleSheet, Text } from '@common/ui';
import { CheckboxItem } from '@common/view/form/CheckboxItem';
import { observer } from 'mobx-react-lite';
import { PracticeType } from '../enum/practise';
import { examReview } from '../run/examReview';
import { ReviewStore } from '../run/ReviewStore';
import { schoolRun } from '../run/schoolRun';
import { RunScreen } from '../view/question/RunScreen';

/** An attempt at an exam, or the marked paper of one. */
export function PractiseTestQuestionScreen(screen: ScreenProps<'practiseTestQuestion'>) {
  // A missing report_id becomes 0, which open refuses with Declined before it asks for anything.
  const { report_id = 0, ...params } = globalRouter.getParams(screen);
  const open = async () => {
    if (!report_id) throw new Declined('没有找到这次考试');
    return params.is_analysis ? examReview(report_id) : schoolRun({ ...params, report_id, type: PracticeType.TEST });
  };
  // Stands in for the plain way back while an attempt is being answered. Confirming just goes back
  // and hands nothing in.
  const askToLeave = () =>
    void showConfirm({
      title: '确定要退出考试吗？',
      message: '退出后可在有效期内再次进入考试， 继续之前的作答。',
      onConfirm: () => globalRouter.goBack(),
    });
  return (
    <RunScreen
      title={'practiseTestQuestion'.itn()}
      open={open}
      onBack={params.is_analysis ? undefined : askToLeave}
      headerLeft={(store) => store instanceof ReviewStore && <WrongOnly store={store} />}
    />
  );
}

/**
 * An observer of its own, so the tick follows onlyShowError.
 */
const WrongOnly = observer(({ store }: { store: ReviewStore }) => (
  <CheckboxItem
    checked={store.onlyShowError}
    style={styles.box}
    checkBoxStyle={styles.tick}
    onChange={(isOn) => store.setOnlyShowError(isOn)}
  >
    <Text style={styles.text}>只看错题</Text>
  </CheckboxItem>
));

const styles = StyleSheet.create({
  box: { width: 110, padding: 0 },
  tick: { width: 18, height: 18, marginRight: 6 },
  text: { fontSize: 13, color: globalColors.titleColor },
});
