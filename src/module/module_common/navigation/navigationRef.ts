import { createNavigationContainerRef } from '@react-navigation/native';
import type { RouteName } from './routes';

export const navigationRef = createNavigationContainerRef<any>();

/** Does something once the browser has noted the page that opens next in its history. */
export function onceNoted(action: () => void) {
  const stop = navigationRef.addListener('state', () => {
    stop();
    setTimeout(action);
  });
}

/** The screen option that carries the page's address below the school's, where anybody may open it. */
export const SharedPathKey = 'sharedPath';

/** Whether a name from outside, such as the server's, is that of a page. */
export const isRouteName = (name: string): name is RouteName =>
  Boolean(navigationRef.isReady() && navigationRef.getRootState()?.routeNames.includes(name));
