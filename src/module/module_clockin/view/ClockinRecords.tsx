/*
 * Lists the punches one line each, or an empty state when there are none. The lines come without a
 * wrapper, so layout and scrolling are up to the parent, and `num` is the key, so it must be
 * unique among the records.
 */
import { StyleSheet, Text } from '@common/ui';
import { EmptyStateView } from '@common/view/state/EmptyStateView';
import { View } from 'react-native';
import type { PunchRecord } from '../bean/clockinRecords';

/** When the user has punched in. */
export const ClockinRecords = ({ records }: { records: PunchRecord[] }) =>
  records.length === 0 ? (
    <EmptyStateView emptyImage={globalImages.module_clockin_empty} emptyText="暂无打卡记录" />
  ) : (
    records.map(({ num, created_at }) => (
      <View key={num} style={styles.line}>
        <Text style={globalStyles.normalText}>{`第${num}次打卡`}</Text>
        <Text style={globalStyles.supportText}>{formatTimeByType(created_at)}</Text>
      </View>
    ))
  );

const styles = StyleSheet.create({
  line: { height: 40, flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
});
