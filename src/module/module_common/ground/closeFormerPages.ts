import { NavigatorRoutes } from '@common/app/AppRoutes';
import { navigationRef } from '@common/navigation/navigationRef';
import type { RouteEntry } from '@common/navigation/routes';
import { CommonActions } from '@react-navigation/native';
import { presentGround } from './ground';

const entries: Record<string, RouteEntry> = NavigatorRoutes;
/** Whose the pages of the stack are, by their keys. A guest's become those of whoever logs in. */
let owners: Record<string, number> = {};

/** Closes what only the former user could see. */
export function closeFormerPages() {
  const state = navigationRef.getRootState();
  if (!state) return;
  const { user } = presentGround();
  owners = Object.fromEntries(state.routes.map(({ key }) => [key, owners[key] || user]));
  // Below the login page all wait: the same user may come back.
  if (state.routes.some(({ name }) => name === 'login')) return;
  const routes = state.routes.filter(({ key, name }) => owners[key] === user || entries[name].isPublic);
  if (routes.length === state.routes.length) return;
  const rest = { ...state, routes, index: routes.length - 1 };
  navigationRef.dispatch(CommonActions.reset(routes.length ? rest : { routes: [{ name: 'home' }] }));
}
