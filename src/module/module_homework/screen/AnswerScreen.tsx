/*
 * Opens a homework in the shared `RunScreen`. A non-zero `is_analysis` picks the review; 0 or none
 * picks the run, whose `loadCard` refuses a homework that is already handed in.
 */
import type { ScreenProps } from '@common/navigation/routes';
import { RunScreen } from '@feature/practise/view/question/RunScreen';
import { homeworkReview, homeworkRun } from '../run/homeworkRun';

/** A homework to answer, or with its marked answers. */
export function AnswerScreen(screen: ScreenProps<'answer'>) {
  const { id = 0, is_analysis } = globalRouter.getParams(screen);
  return (
    <RunScreen
      title={'answerQuestion'.itn()}
      open={async () => (is_analysis ? homeworkReview(id) : homeworkRun(id))}
      otherWay={{ title: 'myHomework'.itn(), open: () => globalRouter.openInPlace('homework') }}
    />
  );
}
