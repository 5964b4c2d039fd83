import { lazyScreens } from '@common/navigation/lazyScreens';

/** Browsers start elsewhere. */
export const LaunchScreen = lazyScreens(() => import('./screen/LaunchScreen'))('LaunchScreen');
