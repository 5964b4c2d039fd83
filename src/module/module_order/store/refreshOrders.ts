import { ORDER_DETAIL_REFRESH, ORDER_LIST_REFRESH } from '@common/event/eventNames';
import { refreshList, refreshPage } from '@common/event/refresh';
import { noteChange } from '@common/ground/ground';
import type { OrderListBean } from '../bean/OrderListBean';
import { type DescId, getListDescData } from './orderStates';

/** An order may have changed: all pages that show orders load again, with the order in front left standing if asked. */
export function refreshOrders(keepContent = false) {
  refreshList(ORDER_LIST_REFRESH, true);
  refreshPage(ORDER_DETAIL_REFRESH, keepContent);
}

/** How the lists tell of each order, by its id. */
const listed = new Map<number, DescId>();

export function noteListed(orders: OrderListBean[]) {
  for (const order of orders) listed.set(order.id, getListDescData(order).id);
}

/** The school tells how an order stands: lists that say otherwise load again once somebody looks at them. */
export function noteState(order: OrderListBean) {
  const state = listed.get(order.id);
  if (state && state !== getListDescData(order).id) noteChange();
}
