/*
 * Draws one row of a history, for points or for gold coins. Both share the time and the sign, but
 * points show a remark and a whole amount, while coins show the kind of action, the shop's name
 * and the balance that was left.
 */
import { CurrencyActionType } from '@common/enum/PayEnums';
import { mapRecord } from '@common/helper/load/mapRecord';
import { StyleSheet, Text } from '@common/ui';
import { View } from 'react-native';
import { RecordListBean } from '../bean/RecordListBean';
import { ChangeTypeEnum } from '../enum/IntegralEnums';

/**
 * The type must fit the records, as it alone decides which of their fields are read.
 */
interface IntegralDetailedViewProps {
  data: Partial<RecordListBean>;
  /** Points, or gold coins. */
  type: 'integral' | 'gold';
}

/** A change of the user's points or gold coins. */
export function IntegralDetailedView({ data, type }: IntegralDetailedViewProps) {
  const change = mapRecord(RecordListBean, data);
  // Everything but INCOME counts as spent: a change of type 3 gets a minus and the plain colour.
  const isIncome = change.change_type === ChangeTypeEnum.INCOME;
  const sign = isIncome ? '+' : '-';
  const isGold = type === 'gold';
  // An action without a name leaves the brackets empty instead of showing "undefined".
  return (
    <View style={styles.row}>
      <View style={globalStyles.flex}>
        <Text style={styles.reason}>
          {isGold ? `【${CurrencyActionType[change.type] ?? ''}】${change.shop_name}` : change.remark}
        </Text>
        <Text style={styles.note}>{formatTimeByType(change.created_at)}</Text>
      </View>
      {isGold ? (
        <View style={styles.sums}>
          <Text style={[styles.amount, isIncome && styles.income]}>{`${sign} ${coins(change.change_price)}`}</Text>
          <Text style={styles.note}>{`余额 ${coins(change.remaining_sum)}`}</Text>
        </View>
      ) : (
        <Text style={[styles.amount, isIncome && styles.income]}>{`${sign}${change.change_price}积分`}</Text>
      )}
    </View>
  );
}

/**
 * Amounts in coins arrive in hundredths: 1234 becomes 12.34, 5000 becomes 50.00, and 0 still shows
 * both decimals.
 */
const coins = (hundredths: number) => (hundredths / 100).toFixed(2);

/**
 * `income` comes after `amount` in the style lists, so its colour wins.
 */
const styles = StyleSheet.create({
  row: {
    padding: 15,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    borderBottomWidth: 0.5,
    borderColor: globalColors.splitLine,
    backgroundColor: 'white',
  },
  reason: { fontSize: 14, lineHeight: 20, color: globalColors.titleColor },
  note: { marginTop: 6, fontSize: 12, color: globalColors.supportColor },
  sums: { alignItems: 'flex-end' },
  amount: { fontSize: 16, fontWeight: '500', color: globalColors.titleColor },
  income: { color: globalColors.mainColor },
});
