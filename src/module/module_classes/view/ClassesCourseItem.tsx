/*
 * Draws one course of a class as a row that opens the course's own page. The record is mapped to a
 * CourseBean first, then periodOf words its dates and the first teacher is picked out. The row
 * keeps no state, so a new record is all it takes to change it.
 */
import { mapRecord } from '@common/helper/load/mapRecord';
import { schoolTime } from '@common/helper/value/date';
import { ImageExt, StyleSheet, Text, Touchable } from '@common/ui';
import { PriceView } from '@common/view/price/PriceView';
import { View } from 'react-native';
import { CourseBean } from '../bean/CourseBean';

/**
 * Gives an empty text when either end is missing or 0. The year is written only where the two
 * differ: 1 March to 5 April of one year gives 03月01日-04月05日, while a course over New Year gives
 * 2023年12月20日-2024年01月10日.
 */
function periodOf({ start_play_date: start, end_play_date: end }: CourseBean): string {
  if (!start || !end) return '';
  // Compared through schoolTime, which also formats the days, so the choice fits the dates on
  // display even close to New Year.
  const isOneYear = schoolTime(start, 'yyyy') === schoolTime(end, 'yyyy');
  return [start, end].map((moment) => schoolTime(moment, isOneYear ? 'MM月dd日' : 'yyyy年MM月dd日')).join('-');
}

/** A course that comes with a class. */
export function ClassesCourseItem({ data }: { data: Partial<CourseBean> }) {
  const course = mapRecord(CourseBean, data);
  // An empty list leaves this undefined. The box around the teacher is drawn even then, so that
  // the price stays the second child of its row.
  const [teacher] = course.teachers;
  return (
    <Touchable style={styles.row} onPress={() => globalRouter.push('courseDetail', { id: course.id })}>
      <ImageExt
        source={{ uri: course.cover_img }}
        errorSource={globalImages.module_common_empty}
        style={styles.cover}
      />
      <View style={styles.facts}>
        <Text numberOfLines={1} style={styles.title}>
          {course.title}
        </Text>
        <Text style={styles.text}>{periodOf(course)}</Text>
        <View style={globalStyles.rowItemBetweenCenter}>
          <Text style={styles.text}>{`共${course.section_num}课时`}</Text>
          <PriceView price={course.underlined_price} isMidLinePrice />
        </View>
        <View style={globalStyles.rowItemBetweenCenter}>
          <View style={styles.teacher}>
            {teacher && (
              <>
                <ImageExt source={{ uri: teacher.teacher_avatar }} size={20} style={styles.avatar} />
                <Text numberOfLines={1} style={styles.name}>
                  {teacher.teacher_name}
                </Text>
              </>
            )}
          </View>
          <PriceView price={course.price} fontSize={16} />
        </View>
      </View>
    </Touchable>
  );
}

/**
 * The facts are taller than the cover, 115 against 83, and so set the height of the row. The
 * dividing line belongs to them and doesn't run below the cover.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 17 },
  cover: { width: 125, height: 83, borderRadius: 4 },
  facts: {
    flex: 1,
    height: 115,
    paddingVertical: 12,
    justifyContent: 'space-between',
    borderBottomWidth: 0.5,
    borderColor: globalColors.splitLine,
  },
  title: { fontSize: 14, fontWeight: 'bold', color: globalColors.titleColor },
  text: { fontSize: 12, color: globalColors.supportColor },
  teacher: { maxWidth: '55%', flexDirection: 'row', alignItems: 'center' },
  avatar: { marginRight: 5, borderRadius: 10 },
  name: { flexShrink: 1, fontSize: 12, color: globalColors.supportColor },
});
