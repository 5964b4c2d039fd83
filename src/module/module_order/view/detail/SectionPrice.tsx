/*
 * Draws an order's bill as rows of amounts, from the total over freight and discounts to what was
 * paid and refunded. The type of the first item, the type of the order and amounts of 0 decide
 * which rows show.
 */
import { OrderTypeRespEnum } from '@common/enum/OrderEnums';
import { ShopTypeEnum as Shop } from '@common/enum/ShopEnums';
import { StyleSheet } from '@common/ui';
import { AmountRow } from '@common/view/price/AmountRow';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import type { OrderDetailBean } from '../../bean/OrderDetailBean';
import { OrderItemBean } from '../../bean/OrderListBean';
import { OrderStyle } from './OrderStyle';

/** The order's bill. */
export const SectionPrice = observer(({ order }: { order: OrderDetailBean }) => {
  // The default steps in when the order has no items, so there is still an object to take the
  // fields from.
  const [{ shop_type, product_price, product_number } = new OrderItemBean()] = order.items;
  // For goods the total is price times number, so 2 at 1500 fen give 3000, and freight gets a row.
  // Other types show the order's original_price.
  const isEntityPrice = shop_type === Shop.GOODS;
  // The coupon row needs this and also a discount other than 0.
  const takesCoupons =
    ![Shop.VIP, Shop.PERIODS_PACKAGE].includes(shop_type) && globalStore.configStore.getSwitch('coupon');
  const red = { color: globalColors.mainColor, isEntityPrice };
  return (
    <View style={[OrderStyle.card, styles.bill]}>
      <AmountRow
        label="合计："
        fen={isEntityPrice ? product_price * product_number : order.original_price}
        isEntityPrice={isEntityPrice}
      />
      {isEntityPrice && <AmountRow label="运费：" fen={order.ship_price} isEntityPrice />}
      {takesCoupons && order.coupon_discount !== 0 && (
        <AmountRow label="优惠券：" fen={order.coupon_discount} sign="-" isEntityPrice={isEntityPrice} />
      )}
      {order.order_type === OrderTypeRespEnum.LIANBAO && (
        <AmountRow label="联报优惠：" fen={order.other_discount} sign="-" />
      )}
      <AmountRow label="实付金额：" fen={order.getRealPrice()} {...red} />
      {order.refund_price !== 0 && <AmountRow label="退款金额：" fen={order.refund_price} {...red} />}
    </View>
  );
});

const styles = StyleSheet.create({ bill: { paddingVertical: 8, rowGap: 0 } });
