/*
 * Shows one order: its state at the head, cards about parcels, address, goods and price below, and
 * the buttons under the scrolled part. The container fetches through `loadData` and hands the
 * result to `setBean`, which replaces the order in the store; `Order` observes the store and draws
 * again. The same path is taken when `ORDER_DETAIL_REFRESH` asks for a reload.
 */
import { ORDER_DETAIL_REFRESH } from '@common/event/eventNames';
import { usePageStore } from '@common/helper/page/usePageStore';
import type { ScreenProps } from '@common/navigation/routes';
import { StyleSheet } from '@common/ui';
import { BackView } from '@common/view/bar/BackView';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { observer } from 'mobx-react-lite';
import { ScrollView, View } from 'react-native';
import { OrderDetailStore } from '../store/OrderDetailStore';
import { Header } from '../view/detail/Header';
import { SectionAddress } from '../view/detail/SectionAddress';
import { SectionLogistics } from '../view/detail/SectionLogistics';
import { SectionPrice } from '../view/detail/SectionPrice';
import { SectionServer } from '../view/detail/SectionServer';
import { SectionShopDetail } from '../view/detail/SectionShopDetail';
import { SectionShopInfo } from '../view/detail/SectionShopInfo';
import { OrderButtonWrap } from '../view/OrderButtonWrap';

export function OrderDetailScreen(screen: ScreenProps<'orderDetail'>) {
  // `loadData` only returns the order. `setBean` does more than keep it: an unpaid order with 0
  // seconds left is cancelled there at once.
  const store = usePageStore(() => new OrderDetailStore(screen));
  return wrapWithBottomSafe(
    <>
      <HeaderView title={'orderDetail'.itn()} />
      <LoadDataContainerView
        refreshKeys={ORDER_DETAIL_REFRESH}
        onFetch={() => store.loadData()}
        onLoadSuccess={(order) => store.setBean(order)}
      >
        <Order store={store} />
      </LoadDataContainerView>
    </>,
  );
}

/**
 * Follows `store.bean` by reference: a new order is drawn, but a field changed inside the present
 * one would not be.
 */
const Order = observer(({ store }: { store: OrderDetailStore }) => {
  // `orderType` is the page's own parameter and can be undefined; it is not the `order_type` of
  // the order.
  const { bean: order, orderType } = store;
  return (
    <>
      <ScrollView>
        <Header store={store} />
        <View style={styles.sections}>
          <SectionLogistics parcels={order.logistics_info} />
          <SectionAddress order={order} />
          <SectionShopInfo order={order} />
          <SectionShopDetail order={order} />
          <SectionPrice order={order} />
          <SectionServer orderId={order.id} />
        </View>
      </ScrollView>
      <OrderButtonWrap data={order} orderType={orderType} lastButtonLight style={styles.buttons} />
      {order.spell_id !== 0 && <BackView title="嗨拼团" routerName="group" />}
    </>
  );
});

const styles = StyleSheet.create({
  /** The first card reaches into the coloured head. */
  sections: { marginTop: -20, marginHorizontal: 10, marginBottom: 20, rowGap: 10 },
  buttons: { paddingHorizontal: 15, paddingVertical: 10, backgroundColor: 'white' },
});
