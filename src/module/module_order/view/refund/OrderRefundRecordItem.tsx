/*
 * Draws one refund record as a card, with its number and status, the items given back and rows
 * about the request. The status then picks the closing rows: a refusal shows its reason, a
 * cancelled request its time, and a refund that is running, failed or done shows its outcome. Rows
 * with money go through Amount, the others straight to FormItem.
 */
import { RefundOrderStatus, RefundOrderStatusEnum as Status } from '@common/enum/PayEnums';
import { mapRecord } from '@common/helper/load/mapRecord';
import { formatTimeByType } from '@common/helper/value/date';
import { StyleSheet, Text } from '@common/ui';
import { PriceView } from '@common/view/price/PriceView';
import { View } from 'react-native';
import { RefundRecord } from '../../bean/refundBeans';
import { FormItem } from '../detail/FormItem';
import { OrderStyle } from '../detail/OrderStyle';

/**
 * Colours of the status text, looked up by the status number. A new status needs an entry here to
 * get a colour.
 */
const tints: Record<number, string> = {
  [Status.APPLYING]: globalColors.mainColor,
  [Status.REFUNDING]: globalColors.mainColor,
  [Status.SUCCESS]: '#13CC59',
  [Status.CANCEL]: globalColors.supportColor,
  [Status.FAIL]: '#FF2D28',
  [Status.REFUSE]: '#FF2D28',
};

export function OrderRefundRecordItem({ data }: { data: Partial<RefundRecord> }) {
  // The data may lack fields, so it is mapped to a RefundRecord first, and everything below reads
  // from the result. Its items must be an array, as they are mapped without a check.
  const refund = mapRecord(RefundRecord, data);
  const { status, created_at, updated_at, refund_price, reason, remark } = refund;
  // Only a successful refund shows updated_at and refund_price as the actual time and amount; FAIL
  // and REFUNDING show a dash for both. For CANCEL, updated_at is shown as the time of cancelling
  // instead.
  const isPaidBack = status === Status.SUCCESS;
  return (
    <View style={[OrderStyle.card, styles.card]}>
      <View style={globalStyles.rowItemBetweenCenter}>
        <Text style={OrderStyle.note}>{`退款单编号：${refund.refund_num}`}</Text>
        <Text style={[OrderStyle.text, { color: tints[status] }]}>{RefundOrderStatus[status]}</Text>
      </View>
      {refund.items.map(({ shop_name, refund_num }, index) => (
        <View key={index} style={styles.item}>
          <Text style={[OrderStyle.title, globalStyles.flex]}>{shop_name}</Text>
          <Text style={OrderStyle.text}>{`x${refund_num}`}</Text>
        </View>
      ))}
      <FormItem label="退款申请时间：" value={formatTimeByType(created_at)} />
      <Amount label="退款申请金额：" fen={refund_price} />
      <FormItem label="退款申请原因：" value={reason || '-'} />
      {status === Status.REFUSE && <FormItem label="驳回原因：" value={remark || '-'} />}
      {[Status.SUCCESS, Status.FAIL, Status.REFUNDING].includes(status) && (
        <>
          <FormItem label="实际退款时间：" value={isPaidBack ? formatTimeByType(updated_at) : '-'} />
          {isPaidBack ? (
            <Amount label="实际退款金额：" fen={refund_price} />
          ) : (
            <FormItem label="实际退款金额：" value="-" />
          )}
          <FormItem label="备注：" value={remark || '-'} />
        </>
      )}
      {status === Status.CANCEL && <FormItem label="取消申请时间：" value={formatTimeByType(updated_at)} />}
    </View>
  );
}

/**
 * FormItem takes only text as its value, so the price goes in as a child. The empty value fills
 * the row and moves the price to the right, in line with the values of the other rows.
 */
const Amount = ({ label, fen }: { label: string; fen: number }) => (
  <FormItem label={label} value="">
    <PriceView price={fen} fontSize={13} color={globalColors.titleColor} isNeedShowFree={false} />
  </FormItem>
);

/**
 * The shared card style has padding but no margin, so the space around each record is set here.
 */
const styles = StyleSheet.create({
  card: { marginTop: 10, marginHorizontal: 10 },
  item: { flexDirection: 'row', columnGap: 12 },
});
