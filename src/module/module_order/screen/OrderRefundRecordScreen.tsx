/*
 * Lists the refund applications of one order, which is found by its `order_number`, not by its id.
 */
import type { ScreenProps } from '@common/navigation/routes';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { OrderApi } from '../api/OrderApi';
import { OrderRefundRecordItem } from '../view/refund/OrderRefundRecordItem';

/** What became of the refunds of an order. */
export function OrderRefundRecordScreen(screen: ScreenProps<'orderRefundRecord'>) {
  const { order_number = '' } = globalRouter.getParams(screen);
  // One request brings the whole list: it takes no page, so loading more is switched off.
  return wrapWithSafe(
    <>
      <HeaderView title={'refundRecord'.itn()} />
      <RefreshListView
        enableLoadMore={false}
        onFetch={() => OrderApi.getRefundRecordList(order_number)}
        renderItem={({ item }) => <OrderRefundRecordItem data={item} />}
      />
    </>,
  );
}
