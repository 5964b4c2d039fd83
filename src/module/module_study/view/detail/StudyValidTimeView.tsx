/*
 * Shows the last day of study in a centred line, or nothing for a course without valid_end_time.
 * An expired course gets the date with the word for expired after it, and others leave the wording
 * to ValidTime.
 */
import { StyleSheet, Text } from '@common/ui';
import { View } from 'react-native';
import type { StudyCourseInfoBean } from '../../bean/StudyCourseInfoBean';
import { ValidTime } from '../ValidTime';

/** Until when the lessons above can be studied. */
export const StudyValidTimeView = ({ courseInfo }: { courseInfo: StudyCourseInfoBean }) =>
  courseInfo.valid_end_time ? (
    <View style={styles.line}>
      {courseInfo.isExpired() ? (
        <Text style={styles.text}>{`${courseInfo.valid_end_time} ${'expire'.itn()}`}</Text>
      ) : (
        <ValidTime date={courseInfo.valid_end_time} style={styles.text} />
      )}
    </View>
  ) : null;

const styles = StyleSheet.create({
  line: { height: 30, justifyContent: 'center', alignItems: 'center' },
  text: { fontSize: 12, color: globalColors.supportColor },
});
