/*
 * Continues the run whose report_id came with the route, or begins a free one from the rule and
 * attribute ids, then turns it into a school run for RunScreen.
 */
import type { ScreenProps } from '@common/navigation/routes';
import { PracticeType } from '../enum/practise';
import { schoolRun } from '../run/schoolRun';
import { beginRun } from '../store/PracticeHelper';
import { RunScreen } from '../view/question/RunScreen';

/** A paper that the student has put together. */
export function PractiseFreedomQuestionScreen(screen: ScreenProps<'practiseFreedomQuestion'>) {
  const { freedom_rule_id = '', attr_val_id = '', ...params } = globalRouter.getParams(screen);
  const open = async () => {
    const report_id = params.report_id || (await beginRun({ type: PracticeType.FREE, attr_val_id, freedom_rule_id }));
    // Without a report_id the falsy value itself goes back to RunScreen, and schoolRun is not
    // called.
    return report_id && schoolRun({ ...params, report_id, type: PracticeType.FREE });
  };
  return <RunScreen title={'practiseFreedom'.itn()} open={open} />;
}
