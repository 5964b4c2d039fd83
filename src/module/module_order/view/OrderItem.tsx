/*
 * Shows one order as a card: number, state, title, time, amount and the buttons below. The raw
 * `data` is first turned into an `OrderListBean`, and everything on the card is derived from that.
 * Pressing the upper part opens the order's page; the buttons lie outside that touchable area, so
 * they have their own presses.
 */
import { ShopTypeEnum } from '@common/enum/ShopEnums';
import { StyleSheet, Text, Touchable } from '@common/ui';
import { PriceView } from '@common/view/price/PriceView';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { OrderListBean, readOrder } from '../bean/OrderListBean';
import { kindOfListedOrder } from '../store/orderKinds';
import { combinedTitle, getListDescData } from '../store/orderStates';
import { OrderButtonWrap } from './OrderButtonWrap';
import { OrderTitle } from './OrderTitle';

/** An order in a list. */
export function OrderItem({ data, style }: { data: object; style?: StyleProp<ViewStyle> }) {
  // The card needs a real bean, not the plain object: `getRealPrice` is called on it further down.
  const order = readOrder(OrderListBean, data);
  // Worked out once and used twice: for the route to the order's page and for the buttons, where
  // it decides whether a refund is offered. An order without items gets `Kind.NONE`, and so no
  // refund.
  const order_type = kindOfListedOrder(order);
  // `combinedTitle` returns undefined for a single item, and the order's own title steps in.
  return (
    <View style={[styles.card, style]}>
      <Touchable
        style={styles.content}
        onPress={() => globalRouter.push('orderDetail', { order_id: order.id, order_type })}
      >
        <View style={globalStyles.rowItemBetweenCenter}>
          <Text style={styles.line}>订单编号：{order.order_number}</Text>
          <Text style={styles.state}>{getListDescData(order).text.list}</Text>
        </View>
        <OrderTitle
          title={combinedTitle(order.items, order.shop_type) ?? order.title}
          spellId={order.spell_id}
          userNum={order.user_num}
          orderType={order.order_type}
          shopType={order.shop_type}
        />
        <Text style={styles.line}>下单时间：{formatTime(order.created_at)}</Text>
        <View style={globalStyles.rowItemCenter}>
          <Text style={styles.line}>实付金额：</Text>
          <PriceView
            price={order.getRealPrice()}
            isNeedShowFree={false}
            isEntityPrice={order.shop_type === ShopTypeEnum.GOODS}
            fontSize={15}
            color={globalColors.titleColor}
          />
        </View>
      </Touchable>
      <OrderButtonWrap data={order} orderType={order_type} style={styles.buttons} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { backgroundColor: 'white' },
  content: { padding: 15, rowGap: 10 },
  line: { fontSize: 13, color: globalColors.contentColor },
  state: { fontSize: 13, color: '#EA7A2F' },
  buttons: { marginHorizontal: 15, paddingVertical: 12, borderTopWidth: 1, borderColor: globalColors.splitLine },
});
