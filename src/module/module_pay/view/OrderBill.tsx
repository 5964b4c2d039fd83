/*
 * Lays out the bill of the pay page from the store: for a clock-in order a box with its title,
 * price and notice, then the amount with an order number that can be copied, then the ways to pay.
 * It changes nothing in the store itself, but hands it on to PayMethods, where the buyer chooses.
 * As an observer it follows when the store takes in a reloaded order.
 */
import { copyText } from '@common/host/clipboard';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { AmountRow } from '@common/view/price/AmountRow';
import { PriceView } from '@common/view/price/PriceView';
import { observer } from 'mobx-react-lite';
import { ScrollView, View } from 'react-native';
import type { PayStore } from '../store/PayStore';
import { PayMethods } from './PayMethods';

const copy = async (text: string) => {
  // A copy that fails by rejecting counts as false, so the toast appears only when copyText
  // reports success, and the press leaves no unhandled rejection.
  if (await copyText(text).catch(() => false)) showToast('复制成功！');
};

/** What is paid, and how. */
export const OrderBill = observer(({ store }: { store: PayStore }) => {
  // The store observes info by reference: a new number shows because setData replaces the whole
  // bean, while a change within the same bean would not redraw this.
  const { order_number } = store.info;
  // The title may be missing, since its request is optional; the box then still shows the price
  // and the notice. Both prices are in fen with the freight: 9900 and 1000 make 10900, which is
  // 109 yuan.
  return (
    <ScrollView style={globalStyles.flex}>
      {store.isClockIn && (
        <View style={styles.challenge}>
          <Text style={styles.title}>{store.clockinDetail?.title}</Text>
          <AmountRow label="活动价格" fen={store.price} />
          <Text style={styles.tip}>{'温馨提示：\n确认支付后视为自愿参加活动，参加后不可退款。'}</Text>
        </View>
      )}
      <View style={styles.amount}>
        <PriceView
          price={store.price}
          isNeedShowFree={false}
          fontSize={36}
          unitStyle={styles.unit}
          decimalStyle={styles.fen}
        />
        <Touchable
          accessibilityLabel={`复制订单号：${order_number}`}
          hitSlop={10}
          style={styles.number}
          onPress={() => copy(order_number)}
        >
          <Text style={styles.numberText}>订单号：{order_number}</Text>
          <Picture source={globalImages.module_pay_copyOrder} style={styles.copy} />
        </Touchable>
      </View>
      <PayMethods store={store} />
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  challenge: { marginBottom: 10, padding: 15, backgroundColor: 'white' },
  title: { marginBottom: 8, fontSize: 16, fontWeight: 'bold', color: globalColors.titleColor },
  tip: {
    marginTop: 8,
    padding: 12,
    borderRadius: 6,
    fontSize: 13,
    lineHeight: 20,
    color: globalColors.contentColor,
    backgroundColor: globalColors.mainColorLight1,
    overflow: 'hidden',
  },
  amount: { marginBottom: 10, paddingVertical: 30, alignItems: 'center', backgroundColor: 'white' },
  unit: { marginBottom: 5, fontSize: 20 },
  fen: { fontSize: 24 },
  number: { marginTop: 14, flexDirection: 'row', alignItems: 'center' },
  numberText: { fontSize: 13, color: globalColors.supportColor },
  copy: { width: 14, height: 14, marginLeft: 6 },
});
