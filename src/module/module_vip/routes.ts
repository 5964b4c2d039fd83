import { lazyScreens } from '@common/navigation/lazyScreens';
import { publicPages } from '@common/navigation/routes';

declare module '@common/navigation/routes' {
  interface RouteParams {
    vip: {};
  }
}

const screen = lazyScreens(() => import('./screens'));

export const VipRoutes = publicPages({
  vip: { screen: screen('VipScreen'), path: 'vip', title: 'vip'.itn() },
});
