import { notePage } from '@common/helper/notePage';
import { Card } from '@feature/practise/bean/Card';
import { PracticeType } from '@feature/practise/enum/practise';
import { handInOnce } from '@feature/practise/run/handInOnce';
import type { AnswerRun, ReviewRun } from '@feature/practise/run/Run';
import { HomeworkApi } from '../api/HomeworkApi';
import { isOpen } from '../bean/homeworkRecords';

const questionsOf = (id: number) => ({
  type: PracticeType.HOMEWORK,
  loadCard: () => HomeworkApi.scantran(id),
  loadQuestion: (page: number) => HomeworkApi.question(page, id),
});

export const homeworkReview = (id: number): ReviewRun => ({ family: 'review', ...questionsOf(id) });

/** Nothing once there is only the report, which then takes the page's place. */
export async function homeworkRun(id: number): Promise<AnswerRun | undefined> {
  const isHere = notePage();
  const openReport = () => globalRouter.replace('homeworkReport', { id });
  const hasReport = async () => !isOpen(new Card(await HomeworkApi.scantran(id)).hw_status);
  const card = await HomeworkApi.scantran(id);
  if (!isOpen(new Card(card).hw_status)) {
    if (isHere()) openReport();
    return undefined;
  }
  return {
    family: 'answer',
    ...questionsOf(id),
    loadCard: async () => card,
    report_id: id,
    isContinue: true,
    path: 'api/app/user/homework/storeQuestion',
    handIn: handInOnce({ handIn: (seconds) => HomeworkApi.answerSubmit(seconds, id).then(() => true), hasReport }),
    hasReport,
    openReport,
  };
}
