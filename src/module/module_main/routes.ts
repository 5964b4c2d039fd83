import { lazyScreens } from '@common/navigation/lazyScreens';
import type { RouteTable } from '@common/navigation/routes';

declare module '@common/navigation/routes' {
  interface RouteParams {
    home: { screen?: string; params?: object };
    launch: {};
  }
}

const screen = lazyScreens(() => import('./screens'));

export const MainRoutes: RouteTable = {
  home: { screen: screen('StartScreen'), path: 'home', title: '首页', gestureEnabled: false, params: {} as any },
};
