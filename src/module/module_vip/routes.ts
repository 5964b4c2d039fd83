import { lazyScreens } from '@common/navigation/lazyScreens';
import type { RouteTable } from '@common/navigation/routes';

declare module '@common/navigation/routes' {
  interface RouteParams {
    vip: {};
  }
}

const screen = lazyScreens(() => import('./screens'));

export const VipRoutes: RouteTable = {
  vip: { screen: screen('VipScreen'), path: 'vip', title: 'vip'.itn() },
};
