/*
 * Draws a class package as a CourseRow with its buyer count and price, and opens its detail page
 * on a press. The former price appears only when it differs from the sale price.
 */
import { mapRecord } from '@common/helper/load/mapRecord';
import { getPersonNumber } from '@common/helper/value/format';
import { StyleSheet, Text } from '@common/ui';
import { PriceView } from '@common/view/price/PriceView';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ClassPackageBean } from '../bean/ClassPackageBean';
import { CourseItemStyles, CourseRow } from './CourseRow';

interface ClassPackageViewProps {
  data: Partial<ClassPackageBean>;
  style?: StyleProp<ViewStyle>;
}

export function ClassPackageView({ data, style }: ClassPackageViewProps) {
  // The given data may be partial and plain; the mapped bean supplies buyNumber() for the count.
  const hours = mapRecord(ClassPackageBean, data);
  return (
    <CourseRow
      hasLine
      style={style}
      cover={hours.cover_img}
      title={hours.name}
      onPress={() => globalRouter.push('classPackageDetail', { id: hours.id })}
    >
      {hours.original_price !== hours.sale_price && (
        <PriceView price={hours.original_price} isMidLinePrice containerStyle={styles.former} />
      )}
      <View style={globalStyles.rowItemBetweenCenter}>
        <Text style={CourseItemStyles.count}>{'buy_fmt'.itn({ number: getPersonNumber(hours.buyNumber()) })}</Text>
        <PriceView price={hours.sale_price} />
      </View>
    </CourseRow>
  );
}

/**
 * The price area is a column, so flex-end moves the former price to the right edge.
 */
const styles = StyleSheet.create({ former: { alignSelf: 'flex-end' } });
