import { LOGIN_PAGES, type ReturnTarget } from '@common/login/wayBack';
import { type ParamKind, record, text } from '@common/navigation/params';
import type { RouteEntry } from '@common/navigation/routes';
import { linkPrefixes } from '@common/settings';
import { sessionStore } from '@common/storage/sessionStore';
import { isWeb } from '@common/style/device';
import {
  getPathFromState,
  getStateFromPath,
  type LinkingOptions,
  type NavigationState,
} from '@react-navigation/native';
import { NavigatorRoutes } from './AppRoutes';

type Params = Record<string, unknown>;
type RouteState = { name: string; params?: object; state?: { index?: number; routes: RouteState[] } };

const entries: Record<string, RouteEntry | undefined> = NavigatorRoutes;

function kindsOf(name: string, given: Params): [string, ParamKind<any>][] {
  const { params = {}, takesMore } = entries[name] ?? {};
  const others = Object.keys(given).filter((key) => takesMore && !(key in params));
  return [...Object.entries(params), ...others.map((key): [string, ParamKind<any>] => [key, text])];
}

/** Links name the pages of the stack only; a tab is a parameter of the main page. */
const config = {
  screens: Object.fromEntries(Object.entries(entries).map(([name, entry]) => [name, { path: entry?.path }])),
};

/** All pages that may lie there. Of each that it gets the toolkit makes a pattern: of all, that takes a cheap phone 40 ms. */
function pagesAt(address: string) {
  const start = decodeURIComponent(address.split('?')[0].split('/').find(Boolean) ?? '');
  const pages = Object.entries(config.screens).filter(([, { path }]) => path?.split('/')[0] === start);
  return { screens: Object.fromEntries(pages) };
}

/** What may be written down of a page: the parameters that the route table describes, without the secret ones. */
function writeParams({ name, params, state }: RouteState): Record<string, string> {
  // The main page may show another tab than the one it was opened with.
  const shown = state && { screen: state.index ? state.routes[state.index].name : undefined };
  const values = limitWayBack({ ...params, ...shown }, (page, given) => writeParams({ name: page, params: given }));
  return Object.fromEntries(
    kindsOf(name, values).flatMap(([key, { write }]) =>
      write && values[key] !== undefined ? [[key, write(values[key])]] : [],
    ),
  );
}

/** What a page takes from a link. Of a parameter that comes twice the last one counts. */
function readParams(name: string, texts: Params = {}): Params | undefined {
  const values = kindsOf(name, texts).flatMap(([key, { parse }]) => {
    const value = key in texts ? parse(String([texts[key]].flat().at(-1) ?? '')) : undefined;
    return value === undefined ? [] : [[key, value]];
  });
  return values.length > 0 ? limitWayBack(Object.fromEntries(values), readParams) : undefined;
}

/**
 * A login that a link opens leads back only to pages that links may open. `carry` reads or writes their parameters, as is
 * done with the login's own.
 */
function limitWayBack(
  { returnName, returnParams, ...others }: Params,
  carry: (name: string, params: Params) => Params | undefined,
): Params {
  const name = String(returnName);
  const params = record<Params>().parse(String(returnParams));
  if (!params || entries[name]?.path === undefined) return others;
  return { ...others, returnName, returnParams: JSON.stringify(carry(name, params) ?? {}) };
}

/** The navigation state as it may be saved. */
export function withoutSecrets({ index, routes }: NavigationState) {
  return {
    index,
    routes: routes.map((route) => ({ key: route.key, name: route.name, params: writeParams(route as RouteState) })),
  };
}

const pathOf = (route: RouteState) =>
  getPathFromState({ routes: [{ name: route.name, params: writeParams(route) }] }, config);

/** The page's address below the school's, for anybody to open; nothing when links cannot open it. */
export const sharedPath = (route: RouteState) =>
  entries[route.name]?.path === undefined ? undefined : pathOf(route).replace(/^\//, '');

const WAY_BACK = 'login_way_back';

/** Notes what a login leads back to: WeChat's, and whoever loads the page anew, come to the login page by its address. */
export function noteWayBack({ routes }: NavigationState) {
  const step = routes.findIndex(({ name }) => LOGIN_PAGES.includes(name));
  if (step < 0 || !isWeb()) return;
  const { returnName: name, returnParams = '{}' }: ReturnTarget = routes[step].params ?? {};
  const target = name ? { name, params: JSON.parse(returnParams) } : routes[step - 1];
  const path = target && sharedPath(target);
  sessionStore.set(WAY_BACK, path === undefined ? '' : `/${path}`);
}

/** The page that lay below the login page lies there again. Whoever is logged in by now sees only that. */
function withWayBack(login: RouteState): RouteState[] {
  const { returnName }: ReturnTarget = login.params ?? {};
  const path = returnName ? '' : sessionStore.get(WAY_BACK);
  const below = path && linking.getStateFromPath?.(path, config)?.routes;
  if (!below) return [login];
  return globalStore.accountStore.isLogin ? below : [...below, login];
}

/** What lies below a page that a browser loads, and the page itself. */
function withPagesBelow(page: RouteState): RouteState[] {
  if (LOGIN_PAGES.includes(page.name)) return withWayBack(page);
  const { source } = (page.params ?? {}) as { source?: string };
  // A new user chooses a school on the way through the login.
  return page.name === 'campus' && source === 'register' ? [...withWayBack({ name: 'login' }), page] : [page];
}

export const linking: LinkingOptions<any> = {
  prefixes: linkPrefixes(),
  config,
  getStateFromPath: (path) => {
    try {
      const route = getStateFromPath(path, pagesAt(path))?.routes[0];
      if (!route) return undefined;
      const page = { ...route, params: readParams(route.name, route.params as Params) };
      return { routes: withPagesBelow(page) };
    } catch {
      // An address with a broken escape sequence is an unknown address.
      return undefined;
    }
  },
  getPathFromState: (state) => {
    const routes = state.routes as RouteState[];
    return pathOf(routes[state.index ?? routes.length - 1]);
  },
};

/** The page and parameters that a whole link names, or nothing. */
export function routeOfLink(link: string): { name: string; params?: object } | undefined {
  const prefix = linkPrefixes().find((start) => link.toLowerCase().startsWith(start.toLowerCase()));
  return prefix === undefined
    ? undefined
    : linking.getStateFromPath?.(link.slice(prefix.length), config)?.routes.at(-1);
}
