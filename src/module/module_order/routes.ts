/*
 * Ties each page of orders to its screen, link path, title and parameters. A parameter stands in
 * two places that must agree: `RouteParams` gives its type to whoever opens the page, and `params`
 * in the table names the reader for its value. The pages themselves come through `screen`, so the
 * table needs only their names.
 */
import { lazyScreens } from '@common/navigation/lazyScreens';
import { number, text } from '@common/navigation/params';
import type { RouteTable } from '@common/navigation/routes';

/**
 * Merges into the interface that the navigation module already has. This works only while the file
 * has an import or export at its top level; without one it would declare a module of its own.
 */
declare module '@common/navigation/routes' {
  interface RouteParams {
    /** `order_type`: an `OrderTypeEnum`; `from`: "group" lists what was bought in groups; `page`: the tab to begin with. */
    orderList: { order_type?: number; from?: string; page?: number };
    orderDetail: { order_id: number; order_type?: number };
    /** Where a parcel is. */
    orderLogisticsDetail: { logistics_number: string };
    orderRefundRecord: { order_number: string };
    /** The forms that ask for money back are opened by links; `order_type`: an `OrderTypeEnum`. */
    orderRefund: { order_id: number; order_type?: number };
    orderCoursePackageRefund: { order_id: number; order_type?: number };
    orderPeriodPackageRefund: { order_id: number; order_type?: number };
    orderRefundSuccess: { order_type?: number };
  }
}

/**
 * The import stands inside a function, so loading the table does not load the screens. A name
 * given to `screen` below must be exported by `./screens`.
 */
const screen = lazyScreens(() => import('./screens'));

/**
 * The `itn()` calls run once, as this module loads, not each time a page opens. The three refund
 * forms share a title and differ in path and screen.
 */
export const OrderRoutes: RouteTable = {
  orderList: {
    screen: screen('OrderListScreen'),
    path: 'order_list',
    title: 'order'.itn(),
    params: { order_type: number, from: text, page: number },
  },
  orderDetail: {
    screen: screen('OrderDetailScreen'),
    path: 'order_detail',
    title: 'orderDetail'.itn(),
    params: { order_id: number, order_type: number },
  },
  orderLogisticsDetail: {
    screen: screen('OrderLogisticsDetailScreen'),
    path: 'order_logistics_detail',
    title: 'orderLogisticsDetail'.itn(),
    params: { logistics_number: text },
  },
  orderRefundRecord: {
    screen: screen('OrderRefundRecordScreen'),
    path: 'order_refund_record',
    title: 'refundRecord'.itn(),
    params: { order_number: text },
  },
  orderRefund: {
    screen: screen('OrderRefundScreen'),
    path: 'order_refund',
    title: 'applyRefund'.itn(),
    params: { order_id: number, order_type: number },
  },
  orderCoursePackageRefund: {
    screen: screen('OrderCoursePackageRefundScreen'),
    path: 'order_course_package_refund',
    title: 'applyRefund'.itn(),
    params: { order_id: number, order_type: number },
  },
  orderPeriodPackageRefund: {
    screen: screen('OrderPeriodPackageRefundScreen'),
    path: 'order_period_package_refund',
    title: 'applyRefund'.itn(),
    params: { order_id: number, order_type: number },
  },
  orderRefundSuccess: {
    screen: screen('OrderRefundSuccessScreen'),
    path: 'order_refund_success',
    title: 'applyRefundSuccess'.itn(),
    params: { order_type: number },
  },
};
