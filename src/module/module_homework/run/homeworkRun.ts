import { notePage } from '@common/helper/notePage';
import { Card } from '@feature/practise/bean/Card';
import { HWSTATUS, PracticeType } from '@feature/practise/enum/practise';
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
    async handIn(seconds) {
      try {
        await HomeworkApi.answerSubmit(seconds, id);
      } catch (failure) {
        // It may have arrived all the same, and only the reply was lost.
        const { hw_status } = new Card(await HomeworkApi.scantran(id).catch(() => undefined));
        if (hw_status !== HWSTATUS.NOREVIEW && hw_status !== HWSTATUS.ISREVIEW) throw failure;
      }
      return true;
    },
    openReport,
  };
}
