import { createNavigationContainerRef } from '@react-navigation/native';

export const navigationRef = createNavigationContainerRef<any>();

export const isReadyRef = { isReady: false };

/** Navigates only once the navigation container is up. */
export function navigate(name: string, params?: object) {
  if (isReadyRef.isReady && navigationRef.isReady()) navigationRef.navigate(name, params);
}
