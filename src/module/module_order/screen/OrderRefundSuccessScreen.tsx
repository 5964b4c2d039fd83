/*
 * Tells that an application for a refund has been sent, and leads from there to the list of
 * orders.
 */
import type { ScreenProps } from '@common/navigation/routes';
import { Button, Picture, StyleSheet, Text } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { View } from 'react-native';
import { refreshOrders } from '../store/refreshOrders';

export function OrderRefundSuccessScreen(screen: ScreenProps<'orderRefundSuccess'>) {
  const { order_type } = globalRouter.getParams(screen);
  const leave = () => {
    // The forms are opened by links, too: then no list lies below, and the other pages there must stay.
    const pages = globalRouter.getNavigation()?.getRootState()?.routes ?? [];
    // A list that lies below keeps its own kind, even if the refund was of another. Otherwise a
    // new list takes the place of this page, so going back from it does not lead here again.
    if (pages.some(({ name }) => name === 'orderList')) globalRouter.popToRoute('orderList');
    else globalRouter.replace('orderList', { order_type });
    // A list that was open all along still shows the orders as they were before the refund.
    refreshOrders();
  };
  return wrapWithBottomSafe(
    <>
      <HeaderView title={'applyRefundSuccess'.itn()} />
      <View style={styles.page}>
        <Picture source={globalImages.module_order_ic_refund_success} style={styles.picture} />
        <Text style={styles.text}>退款提交成功，请等待管理员审核！</Text>
        <Button type="ghost" style={styles.button} onPress={leave}>
          返回
        </Button>
      </View>
    </>,
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingBottom: 120, justifyContent: 'center', alignItems: 'center', backgroundColor: 'white' },
  picture: { width: 90, height: 90 },
  text: { marginTop: 20, marginBottom: 30, fontSize: 15, color: globalColors.titleColor },
  button: { width: 140, height: 40, borderRadius: 20 },
});
