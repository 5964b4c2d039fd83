/*
 * Describes the challenge pages twice: as types for whoever navigates, and as a table of screens,
 * paths, titles and parameter readers. A new page needs an entry in both, under the same name and
 * with the same parameters. The list and the detail page are marked public, the others are not.
 */
import { lazyScreens } from '@common/navigation/lazyScreens';
import { number, text } from '@common/navigation/params';
import type { RouteTable } from '@common/navigation/routes';

/**
 * Merges into the shared interface, so the names and parameters below are known wherever
 * RouteParams is used.
 */
declare module '@common/navigation/routes' {
  interface RouteParams {
    clockin: {};
    /** `share_source`: there when a shared link led here, so there is no page to go back to. */
    clockinDetail: { id: number; share_source?: string };
    clockinStep: { id: number };
    myClockin: {};
    clockinWithdrawRecord: {};
    clockinWithdraw: {};
    /** `id`: of the account to change. */
    clockinAlipay: { id?: number };
  }
}

/**
 * The import stands inside a function, so loading this table doesn't load the screens.
 */
const screen = lazyScreens(() => import('./screens'));
/**
 * Runs once, as this module loads, so the result depends on the texts registered by then.
 */
const title = 'clockin'.itn();

export const ClockinRoutes: RouteTable = {
  clockin: { screen: screen('ClockinScreen'), path: 'clockin', title, isPublic: true },
  clockinDetail: {
    screen: screen('ClockinDetailScreen'),
    path: 'clockin_detail',
    title,
    params: { id: number, share_source: text },
    isPublic: true,
  },
  clockinStep: { screen: screen('ClockinStepScreen'), path: 'clockin_step', title, params: { id: number } },
  myClockin: { screen: screen('MyClockinScreen'), path: 'my_clockin', title },
  clockinWithdrawRecord: { screen: screen('ClockinWithdrawRecordScreen'), path: 'clockin_withdraw_record', title },
  clockinWithdraw: { screen: screen('ClockinWithdrawScreen'), path: 'clockin_withdraw', title },
  clockinAlipay: { screen: screen('ClockinAlipayScreen'), path: 'clockin_alipay', title, params: { id: number } },
};
