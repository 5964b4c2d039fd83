/*
 * Draws one promotion order as a card. The row is turned into a PromotionOrderBean, whose
 * getOrderType() gives the state, and the state is looked up in `reasons`. That one lookup decides
 * the rest: a reason means the stamp 无效 and a line at the foot, and no reason means 已完成, unless
 * the order is merely paid.
 */
import { ShopTypeEnum } from '@common/enum/ShopEnums';
import { mapRecord } from '@common/helper/load/mapRecord';
import { ImageExt, Picture, StyleSheet, Text } from '@common/ui';
import { PriceView } from '@common/view/price/PriceView';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { PromotionOrderBean, PromotionOrderState as State } from '../bean/PromotionOrderBean';

/** Why an order counts for nothing. */
const reasons: { [Reason in State]?: string } = {
  [State.UNPAID]: '待支付订单',
  [State.REFUND]: '用户发起退款',
  [State.CANCELLED]: '超时未支付，订单取消',
  [State.GROUPING]: '拼团中订单',
  [State.OWN]: '自己购买的订单',
};

interface OrderItemProps {
  /**
   * Fields may be missing from a row, so it is not read directly.
   */
  data: Partial<PromotionOrderBean>;
  /**
   * The order list passes `false` for the cards after the first, which a StyleProp allows.
   */
  style?: StyleProp<ViewStyle>;
}

/** An order that came through the user's link, and whether it counts for him. */
export function OrderItem({ data, style }: OrderItemProps) {
  // Rows are plain data; the methods used below need an instance of the bean.
  const order = mapRecord(PromotionOrderBean, data);
  const state = order.getOrderType();
  // Undefined for a state without an entry. Such a state, PAID aside, is stamped 已完成, so a new
  // state that makes an order invalid needs its entry in `reasons`.
  const reason = reasons[state];
  return (
    <View style={[styles.card, style]}>
      <View style={styles.head}>
        <Text style={styles.text}>下单时间：{formatTime(order.created_at)}</Text>
        {state === State.PAID ? (
          <Text style={styles.paid}>已付款</Text>
        ) : (
          <Picture
            accessibilityLabel={reason ? '无效' : '已完成'}
            source={reason ? globalImages.module_promotion_invalid : globalImages.module_promotion_completed}
            style={styles.stamp}
          />
        )}
      </View>
      <View style={styles.body}>
        <ImageExt
          source={{ uri: order.getImg() }}
          errorSource={globalImages.module_common_empty}
          resizeMode="contain"
          style={[styles.cover, order.shop_type !== ShopTypeEnum.BIG_CLASS && styles.portrait]}
        />
        <View style={styles.product}>
          <Text numberOfLines={2} style={styles.title}>
            {order.getTitle()}
          </Text>
          <View style={globalStyles.rowItemCenter}>
            <Text style={styles.text}>实付金额：</Text>
            <PriceView price={order.order_price} isNeedShowFree={false} color={globalColors.titleColor} fontSize={15} />
          </View>
        </View>
      </View>
      {reason !== undefined && <Text style={[styles.text, styles.foot]}>失效原因：{reason}</Text>}
    </View>
  );
}

/**
 * The stamp is absolute so that its 60 don't stretch the head, which is 24 high. It reaches down
 * to 54, while the body begins at 34, and the title therefore keeps 50 free on its right.
 * `portrait` changes only the height of the cover, from 56 to 120.
 */
const styles = StyleSheet.create({
  card: { marginBottom: 10, marginHorizontal: 15, padding: 12, borderRadius: 10, backgroundColor: 'white' },
  head: { height: 24, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  text: { fontSize: 13, color: globalColors.supportColor },
  paid: { fontSize: 13, color: globalColors.mainColor },
  stamp: { position: 'absolute', top: -6, right: -4, width: 60, height: 60 },
  body: { marginTop: 10, flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  cover: { width: 85, height: 56 },
  portrait: { height: 120 },
  product: { flex: 1, rowGap: 8 },
  title: { marginRight: 50, fontSize: 15, lineHeight: 21, fontWeight: 'bold', color: globalColors.titleColor },
  foot: { marginTop: 12, paddingTop: 10, borderTopWidth: 0.5, borderColor: globalColors.splitLine },
});
