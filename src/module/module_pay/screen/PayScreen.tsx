/*
 * Shows the bill of one order with the button that pays it. The container fetches through the
 * store and hands the result back to it, and the bill and the footer read that same store. Once
 * the store counts the order as settled and no payment is running, both give way to a focus
 * callback that opens the order.
 */
import { usePageStore } from '@common/helper/page/usePageStore';
import type { ScreenProps } from '@common/navigation/routes';
import { StyleSheet, Text } from '@common/ui';
import { FooterButton } from '@common/view/bar/FooterButton';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { RouteFocus } from '@common/view/load/RouteFocus';
import { PriceView } from '@common/view/price/PriceView';
import { observer } from 'mobx-react-lite';
import { PayStore } from '../store/PayStore';
import { OrderBill } from '../view/OrderBill';
import { PayBar } from '../view/PayBar';

/** Pays an order that is there already. */
export const PayScreen = observer((screen: ScreenProps<'pay'>) => {
  const store = usePageStore(() => new PayStore(screen));
  return wrapWithBottomSafe(
    <>
      <HeaderView title={'confirmPay'.itn()} />
      <LoadDataContainerView onFetch={() => store.loadData()} onLoadSuccess={(data) => store.setData(data)}>
        {/* Who comes back from a cashier is led on by the payment itself. */}
        {store.isSettled && !store.paying.isRunning ? (
          <RouteFocus ignoreFirstFocus={false} callback={() => store.openOrder()} />
        ) : (
          <>
            <OrderBill store={store} />
            <PayFooter store={store} />
          </>
        )}
      </LoadDataContainerView>
    </>,
  );
});

/**
 * While the order is unsettled, the && in the screen stops before it reads isRunning, so here it
 * is this observer that follows the progress and the notice.
 */
const PayFooter = observer(({ store }: { store: PayStore }) => {
  const { isRunning, notice } = store.paying;
  // The footer of a clock-in has no price and no separate place for the notice, so the notice
  // takes over the title of the button.
  if (store.isClockIn) {
    return <FooterButton title={notice ?? '确认支付'} isBusy={isRunning} onSubmit={() => store.onPay()} />;
  }
  return (
    <PayBar button="提交订单" isBusy={isRunning} notice={notice} onPress={() => store.onPay()}>
      <Text style={styles.label}>实付价格：</Text>
      <PriceView price={store.price} isNeedShowFree={false} />
    </PayBar>
  );
});

const styles = StyleSheet.create({
  label: { marginLeft: 'auto', fontSize: 14, color: globalColors.titleColor },
});
