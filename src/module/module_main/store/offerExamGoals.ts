import { MainApi } from '@common/api/MainApi';
import { notePage } from '@common/helper/page/notePage';

/** Asks users who have chosen no exam goals yet to do so, once a run. */
export async function offerExamGoals() {
  const { accountStore, indexStore } = globalStore;
  const isAsked = () => !accountStore.isLogin || indexStore.isShowTag;
  if (isAsked()) return;
  const isHere = notePage();
  const goals = await MainApi.getTag().catch(() => undefined);
  if (!Array.isArray(goals) || goals.length || isAsked()) return;
  // Whoever has logged in to buy something may be on the next page by now, and is asked another time.
  if (!isHere() && !globalRouter.isCurrentRouteTop()) return;
  indexStore.isShowTag = true;
  globalRouter.push('tagScreen');
}
