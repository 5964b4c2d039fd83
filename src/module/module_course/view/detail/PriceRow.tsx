/*
 * Draws the price line: the price, the former one struck through, a discount tag if
 * `is_show_discount` is 1 and, for a price of 0, how many were taken, which `marginLeft: 'auto'`
 * pushes to the right edge.
 */
import { StyleSheet, Text } from '@common/ui';
import { PriceView } from '@common/view/price/PriceView';
import { View } from 'react-native';
import type { CourseDetailInfo } from '../../bean/CourseDetailInfo';

export const PriceRow = ({ course }: { course: CourseDetailInfo }) => (
  <View style={globalStyles.rowItemCenter}>
    <PriceView price={course.price} fontSize={21} freeStyle={styles.free} />
    <PriceView price={course.underlined_price} isMidLinePrice containerStyle={styles.former} />
    {course.is_show_discount === 1 && (
      <View style={styles.discount}>
        <View style={styles.triangle} />
        <Text style={styles.tag}>{'discount_fmt'.itn({ number: course.discount })}</Text>
      </View>
    )}
    {course.price === 0 && <Text style={styles.taken}>已领{course.sales_num}份</Text>}
  </View>
);

/**
 * Tag and triangle share this colour, so that they look like one shape.
 */
const TAG = '#FCECCE';

/**
 * The triangle is made of borders alone: two transparent ones and a coloured right one leave a tip
 * that points left, 4 wide and 4.5 + 4.5 = 9 high.
 */
const styles = StyleSheet.create({
  free: { fontSize: 16, fontWeight: 'bold' },
  former: { marginLeft: 8 },
  discount: { marginLeft: 10, flexDirection: 'row', alignItems: 'center' },
  triangle: {
    borderTopWidth: 4.5,
    borderBottomWidth: 4.5,
    borderRightWidth: 4,
    borderTopColor: 'transparent',
    borderBottomColor: 'transparent',
    borderRightColor: TAG,
  },
  tag: { paddingHorizontal: 5, fontSize: 12, lineHeight: 18, color: '#764902', backgroundColor: TAG },
  taken: { marginLeft: 'auto', fontSize: 12, color: globalColors.supportColor },
});
