import { createNavigationContainerRef } from '@react-navigation/native';
import type { RouteName } from './routes';

export const navigationRef = createNavigationContainerRef<any>();

export const isReadyRef = { isReady: false };

/** Whether a name from outside, such as the server's, is that of a page. */
export const isRouteName = (name: string): name is RouteName =>
  Boolean(navigationRef.isReady() && navigationRef.getRootState()?.routeNames.includes(name));

/** Navigates only once the navigation container is up. */
export function navigate(name: string, params?: object) {
  if (isReadyRef.isReady && navigationRef.isReady()) navigationRef.navigate(name, params);
}
