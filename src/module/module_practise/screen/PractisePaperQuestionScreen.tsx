/*
 * Opens a paper's run from the report_id in the route and hands it to RunScreen. It begins no run
 * itself.
 */
import type { ScreenProps } from '@common/navigation/routes';
import { Declined } from '@common/network/failures';
import { PracticeType } from '../enum/practise';
import { schoolRun } from '../run/schoolRun';
import { RunScreen } from '../view/question/RunScreen';

/** A paper of a package; its introduction has opened the run. */
export function PractisePaperQuestionScreen(screen: ScreenProps<'practisePaperQuestion'>) {
  const { report_id = 0, ...params } = globalRouter.getParams(screen);
  const open = async () => {
    // Without an id there is no run to open; throwing lets open fail with a message the student
    // can read.
    if (!report_id) throw new Declined('没有找到这次练习');
    return schoolRun({ ...params, report_id, type: PracticeType.PAPER });
  };
  return <RunScreen title={'practisePaperQuestion'.itn()} open={open} />;
}
