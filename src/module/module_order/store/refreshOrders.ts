import { ORDER_DETAIL_REFRESH, ORDER_LIST_REFRESH } from '@common/event/eventNames';
import { refreshList, refreshPage } from '@common/event/refresh';

/** An order has changed: all pages that show orders load again. */
export function refreshOrders() {
  refreshList(ORDER_LIST_REFRESH, true);
  refreshPage(ORDER_DETAIL_REFRESH);
}
