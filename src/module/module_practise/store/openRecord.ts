import { notePage } from '@common/helper/notePage';
import { PractiseApi } from '../api/PractiseApi';
import { type checkUseCountKey, PractiseTypeEnum as Kind, PracticeType, ReportStatusEnum } from '../enum/practise';
import type { RunParams } from '../run/schoolRun';
import { checkCount, showLimitToast } from './PracticeHelper';

export interface PractiseRecord {
  report_id: number;
  title: string;
  type: Kind;
  status: ReportStatusEnum;
  start_time: number;
  submit_time: number;
  accuracy: string;
  /** Of a paper: 3 without access to its package, 2 when the free answers are used up. */
  is_can_do?: number;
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

/** It may have been handed in on another device since the list was loaded. */
async function isStillOpen({ report_id, type, status }: PractiseRecord, page: number) {
  if (status !== ReportStatusEnum.DRAFT) return false;
  const newest = await PractiseApi.getRecordList<PractiseRecord>({ page, type });
  return newest.list?.find((record) => record.report_id === report_id)?.status !== ReportStatusEnum.SUBMIT;
}

/** `page`: where it stands in the list. */
export async function openRecord(record: PractiseRecord, page: number) {
  const isHere = notePage();
  if (!(await isAllowed(record))) return;
  const { report_id, type } = record;
  const isOpen = await isStillOpen(record, page);
  if (!isHere()) return;
  if (isOpen) onPractisePageForType(type, { report_id, is_record: 1 });
  else globalRouter.push('practiseReport', { id: report_id });
}
