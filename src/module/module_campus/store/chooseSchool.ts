import { CLASS_PACKAGE_LIST_KEY, COURSE_LIST_KEY, INDEXSCREEN_REFRESH } from '@common/event/eventNames';
import { refreshPage } from '@common/event/refresh';
import type { CampusBean } from '@common/school/CampusBean';
import { StorageHelper } from '@common/storage/StorageHelper';
import { StorageKeyConstant } from '@common/storage/StorageKeyConstant';

/** While the page slides away it can still be pressed; a second way back would leave the next page too. */
const isClosing = () => globalRouter.getCurrentRoute()?.name !== 'campus';

/** Shows the content of this school from now on. */
export function visitSchool(school: CampusBean) {
  if (isClosing()) return;
  globalStore.campusStore.setCurrentSchool(school);
  globalRouter.goBack();
  if (globalRouter.getCurrentRoute()?.name !== 'index') return;
  refreshPage(INDEXSCREEN_REFRESH, true);
  COURSE_LIST_KEY.sendEvent();
  CLASS_PACKAGE_LIST_KEY.sendEvent();
}

/** A new user starts from the saved school. */
export async function proposeSavedSchool() {
  const saved = await StorageHelper.get<{ currentSchool?: CampusBean }>(StorageKeyConstant.SCHOOL);
  if (saved?.currentSchool?.id) globalStore.campusStore.setRegisterCurrentSchool(saved.currentSchool);
}

/** Goes on with the login that asked for a school; the server registers the user with the current one. */
export function registerWithSchool() {
  if (isClosing()) return;
  const { campusStore, loginStore } = globalStore;
  campusStore.setCurrentSchool(campusStore.registerCurrentSchool);
  // After a reload nothing is left of what the user had entered there.
  if (!loginStore.isLoginShow) return globalRouter.replace('login');
  globalRouter.goBack();
  loginStore.loginRequest();
}
