/*
 * Draws one row with the time of a withdrawal and its amount as money that left.
 */
import { DistributeWithdrawItemBean } from '@common/distribute/distributeBeans';
import { mapRecord } from '@common/helper/load/mapRecord';
import { StyleSheet, Text } from '@common/ui';
import { View } from 'react-native';

/** One withdrawal. */
export function WithdrawItem({ data }: { data: Partial<DistributeWithdrawItemBean> }) {
  // The amount counts hundredths and keeps two decimals: 12345 shows as -123.45 and 5 as -0.05.
  // The minus sign is fixed text, so a negative amount would get two.
  const { created_at, amount } = mapRecord(DistributeWithdrawItemBean, data);
  return (
    <View style={styles.row}>
      <Text style={globalStyles.contentStyle}>{formatTimeByType(created_at)}</Text>
      <Text style={styles.amount}>-{(amount / 100).toFixed(2)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 50,
    paddingHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderTopWidth: 0.5,
    borderColor: globalColors.splitLine,
    backgroundColor: 'white',
  },
  amount: {
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 4,
    fontSize: 13,
    color: globalColors.mainColor,
    backgroundColor: 'rgba(223,27,27,0.08)',
  },
});
