import { formatTime } from '@common/helper/date';
import { mapRecord } from '@common/helper/mapRecord';
import { ImageExt, StyleSheet, Text } from '@common/ui';
import { PriceView } from '@common/view/price/PriceView';
import { CourseItemStyles, CourseRow } from '@feature/course/view/CourseRow';
import { View } from 'react-native';
import { CourseBean } from '../bean/CourseBean';

function periodOf({ start_play_date: start, end_play_date: end }: CourseBean): string {
  if (!start || !end) return '';
  const isOneYear = formatTime(start, 'yyyy') === formatTime(end, 'yyyy');
  return [start, end].map((moment) => formatTime(moment, isOneYear ? 'MM月dd日' : 'yyyy年MM月dd日')).join('-');
}

/** A course that comes with a class. */
export function ClassesCourseItem({ data }: { data: Partial<CourseBean> }) {
  const course = mapRecord(CourseBean, data);
  const [teacher] = course.teachers;
  const period = periodOf(course);
  return (
    <CourseRow
      hasLine
      cover={course.cover_img}
      title={course.title}
      coverStyle={styles.cover}
      onPress={() => globalRouter.push('courseDetail', { id: course.id })}
    >
      {period !== '' && <Text style={CourseItemStyles.count}>{period}</Text>}
      <View style={styles.line}>
        <Text style={CourseItemStyles.count}>{`共${course.section_num}课时`}</Text>
        <PriceView price={course.underlined_price} isMidLinePrice />
      </View>
      <View style={styles.line}>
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
    </CourseRow>
  );
}

const styles = StyleSheet.create({
  cover: { width: 125, height: 83 },
  line: { marginTop: 4, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  teacher: { maxWidth: '55%', flexDirection: 'row', alignItems: 'center' },
  avatar: { marginRight: 5, borderRadius: 10 },
  name: { flexShrink: 1, fontSize: 12, color: globalColors.supportColor },
});
