/*
 * Draws the top of a report: the homework's name, the time spent, the time of handing in and the
 * completion rate, each of the last three in a `Row` with an icon. The upper right corner holds a
 * picture while marking goes on, or the score once a homework with points is marked. In other
 * cases the corner stays empty.
 */
import { formatTime } from '@common/helper/value/date';
import { timeMeter } from '@common/helper/value/format';
import { Picture, StyleSheet, Text } from '@common/ui';
import { HWSTATUS } from '@feature/practise/enum/practise';
import { View } from 'react-native';
import type { HomeworkReportBean } from '../bean/homeworkRecords';

/**
 * `image` is a number because React Native refers to bundled pictures by asset number.
 */
const Row = ({ image, text }: { image: number; text: string }) => (
  <View style={styles.row}>
    <Picture source={image} style={styles.icon} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

export function ReportHeader({ data }: { data: HomeworkReportBean }) {
  // Switches the note about open questions and the picture in the corner together.
  const isWaiting = data.hw_status === HWSTATUS.NOREVIEW;
  // An hour and more would lose its hours.
  const spent = timeMeter(data.answer_time, data.answer_time < 3600 ? 2 : 1);
  // An `updated_at` of 0 gives a dash, where formatting it would show a date at the start of the
  // epoch.
  const handedInAt = data.updated_at ? formatTime(data.updated_at, 'yyyy/MM/dd hh:mm:ss') : '-';
  // This excludes `isWaiting`, as the two need different values of `hw_status`. That matters
  // because picture and score share the `stamp` position and would otherwise lie on top of each
  // other.
  const hasScore = data.hw_status === HWSTATUS.ISREVIEW && data.is_set_score === 2;
  return (
    <View style={styles.box}>
      <View style={styles.title}>
        <Picture source={globalImages.module_homework_result_point} style={styles.icon} />
        <Text accessibilityRole="header" style={styles.name}>
          {data.hw_name}
        </Text>
      </View>
      {isWaiting && <Text style={styles.note}>作业含有简答题，该部分需等待老师批阅</Text>}
      <Row image={globalImages.module_homework_result_time} text={`作答时长：${spent}`} />
      <Row image={globalImages.module_homework_result_time_other} text={`交卷时间：${handedInAt}`} />
      <Row image={globalImages.module_homework_result_time_rancle} text={`完成率：${data.completion_rate}%`} />
      {isWaiting && <Picture source={globalImages.module_homework_icon_ques_user_no_read} style={styles.stamp} />}
      {hasScore && (
        <Text style={[styles.stamp, styles.unit]}>
          <Text style={styles.score}>{data.total_score}</Text>分
        </Text>
      )}
    </View>
  );
}

/**
 * The corner is placed absolutely and takes no room in the layout, so the texts have to keep clear
 * of it. It reaches 15 + 60 = 75 in from the right edge at its minimum width; with the padding of
 * 15, the title ends 115 before that edge and the note 85. A wider stamp needs wider margins.
 */
const styles = StyleSheet.create({
  box: { padding: 15, backgroundColor: 'white' },
  title: { marginRight: 100, flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1, fontSize: 17, fontWeight: 'bold', color: globalColors.titleColor },
  note: { marginTop: 8, marginLeft: 24, marginRight: 70, fontSize: 12, color: globalColors.supportColor },
  row: { marginTop: 10, flexDirection: 'row', alignItems: 'center' },
  icon: { width: 16, height: 16, marginRight: 8 },
  text: { fontSize: 13, color: globalColors.contentColor },
  stamp: { position: 'absolute', top: 12, right: 15, minWidth: 60, height: 60 },
  unit: { fontSize: 13, textAlign: 'right', color: '#FF5A1F' },
  score: { fontSize: 34, fontWeight: 'bold' },
});
