import { MainApi } from '@common/api/MainApi';

/** Asks users who have chosen no exam goals yet to do so, once a run. */
export async function offerExamGoals() {
  const { accountStore, indexStore } = globalStore;
  const isAsked = () => !accountStore.isLogin || indexStore.isShowTag;
  if (isAsked()) return;
  const goals = await MainApi.getTag().catch(() => undefined);
  if (!Array.isArray(goals) || goals.length || isAsked()) return;
  indexStore.isShowTag = true;
  globalRouter.push('tagScreen');
}
