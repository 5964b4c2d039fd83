/*
 * Lists an order's items in a card, under a title with their count. The layout is chosen once for
 * the whole list: packages of hours go through Hours, other items through Product, which adds
 * refund tags and validity. Both use Price for the amount.
 */
import { ShopStatus, ShopTypeEnum, ShopStatusEnum as State } from '@common/enum/ShopEnums';
import { StyleSheet, Text } from '@common/ui';
import { PriceView } from '@common/view/price/PriceView';
import { View } from 'react-native';
import type { OrderDetailBean } from '../../bean/OrderDetailBean';
import type { OrderItemBean } from '../../bean/OrderListBean';
import { hasValidity, validityText } from '../../store/validity';
import { OrderStyle } from './OrderStyle';

/** Each thing of the order. */
export function SectionShopDetail({ order }: { order: OrderDetailBean }) {
  const { items } = order;
  // Goes by the first item. With no items it is false, and the card holds just the title with a
  // count of 0.
  const isHours = items[0]?.shop_type === ShopTypeEnum.PERIODS_PACKAGE;
  return (
    <View style={OrderStyle.card}>
      <Text accessibilityRole="header" style={OrderStyle.title}>
        商品明细（{items.length}）
      </Text>
      {items.map((item, index) => (
        <View key={index} style={[styles.item, index > 0 && styles.next]}>
          {isHours ? <Hours item={item} /> : <Product item={item} order={order} />}
        </View>
      ))}
    </View>
  );
}

/**
 * Shows what was paid for the item, not its list price. Whether it is priced as goods is decided
 * item by item, unlike the layout.
 */
const Price = ({ item }: { item: OrderItemBean }) => (
  <PriceView
    price={item.paid_price}
    isNeedShowFree={false}
    isEntityPrice={item.shop_type === ShopTypeEnum.GOODS}
    fontSize={14}
    color={globalColors.titleColor}
  />
);

/**
 * The number of hours is the item's product_number, so 10 reads 10课时.
 */
const Hours = ({ item }: { item: OrderItemBean }) => (
  <>
    <Text style={OrderStyle.text}>{item.shop_name}</Text>
    <View style={globalStyles.rowItemBetweenCenter}>
      <Text style={OrderStyle.note}>{item.product_number}课时</Text>
      <Price item={item} />
    </View>
  </>
);

/**
 * A tag leads the name only in the three refund states listed here. The order is passed along
 * because hasValidity needs it beside the item.
 */
function Product({ item, order }: { item: OrderItemBean; order: OrderDetailBean }) {
  const { shop_status, shop_name } = item;
  // Greys the tag and adds the sentence that the course can no longer be studied. That sentence
  // sits inside the validity block, so a refunded item without validity gets the grey tag alone.
  const isReturned = shop_status === State.REFUNDED;
  return (
    <>
      <View style={styles.row}>
        {[State.REFUND_APPLING, State.REFUNDING, State.REFUNDED].includes(shop_status) && (
          <Text style={[styles.tag, isReturned && styles.returned]}>{ShopStatus[shop_status]}</Text>
        )}
        <Text style={[OrderStyle.text, styles.name]}>{shop_name}</Text>
        <Price item={item} />
      </View>
      {hasValidity(item, order) && (
        <>
          <Text style={OrderStyle.note}>{validityText(item)}</Text>
          {isReturned && <Text style={OrderStyle.note}>退款课程无法继续学习</Text>}
        </>
      )}
    </>
  );
}

/**
 * Aligning to flex-start keeps the tag and price at the first line when a long name wraps. The
 * tag's top margin of 2 centres its 16 in the name's line of 20.
 */
const styles = StyleSheet.create({
  item: { rowGap: 6 },
  next: { paddingTop: 10, borderTopWidth: 1, borderColor: globalColors.splitLine },
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  name: { flex: 1, marginRight: 12 },
  tag: {
    marginTop: 2,
    marginRight: 6,
    paddingHorizontal: 4,
    borderRadius: 3,
    fontSize: 11,
    lineHeight: 16,
    color: 'white',
    backgroundColor: '#EA7A2F',
    overflow: 'hidden',
  },
  returned: { backgroundColor: '#BFBFBF' },
});
