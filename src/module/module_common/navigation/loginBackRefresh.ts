import { EventListenerHelper } from '@common/event/EventListenerHelper';
import { StackActions } from '@react-navigation/native';
import { navigationRef } from './navigationRef';

/** The field of a route entry, and the screen option that carries it. */
export const LoginBackRefreshKey = 'loginBackRefresh';

/** A page that was open while the user logged in shows the user's own data when it comes to the front again. */
export function refreshAfterLogin() {
  const route = navigationRef.getCurrentRoute();
  const options = navigationRef.getCurrentOptions() as Record<string, unknown> | undefined;
  const refresh = options?.[LoginBackRefreshKey];
  if (!route || !refresh) return;
  const waiting = globalStore.loginStore.loginBackRouteName;
  const found = waiting.findIndex(({ name }) => name === route.name);
  if (found < 0) return;
  const isTab = Boolean(options?.tabBarLabel);
  if (waiting[found].tabBar !== isTab) return;
  waiting.splice(found, 1);
  if (isTab) EventListenerHelper.sendEvent(String(refresh));
  else navigationRef.dispatch(StackActions.replace(route.name, { ...route.params }));
}
