import { notePage } from '@common/helper/page/notePage';
import type { SendOnce } from '@common/helper/send/SendOnce';
import { Declined, orRefusal, Refusal } from '@common/network/failures';
import { bothEnds } from '@common/network/pages';
import { Text } from '@common/ui';
import { PractiseApi } from '../api/PractiseApi';
import { checkUseCountKey, type PracticeType, PractiseType, type PractiseTypeEnum } from '../enum/practise';

/** What members do without a limit. */
const names: Record<string | number, string> = {
  ...PractiseType,
  [checkUseCountKey.ERROR]: '错题集',
};

interface Limit {
  type: PracticeType | checkUseCountKey;
  onCancel?(): void;
}

/** Says that the free answers are used up, and leads to the membership. */
export function showLimitToast({ type, onCancel }: Limit) {
  showConfirm({
    title: '',
    message: (
      <Text>
        {'免费答题次数已用完，开通会员即可解锁 '}
        <Text style={{ fontWeight: 'bold' }}>{names[type] ?? ''}</Text>
        {' 无限畅刷特权～'}
      </Text>
    ),
    confirmText: '开通会员',
    onConfirm: () => globalRouter.push('vip'),
    onCancel,
  });
}

/** Whether the student may begin; else the dialog has opened, unless another page is in front by then. */
export async function checkCount(type: checkUseCountKey) {
  const isHere = notePage();
  const reply = await orRefusal(PractiseApi.checkUserAnswerCount(type));
  if (!isHere()) return false;
  if (!(reply instanceof Refusal)) return true;
  showLimitToast({ type });
  return false;
}

/** Where a run is found that began without an answer. */
export const FOUND_RUN = '练习已经开始，请到练习记录继续';

/** The latest runs of a kind among the student's records. A new one would lie there twice. */
export async function recordedRuns(type: PractiseTypeEnum) {
  const runs = await bothEnds((page) => PractiseApi.getRecordList<{ report_id: number }>({ page, type }));
  return runs.map(({ report_id }) => report_id);
}

/** The number of a new run; nothing when there are no questions for it. `opening`: what the press runs in. */
export async function beginRun(query: Parameters<typeof PractiseApi.getReport>[0], opening?: SendOnce) {
  const begin = () => PractiseApi.getReport(query);
  const reply = opening ? ((await opening.send(begin)) ?? opening.foundRecord) : await begin();
  if (Array.isArray(reply)) {
    showToast('当前没有题目可以练习');
    return undefined;
  }
  if (!Number(reply)) throw new Declined('练习没有打开，请重试');
  return Number(reply);
}
