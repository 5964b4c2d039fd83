/*
 * Draws the card with what was ordered and the facts about its payment. The first item's type
 * picks the upper part: goods get a cover with price and number, other types an OrderTitle with
 * its tags and the original price. Below either of them the facts follow as FormItem rows.
 */
import { PayType } from '@common/enum/PayEnums';
import { ShopTypeEnum as Shop } from '@common/enum/ShopEnums';
import { ImageExt, StyleSheet, Text } from '@common/ui';
import { PriceView } from '@common/view/price/PriceView';
import { View } from 'react-native';
import type { OrderDetailBean } from '../../bean/OrderDetailBean';
import { OrderItemBean } from '../../bean/OrderListBean';
import { combinedTitle } from '../../store/orderStates';
import { OrderTitle } from '../OrderTitle';
import { FormItem } from './FormItem';
import { OrderStyle } from './OrderStyle';

/** What was ordered, when, and how it was paid. */
export function SectionShopInfo({ order }: { order: OrderDetailBean }) {
  const { items, order_number, created_at, pay_time, pay_type } = order;
  // An order without items falls back to a new bean, so the type and name can still be read.
  const [first = new OrderItemBean()] = items;
  // The name of the first item stands in only if combinedTitle gives null or undefined.
  const title = combinedTitle(items, first.shop_type) ?? first.shop_name;
  // Rows without a value are filtered out below. A pay_time of 0 is therefore turned into an empty
  // text instead of being formatted, and a pay_type that PayType does not know drops its row too.
  // The labels serve as keys and must stay unique.
  const facts = [
    { label: '订单编号：', value: order_number },
    { label: '下单时间：', value: formatTime(created_at) },
    { label: '支付时间：', value: pay_time ? formatTime(pay_time) : '' },
    { label: '支付方式：', value: PayType[pay_type] },
  ];
  return (
    <View style={OrderStyle.card}>
      {first.shop_type === Shop.GOODS ? (
        <Goods title={title} item={first} />
      ) : (
        <>
          <OrderTitle
            title={title}
            spellId={order.spell_id}
            userNum={order.user_num}
            orderType={order.order_type}
            shopType={first.shop_type}
          />
          <View style={globalStyles.rowItemBetweenCenter}>
            <Text style={OrderStyle.note}>{hasLessons(items) ? `共${first.periods_num}课时` : ''}</Text>
            <PriceView price={order.original_price} isNeedShowFree={false} />
          </View>
        </>
      )}
      {facts
        .filter(({ value }) => value)
        .map((fact) => (
          <FormItem key={fact.label} {...fact} />
        ))}
    </View>
  );
}

/**
 * Holds for a single item only, as the count shown is that of the first item. The comparison
 * relies on the numeric order of the enum: a new type numbered up to PICTURE_CLASS would show
 * lessons unless excluded like OTO_CLASS. An empty list gives undefined, which the caller treats
 * as no.
 */
const hasLessons = ([first, second]: OrderItemBean[]) =>
  first && !second && first.shop_type <= Shop.PICTURE_CLASS && first.shop_type !== Shop.OTO_CLASS;

/**
 * Shows the price of one piece with the number below it; the two are not multiplied here.
 */
const Goods = ({ title, item }: { title: string; item: OrderItemBean }) => (
  <View style={styles.goods}>
    <ImageExt source={{ uri: item.cover_img }} errorSource={globalImages.module_common_empty} style={styles.cover} />
    <Text numberOfLines={3} style={[OrderStyle.title, styles.name]}>
      {title}
    </Text>
    <View style={styles.price}>
      <PriceView price={item.product_price} isNeedShowFree={false} isEntityPrice />
      <Text style={OrderStyle.note}>x{item.product_number}</Text>
    </View>
  </View>
);

/**
 * The name takes the width that cover and price leave. Its three lines of 21 make 63, which fits
 * beside the cover's 88.
 */
const styles = StyleSheet.create({
  goods: { flexDirection: 'row' },
  cover: { width: 66, height: 88, borderRadius: 4 },
  name: { flex: 1, alignSelf: 'flex-start', marginHorizontal: 12, lineHeight: 21 },
  price: { alignItems: 'flex-end', rowGap: 4 },
});
