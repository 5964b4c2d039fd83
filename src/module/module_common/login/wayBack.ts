import { isRouteName, navigationRef } from '@common/navigation/navigationRef';
import type { RouteParams } from '@common/navigation/routes';

/** The page to open after the login, with the JSON text of its parameters. */
export type ReturnTarget = RouteParams['login'];

export interface OpenRoute {
  name: string;
  tabBar: boolean;
}

/** The tabs and, with `withStack`, the other open pages. */
export function openRoutes(withStack: boolean): OpenRoute[] {
  const pages = navigationRef.getRootState()?.routes ?? [];
  return pages.flatMap(({ name, state }): OpenRoute[] => {
    if (name !== 'home') return withStack ? [{ name, tabBar: false }] : [];
    return (state?.routes ?? []).map((tab) => ({ name: tab.name, tabBar: true }));
  });
}

/** Shows a tab of the main page, with nothing left above or below. */
export function openTab(name: string, params?: object) {
  globalRouter.popToRoute('home');
  globalRouter.switchTab(name, params);
}

/** Puts the page in place of the one in front, or goes back to it where it stands right below. */
export function openTarget({ returnName = '', returnParams = '{}' }: ReturnTarget) {
  const params = JSON.parse(returnParams);
  const below = navigationRef.getRootState()?.routes.at(-2);
  if (below?.name === returnName && JSON.stringify(below.params) === returnParams) globalRouter.goBack();
  else if (isRouteName(returnName)) globalRouter.replace(returnName, params);
  else openTab(returnName, params);
}
