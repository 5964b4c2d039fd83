import { isWeb } from '@common/style/device';
import { showToast } from '@common/ui/modal/dialogs';
import { CommonActions, type NavigationState, StackActions } from '@react-navigation/native';
import { isFirstEntry } from './firstEntry';
import { isRouteName, navigationRef } from './navigationRef';
import type { ParamsOf, RouteName, RouteParams, ScreenProps } from './routes';

/** The server may name a page that this build does not have yet: then nothing opens, and developers are told. */
function isBuilt(name: string) {
  const isThere = isRouteName(name);
  if (!isThere && __DEV__) showToast(`「${name}」页面还在建设中`);
  return isThere;
}

/** How pages open one another: by route name and parameters. Reached everywhere as `globalRouter`. */
export class RouterManager {
  private static instance?: RouterManager;

  static getInstance() {
    RouterManager.instance ??= new RouterManager();
    return RouterManager.instance;
  }

  /** The first page of the stack. */
  initRouteName: string = isWeb() ? 'home' : 'launch';

  getNavigation() {
    return navigationRef.isReady() ? navigationRef : undefined;
  }

  /** The page in front: inside the tab container the tab's own route. */
  getCurrentRoute() {
    return this.getNavigation()?.getCurrentRoute();
  }

  isInFront({ route }: { route: { key: string } }): boolean {
    return this.getCurrentRoute()?.key === route.key;
  }

  /** Whether the tab container is the page in front. */
  isCurrentRouteTop(): boolean {
    return this.stack().at(-1)?.name === 'home';
  }

  isOpen(name: string): boolean {
    return this.stack().some((route) => route.name === name);
  }

  /** Opens the main page above the advert of the start, and below what has been opened meanwhile. */
  openHome() {
    if (this.isOpen('home')) return this.navigate('home');
    navigationRef.dispatch((state: NavigationState) => {
      const [advert, ...others] = state.routes;
      const routes = [advert, { name: 'home' }, ...others];
      return CommonActions.reset({ ...state, index: routes.length - 1, routes });
    });
  }

  switchTab(name: string, params?: object) {
    navigationRef.dispatch(CommonActions.navigate('home', { screen: name, params }, { pop: true }));
  }

  /** Back to the page when the stack holds it, else a new one. */
  navigate<Name extends RouteName>(name: Name, ...[params]: ParamsOf<Name>) {
    if (isBuilt(name)) navigationRef.dispatch(CommonActions.navigate(name, params, { pop: true }));
  }

  /** Before the first page exists, the pushed one takes its place. */
  push<Name extends RouteName>(name: Name, ...[params]: ParamsOf<Name>) {
    if (!this.getNavigation()) this.initRouteName = name;
    else if (isBuilt(name) && !this.returnTo(name, params)) navigationRef.dispatch(StackActions.push(name, params));
  }

  /** Pushes a page whose name comes from outside: from the school, a message or a link. */
  open(name: string, params?: object) {
    this.push(name as RouteName, params as any);
  }

  replace<Name extends RouteName>(name: Name, ...[params]: ParamsOf<Name>) {
    if (isBuilt(name) && !this.returnTo(name, params)) navigationRef.dispatch(StackActions.replace(name, params));
  }

  /** Opens a page in place of the one that is done with, or goes back to it where it lies right below. */
  openInPlace<Name extends RouteName>(name: Name, ...params: ParamsOf<Name>) {
    const below = this.stack().at(-2);
    const known: Record<string, unknown> = { ...below?.params };
    const isKnown = ([key, value]: [string, unknown]) => JSON.stringify(known[key]) === JSON.stringify(value);
    if (below?.name === name && Object.entries(params[0] ?? {}).every(isKnown)) this.pop();
    else this.replace(name, ...params);
  }

  canGoBack(): boolean {
    return navigationRef.canGoBack();
  }

  goBack() {
    if (this.canGoBack()) navigationRef.goBack();
    else if (isWeb() && !isFirstEntry()) window.history.back();
    // A tab that a link has opened holds nothing to go back to.
    else if (isWeb()) this.replace('home');
  }

  pop(count = 1) {
    navigationRef.dispatch(StackActions.pop(count));
  }

  popToTop() {
    navigationRef.dispatch(StackActions.popToTop());
  }

  /** Back to the last page of that name; where there is none, it becomes the only page. */
  popToRoute<Name extends RouteName>(name: Name, ...[params]: ParamsOf<Name>) {
    const names = this.stack().map((route) => route.name);
    const above = names.length - 1 - names.lastIndexOf(name);
    if (above === names.length) navigationRef.dispatch(CommonActions.reset({ index: 0, routes: [{ name, params }] }));
    else if (above > 0) this.pop(above);
  }

  /** In a browser the page is loaded afresh from the start address. */
  popToRoot() {
    if (isWeb()) window.location.assign('/');
    else if (this.canGoBack()) this.popToTop();
  }

  getParams<Name extends RouteName>(screen: ScreenProps<Name>): Partial<RouteParams[Name]> {
    const params = screen.route.params as (RouteParams[Name] & { initialParams?: RouteParams[Name] }) | undefined;
    return { ...(params?.initialParams ?? params) } as Partial<RouteParams[Name]>;
  }

  getParamsByKey<Name extends RouteName, Key extends keyof RouteParams[Name]>(
    screen: ScreenProps<Name>,
    key: Key,
    fallback: unknown = '',
  ): NonNullable<RouteParams[Name][Key]> {
    return (this.getParams(screen)[key] ?? fallback) as NonNullable<RouteParams[Name][Key]>;
  }

  setTitle(screen: Pick<ScreenProps<RouteName>, 'navigation'>, title: string) {
    screen.navigation.setOptions({ title });
  }

  /** There is one main page, as a second one would hear every push message again, and one login page with one form. */
  private returnTo(name: string, params?: object) {
    const isThere = ['home', 'login'].includes(name) && this.isOpen(name);
    if (isThere) this.navigate(name as RouteName, params as any);
    return isThere;
  }

  private stack() {
    return this.getNavigation()?.getRootState()?.routes ?? [];
  }
}
