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
const { right, wrong, waiting, reviewed, unjudged } = answerColors;
const teal = '#00ceb5';

/** The colour of a judged question; nothing for one without an answer. */
export function resultColor({ status, is_review }: CardEntry, type: PracticeType, { test_status }: Card) {
  if (status === ANSWERSTATUS.RIGHT) return right;
  if (status === ANSWERSTATUS.ERROR) return wrong;
  if (type === PracticeType.HOMEWORK) {
    return { [HOMEWORKANSWERSTATUS.NOREVIEW]: waiting, [HOMEWORKANSWERSTATUS.REVIEW]: reviewed }[status];
  }
  if (status !== ANSWERSTATUS.NOSUPORT) return undefined;
  if (type !== PracticeType.TEST) return unjudged;
  if (test_status === Exam.HasSubmit) return reviewed;
  return is_review === 1 ? teal : waiting;
}

type LegendEntry = [text: string, color?: string];

/** How short answers stand, by `hw_status` and `test_status`. */
const homeworkEntries: Record<number, LegendEntry> = {
  [HWSTATUS.NOREVIEW]: ['待批改', waiting],
  [HWSTATUS.ISREVIEW]: ['已批改', reviewed],
};
const examEntries: Record<number, LegendEntry> = {
  [Exam.WaitingReview]: ['待批阅', waiting],
  [Exam.HasReview]: ['已批阅', teal],
  [Exam.HasSubmit]: ['主观题', reviewed],
};

/** What the colours mean. */
export function resultLegend(type: PracticeType, { hw_status, test_status }: Card) {
  const legend: (LegendEntry | undefined)[] = [
    ['正确', right],
    ['错误', wrong],
    type === PracticeType.HOMEWORK ? homeworkEntries[hw_status] : undefined,
    type === PracticeType.TEST ? examEntries[test_status] : undefined,
    ['未作答'],
    [PracticeType.HOMEWORK, PracticeType.TEST, PracticeType.ERROR].includes(type)
      ? undefined
      : ['简答题作答', unjudged],
  ];
  return legend.filter((entry) => entry !== undefined);
}
