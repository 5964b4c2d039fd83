import { isWebAddress } from '@common/helper/link/openLink';
import type { RouteName } from '@common/navigation/routes';
import { isWeb } from '@common/style/device';
import { isLinkTab } from './isLinkTab';
import { RouterMappingHelper } from './RouterMappingHelper';

/** The names of the tabs that the main page shows; none before it is loaded. */
function shownTabs(): string[] {
  const pages = globalRouter.getNavigation()?.getRootState()?.routes ?? [];
  return pages.findLast(({ name }) => name === 'home')?.state?.routeNames ?? [];
}

/** Opens pages that the server, a message or a link names: as a tab where the page is one, else on the stack. */
export class MainRouterHelper {
  static isInMainTab(name: string): boolean {
    return shownTabs().includes(name);
  }

  /** `url`: a page's name as the server writes it, or a web address. */
  static mainRouter(url: string, params = {}) {
    if (isWebAddress(url)) openLink(url);
    else MainRouterHelper.route(RouterMappingHelper.getRouterByUrl(url), params);
  }

  /** "homeTab" stands for the first tab. */
  static pushMessageRouter(name: string, params?: object) {
    if (name !== 'homeTab') return MainRouterHelper.route(name, params);
    const first = shownTabs().find((tab) => !isLinkTab(tab));
    globalRouter.popToRoute('home');
    if (first) globalRouter.switchTab(first);
  }

  static route(name: string, params?: object) {
    // The course list opens anew with what it is to show; its tab keeps what the user has chosen there.
    if (name !== 'courseList' && MainRouterHelper.isInMainTab(name)) globalRouter.switchTab(name, params);
    else if (name && isWeb()) globalRouter.navigate(name as RouteName, params as any);
    else if (name) globalRouter.open(name, params);
  }
}
