/*
 * Leads from the practice tiles and chapters to their pages. Each opener first waits for
 * checkCount and stops when it refuses. Random practice begins a run before it navigates, while
 * free practice looks for questions and an earlier rule first.
 */
import { notePage } from '@common/helper/page/notePage';
import type { SendOnce } from '@common/helper/send/SendOnce';
import { PractiseApi } from '../api/PractiseApi';
import { checkUseCountKey, PracticeType, PractiseTypeEnum } from '../enum/practise';
import { beginRun, checkCount, FOUND_RUN, recordedRuns } from './PracticeHelper';

/** What the student practises for. */
export interface Scope {
  attr_val_id?: string;
}

/** What random practice runs in. */
export const randomRuns = {
  key: 'random practice',
  readRecords: () => recordedRuns(PractiseTypeEnum.RANDOM),
  doneMessage: FOUND_RUN,
};

export async function openRandom(scope: Scope, opening: SendOnce) {
  const isHere = notePage();
  if (!(await checkCount(checkUseCountKey.RANDOM))) return;
  const report_id = await beginRun({ type: PracticeType.RANDOM, ...scope }, opening);
  // No page opens without a run id, nor when the student has left this page during the requests.
  if (report_id && isHere()) globalRouter.push('practiseRandom', { ...scope, report_id });
}

const ALL = 3;

export async function openFreedom(scope: Scope) {
  const isHere = notePage();
  if (!(await checkCount(checkUseCountKey.FREE))) return;
  const info = (await PractiseApi.getQuestionInfo({ source: ALL, ...scope })) as {
    question_count_detail?: Record<string, number>;
  };
  // A missing reply counts as no questions; counts of 0 and 3 let the student go on, since one
  // above zero is enough.
  const hasQuestions = Object.values(info?.question_count_detail ?? {}).some((count) => Number(count) > 0);
  if (!hasQuestions) return showToast('当前没有题目可以练习');
  const open = (useRule: number) => globalRouter.push('practiseFreedom', { ...scope, useRule });
  const remedied = Number(await PractiseApi.isExistRemedied());
  if (!isHere()) return;
  // With 2 the student is asked; 1 goes on with useRule 1 and any other value with 0, both without
  // a question.
  if (remedied !== 2) return open(remedied === 1 ? 1 : 0);
  showConfirm({ message: '是否使用上次组卷规则？', onConfirm: () => open(1), onCancel: () => open(0) });
}

export async function openMistakes() {
  if (await checkCount(checkUseCountKey.ERROR)) globalRouter.push('practiseMistake');
}

export async function openChapter(id: number) {
  if (await checkCount(checkUseCountKey.SPECIAL)) globalRouter.push('practiseSpecial', { id });
}
