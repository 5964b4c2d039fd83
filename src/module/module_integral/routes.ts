/*
 * Defines the seven routes about points. Their names and parameters are merged into the shared
 * `RouteParams` type, and the table gives each its screen, path and title. Mall, goods, search and
 * rules are marked public; balance, earning and exchange records are not.
 */
import { lazyScreens } from '@common/navigation/lazyScreens';
import { number } from '@common/navigation/params';
import type { RouteTable } from '@common/navigation/routes';

/**
 * Extends an interface that lives in another module, so that `ScreenProps<'integralMall'>` and the
 * like know their parameters. A new route needs an entry here and one in the table.
 */
declare module '@common/navigation/routes' {
  interface RouteParams {
    integral: {};
    /** `key`: the tab to begin with, 0 for courses, 1 for goods. */
    integralMall: { key?: number };
    integralEarn: {};
    exchangeRecord: {};
    /** `id`: of the item in the mall; `type`: 1 a course, 2 goods. */
    integralGoods: { id: number; type?: number };
    integralSearch: {};
    integralRule: {};
  }
}

/**
 * The import runs on demand, and the names passed to `screen` have to match what that module
 * exports.
 */
const screen = lazyScreens(() => import('./screens'));

/**
 * The titles are looked up while this table is built, not at each visit.
 */
export const IntegralRoutes: RouteTable = {
  integral: { screen: screen('IntegralScreen'), path: 'integral', title: 'integral'.itn() },
  integralMall: {
    screen: screen('IntegralMallScreen'),
    path: 'integral_mall',
    title: 'integralMall'.itn(),
    params: { key: number },
    isPublic: true,
  },
  integralEarn: { screen: screen('IntegralEarnScreen'), path: 'integral_earn', title: 'integralEarn'.itn() },
  exchangeRecord: { screen: screen('ExchangeRecordScreen'), path: 'exchange_record', title: 'exchangeRecord'.itn() },
  integralGoods: {
    screen: screen('IntergralGoodsScreen'),
    path: 'integral_goods',
    title: 'integralGoods'.itn(),
    params: { id: number, type: number },
    isPublic: true,
  },
  integralSearch: {
    screen: screen('IntegralSearchScreen'),
    path: 'integral_search',
    title: 'integralSearch'.itn(),
    isPublic: true,
  },
  integralRule: { screen: screen('IntegralRule'), path: 'integral_rule', title: 'integralRule'.itn(), isPublic: true },
};
