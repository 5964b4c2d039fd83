import { EventListenerHelper } from '@common/event/EventListenerHelper';
import { CLASS_PACKAGE_LIST_KEY, COURSE_LIST_KEY, INDEXSCREEN_REFRESH } from '@common/event/eventNames';
import { refreshPage } from '@common/event/refresh';
import { whenStarted } from '@common/navigation/whenStarted';
import { isWeb } from '@common/style/device';

export const isChoosingSchool = () => globalRouter.getCurrentRoute()?.name === 'campus';

/** The pages that show what the school offers load again. */
export function refreshSchoolPages() {
  refreshPage(INDEXSCREEN_REFRESH, true);
  EventListenerHelper.sendEvent(COURSE_LIST_KEY);
  EventListenerHelper.sendEvent(CLASS_PACKAGE_LIST_KEY);
}

/** Back to the school where the user registered; where that one is closed or unknown too, to the choice of schools. */
export async function leaveClosedSchool() {
  const { accountStore, campusStore, loginStore } = globalStore;
  // Without the list no school is known. Where it does not come, the user chooses.
  if (campusStore.isListAwaited) await campusStore.needList().catch(() => undefined);
  if (isChoosingSchool()) return;
  const closed = campusStore.getSchoolId();
  campusStore.setCurrentSchoolById(accountStore.userInfo.origin_school_id);
  const isBack = ![0, closed].includes(campusStore.getSchoolId());
  if (isBack && isWeb()) return globalRouter.popToRoot();
  whenStarted(() => {
    // Whoever is logging in finds the form again as it was.
    if (!loginStore.isLoginShow) globalRouter.popToRoute('home');
    if (isBack) refreshSchoolPages();
    else globalRouter.push('campus', { source: 'select' });
  });
}
