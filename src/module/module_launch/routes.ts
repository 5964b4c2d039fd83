import { lazyScreens } from '@common/navigation/lazyScreens';
import type { RouteTable } from '@common/navigation/routes';

declare module '@common/navigation/routes' {
  interface RouteParams {
    launch: {};
  }
}

const screen = lazyScreens(() => import('./screens'));

export const LaunchRoutes: RouteTable = {
  launch: { screen: screen('LaunchScreen'), path: 'launch', title: 'launch'.itn() },
};
