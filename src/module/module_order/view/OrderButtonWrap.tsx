/*
 * Draws the buttons that `actionsOf` allows for an order and ties each to what it does. Some open
 * another page or a dialog; confirming receipt and cancelling ask the user first and then send a
 * request. Those two share one `Once`, and `refreshOrders` runs after the answer so that the pages
 * showing orders catch up. The labels are the enum values themselves.
 */
import type { OrderTypeEnum } from '@common/enum/OrderEnums';
import { ShopTypeEnum } from '@common/enum/ShopEnums';
import { showFailure } from '@common/helper/failure/showFailure';
import { Once } from '@common/helper/send/Once';
import { Button, StyleSheet, Text } from '@common/ui';
import { CustomerServiceHelper } from '@common/view/service/CustomerServiceHelper';
import { AppointmentMarkItem } from '@feature/appointment_record/view/AppointmentMarkItem';
import { GroupShareView } from '@feature/group/view/GroupShareView';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { OrderApi } from '../api/OrderApi';
import type { OrderListBean } from '../bean/OrderListBean';
import { actionsOf, OrderAction } from '../store/orderActions';
import { refreshOrders } from '../store/refreshOrders';

interface OrderButtonWrapProps {
  data: OrderListBean;
  /** What the order is for. */
  orderType?: OrderTypeEnum;
  /** On the order's own page, where the last button stands out. */
  lastButtonLight?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The school is asked for these at once, without another page. */
const SENDING = [OrderAction.CONFIRM_SHIP, OrderAction.CANCEL];

/** What the user can do with an order. */
export const OrderButtonWrap = observer(({ data, orderType, lastButtonLight = false, style }: OrderButtonWrapProps) => {
  // Made in the initializer of `useState`, so one `Once` lasts as long as the component; a new one
  // per render would forget a request that is still running.
  const [sending] = useState(() => new Once());
  const { id, order_number, group_id, shop_type, address_id, items } = data;

  // Builds a press handler: calling it while rendering sends nothing. A press opens the question,
  // and `send` runs when the user agrees. The refresh sits in `finally`, so a refused request
  // reloads the order too, and its failure still reaches `showFailure`.
  const confirm = (message: string, send: (orderId: number) => Promise<unknown>) => () => {
    // Whatever the school answers, the order then shows how it stands.
    const onConfirm = () => sending.run(() => send(id).finally(() => refreshOrders(true))).catch(showFailure);
    showConfirm({ message, onConfirm });
  };
  // Both refund buttons come here: the user is handed to customer service along with the order's
  // number, and no refund is requested from this bar.
  const askService = () => CustomerServiceHelper.choose({ 访问入口: '订单详情', 订单编号: id });
  const thank = () => {
    showToast('评论成功');
    refreshOrders();
  };
  const rate = () =>
    showModal(
      <AppointmentMarkItem orderMark data={{ id: data.shop_ids, order_id: id, order_number }} onCallBack={thank} />,
    );

  // `RATED` is excluded because it can't be pressed. For the other actions the `Record` type
  // demands a handler, so a new action without one doesn't compile.
  const press: Record<Exclude<OrderAction, OrderAction.RATED>, () => void> = {
    [OrderAction.REFUND_RECORD]: () => globalRouter.push('orderRefundRecord', { order_number }),
    [OrderAction.SERVICE]: () => CustomerServiceHelper.open(),
    [OrderAction.GROUP]: () => globalRouter.push('groupDetail', { group_id }),
    [OrderAction.INVITE]: () => showModal(<GroupShareView group_id={group_id} />),
    [OrderAction.CONFIRM_SHIP]: confirm('请收到货物后再点击确认收货，确认收货么？', OrderApi.confirmShip),
    [OrderAction.REFUND_AGAIN]: askService,
    [OrderAction.REFUND]: askService,
    [OrderAction.RATE]: rate,
    [OrderAction.CANCEL]: confirm('确定要取消订单么？', OrderApi.cancelOrder),
    // The first item decides `isEntityPay`; an order without items gets 0.
    [OrderAction.PAY]: () =>
      globalRouter.push('pay', {
        order_id: id,
        type: shop_type,
        isEntityPay: items[0]?.shop_type === ShopTypeEnum.GOODS ? 1 : 0,
      }),
    [OrderAction.CHANGE_ADDRESS]: () => globalRouter.push('addressEdit', { id: address_id, orderId: id }),
  };

  // `lastButtonLight` doubles as the sign of the order's own page, so setting it also removes
  // 修改地址.
  const actions = actionsOf(data, orderType, !lastButtonLight);
  // Without this, an empty bar would still take up its padding and border.
  if (actions.length === 0) return null;
  return (
    <View style={[styles.bar, style]}>
      {actions.map((action, index) => {
        // Returning here also narrows the type, so that `press[action]` below is known to exist.
        if (action === OrderAction.RATED) {
          return (
            <Text key={action} style={styles.rated}>
              {action}
            </Text>
          );
        }
        // Counted over all actions, so if `RATED` comes last, no button stands out.
        const isLight = lastButtonLight && index === actions.length - 1;
        // The highlight wins over orange: for an unpaid order, 立即支付 is orange in the list but
        // filled on the order's own page.
        const isOrange = !isLight && (action === OrderAction.PAY || action === OrderAction.CHANGE_ADDRESS);
        return (
          <Button
            key={action}
            type={isLight ? 'primary' : ''}
            isBusy={sending.isRunning && SENDING.includes(action)}
            style={[styles.button, isLight && styles.light, isOrange && styles.orange]}
            fontStyle={[styles.text, isLight && styles.lightText, isOrange && styles.orangeText]}
            onPress={press[action]}
          >
            {action}
          </Button>
        );
      })}
    </View>
  );
});

/**
 * Has to stand before `styles`, which reads it as soon as the module loads.
 */
const ORANGE = '#ea7a2f';

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'flex-end', gap: 10 },
  button: { height: 30, paddingHorizontal: 10, borderRadius: 15, borderColor: '#CCCCCC' },
  text: { fontSize: 14, color: '#595959' },
  light: { borderColor: globalColors.mainColor },
  lightText: { color: 'white' },
  orange: { borderColor: ORANGE },
  orangeText: { color: ORANGE },
  rated: { fontSize: 12, color: globalColors.supportColor },
});
