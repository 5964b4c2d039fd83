import { PracticeType } from '@feature/practise/enum/practise';
import type { AnswerRun, ReviewRun } from '@feature/practise/run/Run';
import { HomeworkApi } from '../api/HomeworkApi';

const questionsOf = (id: number) => ({
  type: PracticeType.HOMEWORK,
  loadCard: () => HomeworkApi.scantran(id),
  loadQuestion: (page: number) => HomeworkApi.question(page, id),
});

export const homeworkReview = (id: number): ReviewRun => ({ family: 'review', ...questionsOf(id) });

export const homeworkRun = (id: number): AnswerRun => ({
  family: 'answer',
  ...questionsOf(id),
  report_id: id,
  isContinue: true,
  path: 'api/app/user/homework/storeQuestion',
  async handIn(seconds) {
    await HomeworkApi.answerSubmit(seconds, id);
    return true;
  },
  openReport: () => globalRouter.replace('homeworkReport', { id }),
});
