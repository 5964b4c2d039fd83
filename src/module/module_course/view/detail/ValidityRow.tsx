/*
 * Tells how long a course can be studied, in words that depend on `valid_type` and on whether the
 * user has bought it. Buyers of a limited course also see the days left, and users who cannot
 * study it yet get a button that explains the limit.
 */
import { CourseValidType } from '@common/enum/CourseStatus';
import { schoolTime } from '@common/helper/value/date';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { View } from 'react-native';
import type { CourseDetailInfo } from '../../bean/CourseDetailInfo';

const date = (seconds: number) => schoolTime(seconds, 'yyyy/MM/dd');

/**
 * The order of the tests matters: unlimited validity goes before a purchase, and a buyer's own end
 * date before the terms of sale. In those terms `valid_time` is a moment in seconds for `END_TIME`
 * and otherwise a number of days, so 30 gives 30天.
 */
function validityText(course: CourseDetailInfo): string {
  if (course.valid_type === CourseValidType.FOREVER) return '长期有效';
  if (course.isBuy()) return date(course.valid_end_time);
  return course.valid_type === CourseValidType.END_TIME ? `${date(course.valid_time)}截止` : `${course.valid_time}天`;
}

/** How long the user can study the course. */
export function ValidityRow({ course }: { course: CourseDetailInfo }) {
  const isLimited = course.valid_type !== CourseValidType.FOREVER;
  const explain = () =>
    showAlert(course.isValidByDays() ? '购买后，可持续学习的天数' : '购买后，在此日期前，学员可进行学习');
  return (
    <View style={styles.row}>
      <Text style={styles.text}>
        学习有效期: {validityText(course)}
        {course.isBuy() && isLimited && <DaysLeft days={Number(course.valid_end_days) || 0} />}
      </Text>
      {!course.isStudyEnable() && isLimited && (
        <Touchable accessibilityLabel="学习有效期说明" hitSlop={10} onPress={explain}>
          <Picture source={globalImages.module_course_ic_course_end_info} style={styles.icon} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * Up to two days are put in words: 0 gives 今天到期, 1 明天到期 and 2 后天到期, while 5 gives 还剩 5 天到期. A
 * number without a word is printed itself, through `??`.
 */
const DaysLeft = ({ days }: { days: number }) => (
  <Text>
    {days > 2 ? '  (还剩 ' : '  ('}
    <Text style={styles.days}>{days > 2 ? days : `${['今', '明', '后'][days] ?? days}天`}</Text>
    {days > 2 ? ' 天到期)' : '到期)'}
  </Text>
);

const styles = StyleSheet.create({
  row: { marginTop: 8, flexDirection: 'row', alignItems: 'center' },
  text: { fontSize: 13, color: globalColors.supportColor },
  days: { color: '#ff2d28' },
  icon: { width: 14, height: 14, marginLeft: 5 },
});
