import { presentGround } from '@common/event/ground';
import { refreshList } from '@common/event/refresh';
import { StackActions } from '@react-navigation/native';
import { navigationRef } from './navigationRef';

/** The field of a route entry, and the screen option that carries it. */
export const LoginBackRefreshKey = 'loginBackRefresh';

/**
 * A page that was open while the user logged in shows the user's own data when it comes to the front again. One that
 * opens only now does so by itself. `former`: who has looked at it before.
 */
export function refreshAfterLogin(former: number | undefined) {
  const route = navigationRef.getCurrentRoute();
  const options = navigationRef.getCurrentOptions() as Record<string, unknown> | undefined;
  const refresh = options?.[LoginBackRefreshKey];
  if (!route || !refresh) return;
  const waiting = globalStore.loginStore.loginBackRouteName;
  const found = waiting.findIndex(({ name }) => name === route.name);
  if (found < 0) return;
  const isTab = Boolean(options?.tabBarLabel);
  if (waiting[found].tabBar !== isTab) return;
  const isOpening = former === undefined;
  // Below a new page of the stack, the one that was open may still wait.
  if (isOpening && !isTab) return;
  waiting.splice(found, 1);
  if (isOpening) return;
  // Its rows stand meanwhile.
  if (typeof refresh === 'string') refreshList(refresh, true);
  // What the same user has chosen stays.
  else if (!isTab && former !== presentGround().user)
    navigationRef.dispatch(StackActions.replace(route.name, { ...route.params }));
}
