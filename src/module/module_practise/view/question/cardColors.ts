import type { Card, CardEntry } from '../../bean/Card';
import { ANSWERSTATUS, HWSTATUS, PracticeType } from '../../enum/practise';

const green = '#13cc59';
const red = '#ff2d28';
const yellow = '#ffd042';
const blue = '#158eff';
const teal = '#00ceb5';
const orange = '#EF811E';

/** How a homework's short answers stand. */
const HOMEWORK = { NOREVIEW: 4, REVIEW: 5 };
/** How far the marking of an exam is. */
const EXAM = { Review: 1, WaitReview: 2, Submit: 3 };

/** The colour of a judged question; nothing for one without an answer. */
export function resultColor({ status, is_review }: CardEntry, type: PracticeType, { test_status }: Card) {
  if (status === ANSWERSTATUS.RIGHT) return green;
  if (status === ANSWERSTATUS.ERROR) return red;
  if (type === PracticeType.HOMEWORK) {
    return { [HOMEWORK.NOREVIEW]: yellow, [HOMEWORK.REVIEW]: blue }[status];
  }
  if (status !== ANSWERSTATUS.NOSUPORT) return undefined;
  if (type !== PracticeType.TEST) return orange;
  if (test_status === EXAM.Submit) return blue;
  return is_review === 1 ? teal : yellow;
}

/** What the colours mean. */
export function resultLegend(type: PracticeType, { hw_status, test_status }: Card): [text: string, color?: string][] {
  const open: [string, string | undefined][] = [];
  if (type === PracticeType.HOMEWORK && hw_status === HWSTATUS.NOREVIEW) open.push(['待批改', yellow]);
  if (type === PracticeType.HOMEWORK && hw_status === HWSTATUS.ISREVIEW) open.push(['已批改', blue]);
  if (type === PracticeType.TEST && test_status === EXAM.WaitReview) open.push(['待批阅', yellow]);
  if (type === PracticeType.TEST && test_status === EXAM.Review) open.push(['已批阅', teal]);
  if (type === PracticeType.TEST && test_status === EXAM.Submit) open.push(['主观题', blue]);
  const hasShort = ![PracticeType.HOMEWORK, PracticeType.TEST, PracticeType.ERROR].includes(type);
  return [
    ['正确', green],
    ['错误', red],
    ...open,
    ['未作答'],
    ...(hasShort ? [['简答题作答', orange] as [string, string]] : []),
  ];
}
