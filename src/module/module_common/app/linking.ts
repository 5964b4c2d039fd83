import type { RouteEntry } from '@common/navigation/routes';
import { linkPrefixes } from '@common/settings';
import {
  getPathFromState,
  getStateFromPath,
  type LinkingOptions,
  type NavigationState,
} from '@react-navigation/native';
import { NavigatorRoutes } from './AppRoutes';

type Params = Record<string, unknown>;
type RouteState = { name: string; params?: Params; state?: { index?: number; routes: RouteState[] } };

const entries = Object.entries(NavigatorRoutes) as [string, RouteEntry][];

/** Links name the pages of the stack only; a tab is a parameter of the main page. */
const config = {
  screens: Object.fromEntries(
    entries.map(([name, { path, params = {} }]) => {
      const kinds = Object.entries(params);
      return [
        name,
        path === undefined
          ? undefined
          : {
              path,
              parse: Object.fromEntries(kinds.map(([key, kind]) => [key, kind.parse])),
              stringify: Object.fromEntries(kinds.flatMap(([key, kind]) => (kind.write ? [[key, kind.write]] : []))),
            },
      ];
    }),
  ),
};

/** The parameters that may be written down: those the route table describes, without the secret ones. */
function publicParams({ name, params, state }: RouteState): Params {
  const kinds = (NavigatorRoutes as Record<string, RouteEntry>)[name]?.params ?? {};
  // The main page may show another tab than the one it was opened with.
  const shown = state && { screen: state.index ? state.routes[state.index].name : undefined };
  return Object.fromEntries(
    Object.entries({ ...params, ...shown }).filter(([key, value]) => value !== undefined && kinds[key]?.write),
  );
}

/** The navigation state as it may be saved. */
export function withoutSecrets(state: NavigationState) {
  const routes = (state.routes as (RouteState & { key: string })[]).map((route) => ({
    key: route.key,
    name: route.name,
    params: publicParams(route),
  }));
  return { index: state.index, routes };
}

export const linking: LinkingOptions<any> = {
  prefixes: linkPrefixes(),
  config,
  getStateFromPath: (path) => {
    try {
      return getStateFromPath(path, config);
    } catch {
      // An address with a broken escape sequence is an unknown address.
      return undefined;
    }
  },
  getPathFromState: (state) => {
    const routes = state.routes as RouteState[];
    const route = routes[state.index ?? routes.length - 1];
    return getPathFromState({ routes: [{ name: route.name, params: publicParams(route) }] }, config);
  },
};

/** The page and parameters that a whole link names, or nothing. */
export function routeOfLink(link: string): { name: string; params?: object } | undefined {
  const prefix = linkPrefixes().find((start) => link.toLowerCase().startsWith(start.toLowerCase()));
  return prefix === undefined
    ? undefined
    : linking.getStateFromPath?.(link.slice(prefix.length), config)?.routes.at(-1);
}
