import { NavigatorRoutes } from '@common/app/AppRoutes';
import { withoutSecrets } from '@common/app/linking';
import { navigationRef } from '@common/navigation/navigationRef';
import { forgetOwnText, ownTextsIn } from '@common/navigation/params';
import type { RouteEntry } from '@common/navigation/routes';
import { CommonActions, type NavigationState } from '@react-navigation/native';
import { presentGround } from './ground';

type Page = NavigationState['routes'][number];

const entries: Record<string, RouteEntry> = NavigatorRoutes;
/**
 * Whose the pages are, by their keys. A guest's become those of whoever logs in. Those that have closed count too: a
 * browser's back button opens them again.
 */
const owners: Record<string, number> = {};

/** Closes what only the former user could see. */
export function closeFormerPages() {
  const state = navigationRef.getRootState();
  if (!state) return;
  const { user } = presentGround();
  const isLoginOpen = state.routes.some(({ name }) => name === 'login');
  const textsOf = (page: Page) => ownTextsIn(withoutSecrets({ ...state, routes: [page] }));
  // Loaded anew below the login page, a text of the app's own still shows what only its user may see.
  const ownerOf = (page: Page) => user || (isLoginOpen && textsOf(page).length ? globalStore.accountStore.lastUser : 0);
  for (const page of state.routes) owners[page.key] ||= ownerOf(page);
  // Below the login page all wait: the same user may come back.
  if (isLoginOpen) return;
  const isFormer = ({ key, name }: Page) => owners[key] !== user && !entries[name].isPublic;
  const routes = state.routes.filter((page) => !isFormer(page));
  if (routes.length === state.routes.length) return;
  // By now their texts were written down for the new user too.
  state.routes.filter(isFormer).flatMap(textsOf).forEach(forgetOwnText);
  const rest = { ...state, routes, index: routes.length - 1 };
  navigationRef.dispatch(CommonActions.reset(routes.length ? rest : { routes: [{ name: 'home' }] }));
}
