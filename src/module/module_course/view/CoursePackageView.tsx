/*
 * Draws a course package as a CourseRow with its number of courses, its price and a badge once
 * bought; a press opens the package's page.
 */
import { mapRecord } from '@common/helper/load/mapRecord';
import { Text } from '@common/ui';
import { PriceView } from '@common/view/price/PriceView';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { CoursePackageBean } from '../bean/CoursePackageBean';
import { CourseItemStyles, CourseRow } from './CourseRow';

interface CoursePackageViewProps {
  data: Partial<CoursePackageBean>;
  style?: StyleProp<ViewStyle>;
}

export function CoursePackageView({ data, style }: CoursePackageViewProps) {
  const bundle = mapRecord(CoursePackageBean, data);
  // Here sale_money is the crossed-out amount and price the plain one. The View around the former
  // stays when both are equal, so the row still has two children and the price keeps its place.
  return (
    <CourseRow
      style={style}
      cover={bundle.cover_img}
      title={bundle.package_name}
      isBought={bundle.isBuy()}
      onPress={() => globalRouter.push('packageCourseDetail', { id: bundle.id })}
    >
      <Text style={CourseItemStyles.count}>{'package_container_fmt'.itn({ number: bundle.course_total })}</Text>
      <View style={globalStyles.rowItemBetweenCenter}>
        <View>{bundle.sale_money !== bundle.price && <PriceView price={bundle.sale_money} isMidLinePrice />}</View>
        <PriceView price={bundle.price} />
      </View>
    </CourseRow>
  );
}
