import { ORDER_DETAIL_REFRESH, ORDER_LIST_REFRESH } from '@common/event/eventNames';
import { refreshList, refreshPage } from '@common/event/refresh';

/** An order may have changed: all pages that show orders load again, with the order in front left standing if asked. */
export function refreshOrders(keepContent = false) {
  refreshList(ORDER_LIST_REFRESH, true);
  refreshPage(ORDER_DETAIL_REFRESH, keepContent);
}
