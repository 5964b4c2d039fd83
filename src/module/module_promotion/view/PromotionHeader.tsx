/*
 * Shows three sums of orders on one card, taken from `store.promotionInfo`, with a button that
 * leads to the page `promotionOrder`. The component observes the store and hands two of the sums
 * to `Month`, which formats them in the same way as the large total.
 */
import { StyleSheet, Text, Touchable } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import type { PromotionStore } from '../store/PromotionStore';

/** What was sold through the user's links: so far, this month and the last. */
export const PromotionHeader = observer(({ store }: { store: PromotionStore }) => {
  // The sums are in hundredths of the shown unit and are divided when drawn: 12345 appears as
  // 123.45, 5000 as 50, without trailing zeros.
  const { allDataTotalPrice, nowDataTotalPrice, lastDataTotalPrice } = store.promotionInfo;
  return (
    <View style={styles.card}>
      <View style={globalStyles.rowItemBetweenCenter}>
        <Text style={styles.label}>累计有效订单额</Text>
        <Touchable hitSlop={8} style={styles.orders} onPress={() => globalRouter.push('promotionOrder')}>
          <Text style={styles.ordersText}>{'PromotionOrderDetail'.itn()}</Text>
        </Touchable>
      </View>
      <Text style={styles.total}>¥ {allDataTotalPrice / 100}</Text>
      <View style={styles.months}>
        <Month label="本月有效订单额" price={nowDataTotalPrice} />
        <View style={styles.line} />
        <Month label="上月有效订单额" price={lastDataTotalPrice} />
      </View>
    </View>
  );
});

/**
 * Reads nothing from the store, so it needs no `observer`: new sums reach it as props when
 * `PromotionHeader` draws again.
 */
const Month = ({ label, price }: { label: string; price: number }) => (
  <View style={styles.month}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.amount}>¥ {price / 100}</Text>
  </View>
);

/**
 * The card has no padding on the right, so that the orders button, rounded on its left side alone,
 * touches the edge.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: 10,
    marginHorizontal: 15,
    padding: 18,
    paddingRight: 0,
    borderRadius: 10,
    backgroundColor: 'white',
  },
  label: { fontSize: 13, color: globalColors.supportColor },
  orders: {
    paddingVertical: 5,
    paddingLeft: 12,
    paddingRight: 10,
    borderTopLeftRadius: 14,
    borderBottomLeftRadius: 14,
    backgroundColor: '#FDE9E8',
  },
  ordersText: { fontSize: 12, color: globalColors.mainColor },
  total: { marginTop: 6, fontSize: 30, lineHeight: 40, fontWeight: 'bold', color: globalColors.titleColor },
  months: { marginTop: 16, flexDirection: 'row', alignItems: 'center', columnGap: 18 },
  month: { flex: 1, rowGap: 6 },
  line: { width: 0.5, height: 32, backgroundColor: globalColors.splitLineDark },
  amount: { fontSize: 18, fontWeight: 'bold', color: globalColors.titleColor },
});
