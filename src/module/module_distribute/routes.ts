/*
 * Describes the distribution screens twice: as types, with the params that each route takes, and
 * as a table with the component, path, title and param kinds of each. The two halves share their
 * keys, so a route that is added, renamed or given another param needs the change in both. Screens
 * then name their route, as in ScreenProps<'distributeOrder'>, and get its params typed. The
 * components come through one lazy import.
 */
import type {
  DistributeApplyStatusEnum,
  DistributeOrderTypeEnum,
  InviteSourceEnum,
  ShareGoodsTypeEnum,
} from '@common/distribute/distributeEnums';
import { lazyScreens } from '@common/navigation/lazyScreens';
import { number, type ParamKind, text, userId } from '@common/navigation/params';
import type { RouteTable } from '@common/navigation/routes';

/**
 * Adds to the RouteParams of that module by declaration merging, for the compiler only. The
 * imports above matter for this: in a file without any import or export, the same words would
 * declare the module anew instead of extending it.
 */
declare module '@common/navigation/routes' {
  interface RouteParams {
    /** The centre of a distributor, or of a former one. */
    distribute: { status?: DistributeApplyStatusEnum; share_source?: string };
    /** The application to become one; `distribute_uid`: whose invitation led here. */
    distributeRecruit: { distribute_uid?: string; share_source?: string };
    /** The poster that promotes a product, or invites a friend to recommend the school too. */
    distributeInvitePost: { id?: number; dis_type?: ShareGoodsTypeEnum; source?: InviteSourceEnum };
    /** Whom the user invited. */
    distributeInviteStatis: {};
    distributeLevel: {};
    distributeIncome: {};
    /**
     * `type` picks the outer tab that the orders open with; without it that is DISTRIBUTE.
     */
    distributeOrder: { type?: DistributeOrderTypeEnum };
    distributeCustom: {};
    /** What can be recommended: a choice of each kind, and all of one kind. */
    distributeGoods: {};
    /**
     * Callers in code must give the kind; the screen itself names COURSE as the default.
     */
    distributeGoodsList: { type: ShareGoodsTypeEnum };
    /** What was withdrawn; from there to the next withdrawal, and to the account that it goes to. */
    distributeWithdraw: {};
    distributePayment: {};
    distributePayChoose: {};
    /**
     * Opened from distributePayChoose. Nothing is passed back: after adding an account it calls
     * refreshAccounts.
     */
    distributeAlipay: {};
  }
}

/**
 * The import sits in a function, so this table can be built without loading the screens. The names
 * given to `screen` are those of './screens'.
 */
const screen = lazyScreens(() => import('./screens'));

/**
 * `params` repeats the keys of RouteParams with the kind to read each by: number for ids and
 * numeric enums, text for the order type. The cast there only tells the compiler which texts to
 * expect; it checks no value. Routes without params leave the key out. The itn() calls run when
 * this module loads, not when a screen opens. Only distributeRecruit is marked as public.
 */
export const DistributeRoutes: RouteTable = {
  distribute: {
    screen: screen('DistributeScreen'),
    path: 'distribute',
    title: 'distributeCenter'.itn(),
    params: { status: number, share_source: userId },
  },
  distributeRecruit: {
    screen: screen('DistributeRecruitScreen'),
    path: 'distribute_recruit',
    title: 'distributeRecruit'.itn(),
    loginBackRefresh: true,
    params: { distribute_uid: userId, share_source: userId },
    isPublic: true,
  },
  distributeInvitePost: {
    screen: screen('DistributeInvitePostScreen'),
    path: 'distribute_invite_post',
    title: 'promoteGoods'.itn(),
    params: { id: number, dis_type: number, source: number },
  },
  distributeInviteStatis: {
    screen: screen('DistributeInviteStatisScreen'),
    path: 'distribute_invite_statis',
    title: 'inviteStatis'.itn(),
  },
  distributeLevel: {
    screen: screen('DistributeLevelScreen'),
    path: 'distribute_level',
    title: 'distributeLevel'.itn(),
  },
  distributeIncome: {
    screen: screen('DistributeIncomeScreen'),
    path: 'distribute_income',
    title: 'distributeIncome'.itn(),
  },
  distributeOrder: {
    screen: screen('DistributeOrderScreen'),
    path: 'distribute_order',
    title: 'distributeOrder'.itn(),
    params: { type: text as ParamKind<DistributeOrderTypeEnum> },
  },
  distributeCustom: {
    screen: screen('DistributeCustomScreen'),
    path: 'distribute_custom',
    title: 'distributeCustom'.itn(),
  },
  distributeGoods: {
    screen: screen('DistributeGoodsScreen'),
    path: 'distribute_goods',
    title: 'distributeGoods'.itn(),
  },
  distributeGoodsList: {
    screen: screen('DistributeGoodsListScreen'),
    path: 'distribute_goods_list',
    title: 'distributeGoods'.itn(),
    params: { type: number },
  },
  distributeWithdraw: {
    screen: screen('DistributeWithdrawScreen'),
    path: 'distribute_withdraw',
    title: 'distributeWithdraw'.itn(),
  },
  distributePayment: {
    screen: screen('DistributePaymentScreen'),
    path: 'distribute_payment',
    title: 'immediateWithdraw'.itn(),
  },
  distributePayChoose: {
    screen: screen('DistributePayChooseScreen'),
    path: 'distribute_pay_choose',
    title: 'withdrawAccount'.itn(),
  },
  distributeAlipay: {
    screen: screen('DistributeAlipayScreen'),
    path: 'distribute_alipay',
    title: 'alipayAccount'.itn(),
  },
};
