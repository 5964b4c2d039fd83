/*
 * Shows the coupon that the quote applies to the order as a whole. The coupons to choose from are
 * found under the id of the order's data, and `userCoupon` is called without an index, unlike in
 * `ItemCoupon`, where it names the item.
 */
import { StyleSheet } from '@common/ui';
import { orderWords } from '@feature/coupon/store/couponWords';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import type { PayConfirmStore } from '../../store/PayConfirmStore';
import type { Quote } from '../../store/quote';
import { CouponRow } from './CouponRow';

/** The one coupon of an order. */
export const PayCouponUse = observer(({ store, quote }: { store: PayConfirmStore; quote: Quote }) => {
  const { checked_coupon } = quote;
  // An id of 0 stands for no coupon. It decides the text and the arrow, not whether the sheet can
  // be opened.
  const isUsed = checked_coupon.coupon_id !== 0;
  return (
    <View style={styles.section}>
      <CouponRow
        label="优惠券"
        text={isUsed ? orderWords(checked_coupon) : 'noneUse'.itn()}
        hasArrow={isUsed}
        coupons={store.coupons.of(store.data.id)}
        onChoose={(id) => store.userCoupon(id)}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  section: { marginTop: 10, paddingHorizontal: 15, paddingVertical: 8, backgroundColor: 'white' },
});
