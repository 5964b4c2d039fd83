/*
 * Lists the coupons as cards on a bottom sheet, each with its value, its terms and a button.
 * Pressing the button reports the coupon's id to the caller and closes the sheet; the sheet's own
 * close control reports nothing, so the earlier choice stands.
 */
import { BottomSheet, Button, StyleSheet, Text } from '@common/ui';
import { PriceView } from '@common/view/price/PriceView';
import { DiscountTypeEnum } from '@feature/coupon/enum/CouponEnums';
import { choiceWords } from '@feature/coupon/store/couponWords';
import { ScrollView, View } from 'react-native';
import type { UsableCoupon } from '../../store/UsableCoupons';

interface PayCouponProps {
  coupons: UsableCoupon[];
  /**
   * Gets the id alone; looking up the coupon and pricing the order anew are left to the caller.
   */
  onChoose(coupon_id: number): void;
}

/** The sheet on which a coupon is chosen. */
export const PayCoupon = ({ coupons, onChoose }: PayCouponProps) => (
  <BottomSheet title="优惠券" onClose={() => closeModal()}>
    <ScrollView style={styles.list} contentContainerStyle={styles.content}>
      {coupons.map((coupon) => {
        // `scope` may be an empty text, and its line is then left out; the other two are shown as
        // they come.
        const { threshold, scope, validity } = choiceWords(coupon);
        // The choice is passed on first, then the sheet closes without waiting for whatever the
        // choice sets off.
        const choose = () => {
          onChoose(coupon.coupon_id);
          closeModal();
        };
        // `discounted_price` has two meanings: for an amount it is money and goes to `PriceView`,
        // for a rate it is thousandths of a 折, so 8500 reads as 8.5折. A coupon of another type
        // would show its terms without a value.
        return (
          <View key={coupon.coupon_id} style={styles.card}>
            <View style={styles.value}>
              {coupon.type === DiscountTypeEnum.AMOUNT && (
                <PriceView price={coupon.discounted_price} isNeedShowFree={false} fontSize={24} />
              )}
              {coupon.type === DiscountTypeEnum.RATE && (
                <Text style={styles.rate}>{coupon.discounted_price / 1000}折</Text>
              )}
              <Text style={styles.terms}>{threshold}</Text>
            </View>
            <View style={globalStyles.flex}>
              {scope !== '' && <Text style={styles.scope}>{scope}</Text>}
              <Text style={styles.terms}>{validity}</Text>
            </View>
            <Button size="small" type="primary" onPress={choose}>
              立即使用
            </Button>
          </View>
        );
      })}
    </ScrollView>
  </BottomSheet>
);

const styles = StyleSheet.create({
  list: { maxHeight: 310 },
  content: { paddingHorizontal: 15, paddingBottom: 15, rowGap: 10 },
  card: {
    minHeight: 84,
    paddingVertical: 12,
    paddingRight: 12,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 8,
    backgroundColor: '#FFF6F5',
  },
  value: { width: 100, alignItems: 'center' },
  rate: { fontSize: 24, color: globalColors.priceColor },
  scope: { fontSize: 14, color: globalColors.titleColor },
  terms: { marginTop: 4, fontSize: 11, color: globalColors.supportColor },
});
