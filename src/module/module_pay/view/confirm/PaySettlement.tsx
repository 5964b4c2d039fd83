/*
 * Sets out the amounts of a quote as rows, from the sum to what is left to pay. Nothing is added
 * up here: each figure comes from the quote, and the kind of order decides which rows appear. A
 * row that is left out doesn't change the last amount.
 */
import { ShopTypeEnum as Shop } from '@common/enum/ShopEnums';
import { StyleSheet } from '@common/ui';
import { AmountRow } from '@common/view/price/AmountRow';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { isMixed, type PayConfirmBean } from '../../bean/PayConfirmBean';
import { type Quote, takesCoupons } from '../../store/quote';

/** The bill. */
export const PaySettlement = observer(({ data, quote }: { data: PayConfirmBean; quote: Quote }) => {
  const { info, order_price, checked_coupon } = quote;
  const { isEntityGoods: isEntityPrice } = data;
  // A mixed order takes its coupon total from the shop info; for others the amount of the quote's
  // single coupon counts.
  const coupon = isMixed(data) ? info.coupon_price : checked_coupon.discounted_price2;
  // The switch is looked up only for paper packages, so the member row never appears for another
  // type, whatever the switch says.
  const isForMembers = data.type === Shop.PAPER_PACKAGE && globalStore.configStore.getSwitch('vip');
  return (
    <View style={styles.section}>
      <AmountRow label="合计" fen={info.price} isEntityPrice={isEntityPrice} />
      {data.type === Shop.GOODS && <AmountRow label="运费" fen={info.ship_price} isEntityPrice={isEntityPrice} />}
      {data.discountId !== 0 && (
        <AmountRow label="联报优惠" fen={info.discount_price} isNeedShowFree isEntityPrice={isEntityPrice} />
      )}
      {takesCoupons(data) && <AmountRow label="优惠券金额" fen={coupon} sign="-" isEntityPrice={isEntityPrice} />}
      {isForMembers && <AmountRow label="会员优惠" fen={info.vip_discount} sign="-" isEntityPrice={isEntityPrice} />}
      <AmountRow label="应付金额" fen={order_price} isEntityPrice={isEntityPrice} />
    </View>
  );
});

const styles = StyleSheet.create({
  section: { marginVertical: 10, paddingHorizontal: 15, paddingVertical: 8, backgroundColor: 'white' },
});
