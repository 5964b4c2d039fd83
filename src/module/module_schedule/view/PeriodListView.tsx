/*
 * Draws one card for a package of hours from an unmapped record, which `mapRecord` turns into a
 * `PeriodList` on every render.
 */
import { mapRecord } from '@common/helper/load/mapRecord';
import { StyleSheet, Text } from '@common/ui';
import { View } from 'react-native';
import { PeriodList } from '../bean/PeriodList';

/** A package of lesson hours, and how many are left. */
export function PeriodListView({ data }: { data: object }) {
  const { subject_name, classify_name, grade_name, ...hours } = mapRecord(PeriodList, data);
  const { periods_num, consume_periods_num } = hours;
  // The last count is worked out here: 40 hours in all with 12 used leave 28. Each text also
  // serves as its React key, and the differing labels keep the keys apart even when numbers are
  // equal.
  const counts = [
    `总课时：${periods_num}`,
    `已用：${consume_periods_num}`,
    `已退款：${hours.refund_periods_num}`,
    `退款中：${hours.refund_doing_periods}`,
    `可用：${periods_num - consume_periods_num}`,
  ];
  // The line under the title is left out only if both names are empty; with just one of them it
  // still shows.
  return (
    <View style={styles.card}>
      <Text style={styles.title}>{subject_name}</Text>
      {(classify_name || grade_name) !== '' && <Text style={styles.about}>{`${classify_name} ${grade_name}`}</Text>}
      <View style={styles.counts}>
        {counts.map((count) => (
          <Text key={count} style={styles.count}>
            {count}
          </Text>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 10, marginHorizontal: 15, padding: 15, borderRadius: 8, backgroundColor: 'white' },
  title: { fontSize: 15, fontWeight: 'bold', color: globalColors.titleColor },
  about: { marginTop: 8, fontSize: 12, color: globalColors.supportColor },
  counts: { marginTop: 6, flexDirection: 'row', flexWrap: 'wrap' },
  count: { width: '33%', marginTop: 6, fontSize: 13, color: globalColors.contentColor },
});
