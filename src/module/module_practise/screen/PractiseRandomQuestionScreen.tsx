/*
 * Continues the random run named in the route or begins one for the attribute, and offers a second
 * button that starts afresh.
 */
import type { ScreenProps } from '@common/navigation/routes';
import { PracticeType } from '../enum/practise';
import { schoolRun } from '../run/schoolRun';
import { beginRun } from '../store/PracticeHelper';
import { RunScreen } from '../view/question/RunScreen';

export function PractiseRandomQuestionScreen(screen: ScreenProps<'practiseRandom'>) {
  const { attr_val_id, ...params } = globalRouter.getParams(screen);
  const open = async () => {
    const report_id = params.report_id || (await beginRun({ type: PracticeType.RANDOM, attr_val_id }));
    return report_id && schoolRun({ ...params, report_id, type: PracticeType.RANDOM });
  };
  // Passes attr_val_id without the report_id, so the replacing screen asks beginRun for a run and
  // doesn't continue this one.
  const beginAnew = { title: '开始新的练习', open: () => globalRouter.replace('practiseRandom', { attr_val_id }) };
  return <RunScreen title={'practiseRandom'.itn()} open={open} otherWay={beginAnew} />;
}
