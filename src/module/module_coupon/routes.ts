/*
 * Declares the four coupon pages, with their parameters, paths and titles.
 */
import { lazyScreens } from '@common/navigation/lazyScreens';
import { number } from '@common/navigation/params';
import type { RouteTable } from '@common/navigation/routes';

/**
 * Merged into the app's own `RouteParams`, so that pushes and `ScreenProps` are checked against
 * these types. A new page needs an entry both here and in the table below.
 */
declare module '@common/navigation/routes' {
  interface RouteParams {
    couponList: {};
    couponUseRules: {};
    /** What can be bought with a coupon; `type`: its kind. */
    couponGoods: { id: number; type: number };
    /** Gives one coupon to whoever wants it. */
    couponAdd: { id: number };
  }
}

const screen = lazyScreens(() => import('./screens'));

/**
 * The titles are translated while this table is built, so the texts have to be registered before
 * this module is evaluated. The user's own list is the one page not marked public.
 */
export const CouponRoutes: RouteTable = {
  couponList: { screen: screen('CouponListScreen'), path: 'coupon_list', title: 'coupon'.itn() },
  couponGoods: {
    screen: screen('CouponGoodsScreen'),
    path: 'coupon_goods',
    title: 'couponGoods'.itn(),
    params: { type: number, id: number },
    isPublic: true,
  },
  couponUseRules: {
    screen: screen('CouponUseRulesScreen'),
    path: 'coupon_use_rules',
    title: 'couponUseRules'.itn(),
    isPublic: true,
  },
  couponAdd: {
    screen: screen('CouponAddScreen'),
    path: 'couponAdd',
    title: '领券中心',
    params: { id: number },
    isPublic: true,
  },
};
