import type { Card, CardEntry } from '../../bean/Card';
import { TestStatusEnum as Exam } from '../../bean/examRecords';
import { ANSWERSTATUS, HOMEWORKANSWERSTATUS, HWSTATUS, PracticeType } from '../../enum/practise';

/** How an answer came out. */
export const answerColors = {
  right: '#13cc59',
  wrong: '#ff2d28',
  /** Short answers: before and after a teacher has judged them, and where nobody does. */
  waiting: '#ffd042',
  reviewed: '#158eff',
  unjudged: '#EF811E',
};
const teal = '#00ceb5';

/** How a question stands, and its colour; one without an answer has none. */
export type Result = [text: string, color?: string];

const right: Result = ['正确', answerColors.right];
const wrong: Result = ['错误', answerColors.wrong];
const unjudged: Result = ['简答题作答', answerColors.unjudged];
const open: Result = ['未作答'];

/** How short answers stand, by `hw_status` and `test_status`. */
const homeworkResults: Record<number, Result> = {
  [HWSTATUS.NOREVIEW]: ['待批改', answerColors.waiting],
  [HWSTATUS.ISREVIEW]: ['已批改', answerColors.reviewed],
};
const examResults: Record<number, Result> = {
  [Exam.WaitingReview]: ['待批阅', answerColors.waiting],
  [Exam.HasReview]: ['已批阅', teal],
  [Exam.HasSubmit]: ['主观题', answerColors.reviewed],
};

/** How a question was judged. */
export function resultOf({ status, is_review }: CardEntry, type: PracticeType, { test_status }: Card): Result {
  if (status === ANSWERSTATUS.RIGHT) return right;
  if (status === ANSWERSTATUS.ERROR) return wrong;
  if (type === PracticeType.HOMEWORK) {
    if (status === HOMEWORKANSWERSTATUS.NOREVIEW) return homeworkResults[HWSTATUS.NOREVIEW];
    return status === HOMEWORKANSWERSTATUS.REVIEW ? homeworkResults[HWSTATUS.ISREVIEW] : open;
  }
  if (status !== ANSWERSTATUS.NOSUPORT) return open;
  if (type !== PracticeType.TEST) return unjudged;
  if (test_status === Exam.HasSubmit) return examResults[Exam.HasSubmit];
  return examResults[is_review === 1 ? Exam.HasReview : Exam.WaitingReview];
}

/** While a run is answered. */
export const progressOf = (isOpen: boolean): Result => (isOpen ? open : ['已答', globalColors.mainColor]);

/** What the colours mean. */
export function resultLegend(type: PracticeType, { hw_status, test_status }: Card) {
  const legend: (Result | undefined)[] = [
    right,
    wrong,
    type === PracticeType.HOMEWORK ? homeworkResults[hw_status] : undefined,
    type === PracticeType.TEST ? examResults[test_status] : undefined,
    open,
    [PracticeType.HOMEWORK, PracticeType.TEST, PracticeType.ERROR].includes(type) ? undefined : unjudged,
  ];
  return legend.filter((result) => result !== undefined);
}
