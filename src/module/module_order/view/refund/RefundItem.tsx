/*
 * Draws one item of the refund form as a checkbox with the facts about it. The store's kind picks
 * the content: periodPackage shows the hours that can be returned and, once ticked, a field for
 * how many; other kinds show a bill. Input goes to the store through check and setWillRefundNum,
 * and the observers redraw from the item. Whether the box is enabled is asked of canRefund.
 */
import { OrderTypeEnum } from '@common/enum/OrderEnums';
import { ShopStatus, ShopStatusEnum as Status } from '@common/enum/ShopEnums';
import { MeantInput, StyleSheet, Text } from '@common/ui';
import { CheckboxItem } from '@common/view/form/CheckboxItem';
import { AmountRow } from '@common/view/price/AmountRow';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import type { RefundItemBean } from '../../bean/refundBeans';
import { getItemRefundPrice, type RefundStore } from '../../store/RefundStore';
import { OrderStyle } from '../detail/OrderStyle';

/**
 * Statuses that read 已完成 for a course of a package. One refunded in part is among them, so it does
 * not read 已退款.
 */
const DONE = [Status.PAID, Status.REFUND_PART, Status.UNSHIP, Status.SHIPED];

/** How a course of a package stands. */
function getStatusName(status: number) {
  if (DONE.includes(status)) return '已完成';
  if (status === Status.REFUND_APPLING || status === Status.REFUNDING) return '退款申请中';
  // A status outside these groups gives an empty text, which leaves the place beside the name
  // blank.
  return status === Status.REFUNDED ? '已退款' : '';
}

interface RefundItemProps {
  item: RefundItemBean;
  store: RefundStore;
}

export const RefundItem = observer(({ item, store }: RefundItemProps) => {
  // Packages of hours show no status. For 'order' its name comes straight from ShopStatus, while
  // other kinds use getStatusName, which folds several into one: REFUND_APPLING and REFUNDING both
  // read 退款申请中.
  const isHours = store.kind === 'periodPackage';
  return (
    <View style={styles.item}>
      <CheckboxItem
        checked={item.isChecked}
        disabled={!store.canRefund(item)}
        onChange={(isChecked) => store.check(item, isChecked)}
      >
        <View style={styles.head}>
          <Text style={[OrderStyle.title, globalStyles.flex]}>{item.shop_name}</Text>
          {!isHours && (
            <Text style={[OrderStyle.note, item.shop_status === Status.PAID && styles.paid]}>
              {store.kind === 'order' ? ShopStatus[item.shop_status] : getStatusName(item.shop_status)}
            </Text>
          )}
        </View>
        {isHours ? <Line label="可退课时：" value={String(item.can_refund_num)} /> : <Bill item={item} store={store} />}
      </CheckboxItem>
      {isHours && item.isChecked && <Hours item={item} store={store} />}
    </View>
  );
});

/**
 * The amount paid is taken from paid_price, not worked out from the rows above it, so the rows add
 * up only if the item's own figures do.
 */
const Bill = ({ item, store: { order, kind, orderType } }: RefundItemProps) => {
  // Freight counts only when refunding by order: a paid_price of 5000 and a ship_price of 800 show
  // 5800 as paid, with a row for the 800. For other kinds it is 0, which also hides the row.
  const freight = kind === 'order' ? order.ship_price : 0;
  return (
    <>
      <AmountRow label="商品原价：" fen={item.price} />
      <AmountRow label="优惠券优惠：" fen={item.coupon_price} sign="-" />
      {orderType === OrderTypeEnum.COURSE_PACKAGE && (
        <AmountRow label="联报优惠：" fen={item.discount_price} sign="-" />
      )}
      {freight !== 0 && <AmountRow label="运费：" fen={freight} />}
      <AmountRow label="实际支付：" fen={item.paid_price + freight} />
    </>
  );
};

/** Stands beside the box, for a press on it must not untick. */
const Hours = observer(({ item, store }: RefundItemProps) => (
  <View style={styles.hours}>
    <View style={styles.line}>
      <Text style={styles.label}>
        <Text style={styles.star}>*</Text>退款课时：
      </Text>
      <MeantInput
        meaning="amount"
        keyboardType="decimal-pad"
        placeholder="请输入"
        aria-label="退款课时"
        value={item.will_refund_num}
        style={styles.input}
        onChangeText={(text) => store.setWillRefundNum(item, text)}
      />
      <Text style={styles.label}>课时</Text>
    </View>
    {item.will_refund_num !== '' && <Line label="退款金额：" value={(getItemRefundPrice(item) / 100).toFixed(2)} />}
  </View>
));

/**
 * Takes finished text, so the callers format it. The refund amount comes in fen and is divided by
 * 100 with two decimals, so 1250 reads 12.50; its line appears only once the field of hours holds
 * something.
 */
const Line = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.line}>
    <Text style={[styles.label, globalStyles.flex]}>{label}</Text>
    <Text style={OrderStyle.text}>{value}</Text>
  </View>
);

/**
 * The hours block is not a child of the checkbox, so its place is set by hand: drawn up by 12 and
 * set in by 52 from the left. The margin of 1 below each item leaves a thin gap that parts it from
 * the next.
 */
const styles = StyleSheet.create({
  item: { marginBottom: 1, backgroundColor: 'white' },
  head: { marginBottom: 4, flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  paid: { color: globalColors.contentColor },
  hours: { marginTop: -12, paddingLeft: 52, paddingRight: 15, paddingBottom: 12 },
  line: { minHeight: 30, flexDirection: 'row', alignItems: 'center' },
  label: { fontSize: 14, color: globalColors.contentColor },
  star: { color: '#FF2D28' },
  input: {
    width: 80,
    height: 32,
    marginLeft: 'auto',
    marginRight: 8,
    borderWidth: 0.5,
    borderRadius: 4,
    borderColor: '#CCCCCC',
    fontSize: 14,
    textAlign: 'center',
    color: globalColors.titleColor,
  },
});
