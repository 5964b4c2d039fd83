/*
 * Declares the two coin pages, neither of which takes parameters, and leaves the import of their
 * screens to `lazyScreens` instead of importing them with this table.
 */
import { lazyScreens } from '@common/navigation/lazyScreens';
import type { RouteTable } from '@common/navigation/routes';

declare module '@common/navigation/routes' {
  interface RouteParams {
    mygold: {};
    goldDetail: {};
  }
}

const screen = lazyScreens(() => import('./screens'));

export const MygoldRoutes: RouteTable = {
  mygold: { screen: screen('MygoldScreen'), path: 'mygold', title: '我的金币' },
  goldDetail: { screen: screen('GoldDetailedScreen'), path: 'gold_detail', title: '余额明细' },
};
