/*
 * Builds a book run over the wrong questions, either the whole book or one group of it, and gives
 * it to RunScreen. The run carries its own calls for the card, the questions, the count and
 * removal.
 */
import type { ScreenProps } from '@common/navigation/routes';
import { orRefusal, Refusal } from '@common/network/failures';
import { PractiseApi } from '../api/PractiseApi';
import { MISTAKESDATATYPE as By, checkUseCountKey, PracticeType } from '../enum/practise';
import type { BookRun } from '../run/Run';
import { showLimitToast } from '../store/PracticeHelper';
import { RunScreen } from '../view/question/RunScreen';

/** What the card of a group is asked with. */
const groupField = { [By.POINTTYPE]: 'point_id', [By.PAPERTYPE]: 'exam_id', [By.SPECIALTYPE]: 'practise_id' } as Record<
  number,
  string
>;

/**
 * The setting's number for automatic removal, which is the second choice on the mistakes screen.
 */
const REMOVES = 2;

async function removeQuestion(id: number, isAutomatic: boolean) {
  // An automatic removal asks for the setting first and stops unless it is 2; a removal by hand
  // skips the question.
  if (isAutomatic && (await PractiseApi.getRemoveConfig()) !== REMOVES) return;
  const reply = await orRefusal(PractiseApi.removeError(id));
  // A refusal shows the limit toast and returns, so the success toast below is not reached.
  if (reply instanceof Refusal) return showLimitToast({ type: checkUseCountKey.ERROR });
  if (!isAutomatic) showToast('移除成功');
}

/** Answers wrong questions again. */
export function PractiseMistakeQuestionScreen(screen: ScreenProps<'practiseMistakeQuestion'>) {
  const { is_all, id, data_type = By.ALL } = globalRouter.getParams(screen);
  const run: BookRun = {
    family: 'book',
    type: PracticeType.ERROR,
    // With is_all or without an id the whole book is asked for. Otherwise the group decides the
    // field name: By.PAPERTYPE with id 7 sends exam_id: 7.
    loadCard: () =>
      PractiseApi.ErrorCard(is_all || !id ? { type: By.ALL } : { type: data_type, [groupField[data_type]]: id }),
    loadQuestion: (question) => PractiseApi.collectQuestion(question),
    countAnswer: () => PractiseApi.ErrorCount(),
    removeQuestion,
  };
  return <RunScreen title={'practiseMistake'.itn()} open={async () => run} />;
}
