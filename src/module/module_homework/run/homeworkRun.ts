/*
 * Builds what the shared question screens need for a homework: a review that only reads, or a run
 * that also hands in and opens the report. Both load card and questions through `HomeworkApi` with
 * the same id.
 */
import { HttpCodeEnum } from '@common/enum/CommonEnums';
import { noneIfRefused, Refusal } from '@common/network/failures';
import { quietly } from '@common/network/quietly';
import { Card } from '@feature/practise/bean/Card';
import { PracticeType } from '@feature/practise/enum/practise';
import type { AnswerRun, ReviewRun } from '@feature/practise/run/Run';
import { HomeworkApi } from '../api/HomeworkApi';
import { isOpen } from '../bean/homeworkRecords';

const questionsOf = (id: number) => ({
  type: PracticeType.HOMEWORK,
  loadCard: () => HomeworkApi.scantran(id),
  loadQuestion: (page: number) => HomeworkApi.question(page, id),
});

export const homeworkReview = (id: number): ReviewRun => ({ family: 'review', ...questionsOf(id) });

/**
 * True for `NOREVIEW`, `ISREVIEW` and `HASWITHDRAWN`; an expired homework can still be answered.
 */
const hasReport = (card: unknown) => !isOpen(new Card(card).hw_status);

export const homeworkRun = (id: number): AnswerRun => ({
  family: 'answer',
  ...questionsOf(id),
  // Must come after the spread to replace its `loadCard`, which a review uses without this check.
  async loadCard() {
    const card = await HomeworkApi.scantran(id);
    // The school shows it still, but there is nothing to answer.
    if (hasReport(card)) throw new Refusal(HttpCodeEnum.ERROR_INTERCEPT, '这份作业已经提交');
    return card;
  },
  report_id: id,
  isContinue: true,
  path: 'api/app/user/homework/storeQuestion',
  handIn: (seconds) => HomeworkApi.answerSubmit(seconds, id),
  // A refused request counts as no report.
  hasReport: async () => hasReport(await quietly(() => HomeworkApi.scantran(id)).catch(noneIfRefused)),
  openReport: () => globalRouter.replace('homeworkReport', { id }),
});
