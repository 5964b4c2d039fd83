import { type checkUseCountKey, PractiseTypeEnum as Kind, PracticeType, ReportStatusEnum } from '../enum/practise';
import type { RunParams } from '../run/schoolRun';
import { checkCount, showLimitToast } from './PracticeHelper';

/** A run that was broken off or handed in; times are in seconds. */
export class PractiseRecord {
  report_id = 0;
  title = '';
  type = Kind.RANDOM;
  status = ReportStatusEnum.DRAFT;
  start_time = 0;
  submit_time = 0;
  accuracy = '';
  /** Of a paper: 3 without access to its package, 2 when the free answers are used up. */
  is_can_do = 1;
}

const routes = {
  [Kind.RANDOM]: 'practiseRandom',
  [Kind.PAPER]: 'practisePaperQuestion',
  [Kind.SPECIAL]: 'practiseSpecial',
  [Kind.FREE]: 'practiseFreedomQuestion',
} as const;

/** Opens a run on the page of its kind. */
export function onPractisePageForType(type: Kind, params: RunParams) {
  if (type in routes) globalRouter.push(routes[type], params);
}

/** False when the student may not go on; they have been told why. */
async function isAllowed({ type, is_can_do }: PractiseRecord) {
  if (type !== Kind.PAPER) return checkCount(type as number as checkUseCountKey);
  if (is_can_do === 3) showToast('您当前无权限进入本套卷');
  if (is_can_do === 2) showLimitToast({ type: PracticeType.PAPER });
  return is_can_do !== 3 && is_can_do !== 2;
}

export async function openRecord(record: PractiseRecord) {
  if (!(await isAllowed(record))) return;
  const { report_id, type, status } = record;
  if (status === ReportStatusEnum.DRAFT) onPractisePageForType(type, { report_id, is_record: 1 });
  else globalRouter.push('practiseReport', { id: report_id });
}
