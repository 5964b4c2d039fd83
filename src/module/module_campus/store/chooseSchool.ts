import { keepForVisit, keptForVisit } from '@common/helper/keep/visitNotes';
import type { CampusBean } from '@common/school/CampusBean';
import { isChoosingSchool, refreshSchoolPages } from '@common/school/changeSchool';
import { StorageHelper } from '@common/storage/StorageHelper';
import { StorageKeyConstant } from '@common/storage/StorageKeyConstant';

/** While the page slides away it can still be pressed; a second way back would leave the next page too. */
const isClosing = () => !isChoosingSchool();

/** Shows the content of this school from now on. */
export function visitSchool(school: CampusBean) {
  if (isClosing()) return;
  globalStore.campusStore.setCurrentSchool(school);
  globalRouter.goBack();
  if (globalRouter.getCurrentRoute()?.name === 'index') refreshSchoolPages();
}

/** A new user starts from the saved school, and whoever comes again after a wrong code from the one chosen before. */
export async function proposeSavedSchool() {
  const { campusStore } = globalStore;
  if (campusStore.registerCurrentSchool.id) return;
  const saved = await StorageHelper.get<{ currentSchool?: CampusBean }>(StorageKeyConstant.SCHOOL);
  const school = keptForVisit<CampusBean>('school') ?? saved?.currentSchool;
  if (school?.id) campusStore.setRegisterCurrentSchool(school);
}

export function chooseSchool(school: CampusBean) {
  globalStore.campusStore.setRegisterCurrentSchool(school);
  keepForVisit('school', school);
}

/** Goes on with the login that asked for a school. */
export function registerWithSchool() {
  if (isClosing()) return;
  const { campusStore, loginStore } = globalStore;
  if (!loginStore.isLoginShow) return globalRouter.replace('login');
  globalRouter.goBack();
  // After a reload nothing is left of what the user had entered there.
  if (loginStore.mobile) loginStore.loginRequest(campusStore.registerCurrentSchool);
}
