/*
 * Draws a label with the state of its coupon and opens the `PayCoupon` sheet on a press. The
 * choice goes straight from the sheet to the caller's `onChoose`; the row keeps nothing and shows
 * the new `text` when it is rendered again.
 */
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';

import type { UsableCoupon } from '../../store/UsableCoupons';
import { PayCoupon } from './PayCoupon';

interface CouponRowProps {
  label: string;
  /** The coupon that counts, or why none does. */
  text: string;
  /**
   * Only draws the arrow. Whether a press works depends on `coupons` alone.
   */
  hasArrow: boolean;
  /**
   * Left out, it counts as an empty list, and the row can't be pressed.
   */
  coupons?: UsableCoupon[];
  onChoose(coupon_id: number): void;
}

/** Says which coupon counts; a press shows the others, if there are any. */
export function CouponRow({ label, text, hasArrow, coupons = [], onChoose }: CouponRowProps) {
  const show = () => showBottomModal(<PayCoupon coupons={coupons} onChoose={onChoose} />);
  return (
    <Touchable clickEnable={coupons.length > 0} style={styles.row} onPress={show}>
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.text}>{text}</Text>
      {hasArrow && <Picture source={globalImages.module_pay_purchase} style={styles.arrow} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 30, flexDirection: 'row', alignItems: 'center' },
  label: { flex: 1, fontSize: 14, color: globalColors.contentColor },
  text: { fontSize: 14, color: globalColors.mainColor },
  arrow: { width: 6, height: 10, marginLeft: 8 },
});
