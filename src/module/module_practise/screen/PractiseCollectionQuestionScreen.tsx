import type { ScreenProps } from '@common/navigation/routes';
import { PractiseApi } from '../api/PractiseApi';
import { PracticeType } from '../enum/practise';
import type { BookRun } from '../run/Run';
import { RunScreen } from '../view/question/RunScreen';

/** Answers what the student has collected: all of it, or what belongs to a knowledge point. */
export function PractiseCollectionQuestionScreen(screen: ScreenProps<'practiseCollectionQuestion'>) {
  const { is_all, id = 0 } = globalRouter.getParams(screen);
  const run: BookRun = {
    family: 'book',
    type: PracticeType.COLLECTION,
    loadCard: () => PractiseApi.collectCard(is_all ? 0 : id),
    loadQuestion: (question) => PractiseApi.collectQuestion(question),
  };
  return <RunScreen title={'practiseCollection'.itn()} open={async () => run} />;
}
