/*
 * Draws the heading of a class's page from the detail record alone. The number of takers appears
 * only at a price of exactly 0, and salesText words it just as the list rows do. A valid_type of 1
 * means that the class doesn't expire; with any other value the day of valid_time is printed.
 */
import { schoolTime } from '@common/helper/value/date';
import { StyleSheet, Text } from '@common/ui';
import { PriceView } from '@common/view/price/PriceView';
import { View } from 'react-native';
import type { ClassesDetailInfoBean } from '../bean/ClassesDetailBean';
import { salesText } from './ClassesItem';

/** What a class is called, what it costs, and how long it lasts. */
export function ClassesHead({ info }: { info: ClassesDetailInfoBean }) {
  // Empty names drop out before the join, so a single name stands without a bar. Two empty ones
  // give an empty text, and the line is not drawn.
  const kinds = [info.course_classify_name, info.grade_name].filter(Boolean).join(' | ');
  return (
    <View style={styles.block}>
      <View style={styles.prices}>
        <PriceView price={info.price} fontSize={21} freeStyle={styles.free} />
        <PriceView price={info.underlined_price} isMidLinePrice />
        {info.price === 0 && <Text style={styles.taken}>{salesText(info.sales_num)}</Text>}
      </View>
      <Text accessibilityRole="header" style={styles.name}>
        {info.name}
      </Text>
      {kinds !== '' && <Text style={styles.text}>{kinds}</Text>}
      <Text style={styles.text}>
        {info.valid_type === 1 ? '长期有效' : `有效期至 ${schoolTime(info.valid_time, 'yyyy/MM/dd')}`}
      </Text>
    </View>
  );
}

/**
 * The automatic margin pushes the number of takers to the far end of the price row.
 */
const styles = StyleSheet.create({
  block: { paddingHorizontal: 16, paddingBottom: 16, backgroundColor: 'white' },
  prices: { height: 58, flexDirection: 'row', alignItems: 'center', columnGap: 5 },
  free: { fontSize: 21 },
  taken: { marginLeft: 'auto', fontSize: 12, color: globalColors.supportColor },
  name: { fontSize: 17, lineHeight: 24, fontWeight: '500', color: globalColors.titleColor },
  text: { marginTop: 8, fontSize: 13, color: globalColors.supportColor },
});
