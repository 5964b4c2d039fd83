/*
 * Gives RunScreen a function that opens a chapter's run: a report_id among the route parameters is
 * taken up again, and without one beginRun asks for a new run.
 */
import type { ScreenProps } from '@common/navigation/routes';
import { PracticeType } from '../enum/practise';
import { schoolRun } from '../run/schoolRun';
import { beginRun } from '../store/PracticeHelper';
import { RunScreen } from '../view/question/RunScreen';

/** The questions of a chapter. */
export function PractiseSpecialQuestionScreen(screen: ScreenProps<'practiseSpecial'>) {
  const { id, ...params } = globalRouter.getParams(screen);
  const open = async () => {
    // Without questions beginRun gives undefined, and schoolRun is then not called.
    const report_id = params.report_id || (await beginRun({ type: PracticeType.SPECIAL, practise_id: id }));
    return report_id && schoolRun({ ...params, report_id, type: PracticeType.SPECIAL });
  };
  // The new route carries id but no report_id, so open begins afresh there.
  const beginAnew = id
    ? { title: '开始新的练习', open: () => globalRouter.replace('practiseSpecial', { id }) }
    : undefined;
  return <RunScreen title={'practiseSpecial'.itn()} open={open} otherWay={beginAnew} />;
}
