/*
 * Draws a course of a package with the shared CourseItemView, handing it a content view of its
 * own: validity and number of lessons, the teacher with a portrait, and the struck price beside
 * the current one.
 */
import { mapRecord } from '@common/helper/load/mapRecord';
import { ImageExt, StyleSheet, Text } from '@common/ui';
import { PriceView } from '@common/view/price/PriceView';
import { View } from 'react-native';
import { PackageCourseItem } from '../../bean/packageBeans';
import { CourseHelper } from '../../store/CourseHelper';
import { CourseItemView } from '../CourseItemView';

/** A course that comes with a package. */
export function PackageIncludeCourseItem({ data }: { data: PackageCourseItem }) {
  // The rest of the component reads this mapped record and not the prop. The mapping runs again on
  // each render.
  const course = mapRecord(PackageCourseItem, data);
  // The record names its title course_title, so it is copied to title for the shared row. The
  // spread takes over own fields only; methods and getters of the class stay behind.
  return (
    <CourseItemView
      data={{ ...course, title: course.course_title }}
      contentView={
        <View style={styles.facts}>
          <Text style={styles.text}>{`${CourseHelper.courseValidText(course)} | ${course.section_num}课时`}</Text>
          <View style={globalStyles.rowItemCenter}>
            <ImageExt source={{ uri: course.avatar }} size={20} style={styles.avatar} />
            <Text numberOfLines={1} style={styles.text}>
              {course.teachers_name}
            </Text>
          </View>
          <View style={styles.prices}>
            <PriceView isMidLinePrice price={course.underlined_price} />
            <PriceView price={course.price} />
          </View>
        </View>
      }
    />
  );
}

/**
 * The avatar's radius is half its size of 20, which makes it round.
 */
const styles = StyleSheet.create({
  facts: { rowGap: 5 },
  text: { fontSize: 12, color: globalColors.supportColor },
  avatar: { marginRight: 5, borderRadius: 10 },
  prices: { flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'flex-end', columnGap: 6 },
});
