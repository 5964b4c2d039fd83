import { isRouteName } from '@common/navigation/navigationRef';
import type { RouteParams } from '@common/navigation/routes';

/** The page to open after the login, with the JSON text of its parameters. */
export type ReturnTarget = RouteParams['login'];

/** Where somebody logs in, from the first page to the last. */
export const LOGIN_PAGES = ['login', 'bindMobile', 'collectUserInfo'];

/** What the login page itself leads to. */
const LOGIN_STEPS = ['agreement', 'passWord', 'campus', 'collectUserInfo'];

/** Whether the phone has opened a page above the login page, for a push message or a link. */
export function isLoginCovered() {
  const names = (globalRouter.getNavigation()?.getRootState()?.routes ?? []).map(({ name }) => name);
  const login = names.lastIndexOf('login');
  return login >= 0 && names.slice(login + 1).some((name) => !LOGIN_STEPS.includes(name));
}

/** Shows a tab of the main page, with nothing left above or below. */
export function openTab(name: string, params?: object) {
  globalRouter.popToRoute('home');
  globalRouter.switchTab(name, params);
}

/** Shows what the user wanted, in place of the login page. */
export function openTarget({ returnName = '', returnParams = '{}' }: ReturnTarget) {
  const params = JSON.parse(returnParams);
  if (isRouteName(returnName)) globalRouter.openInPlace(returnName, params);
  else openTab(returnName, params);
}
