/*
 * Shows the teacher's comment, the counts of answers by result, and a block of labelled
 * statistics. Two fields steer it: `hw_status` tells whether marking is still going on, and
 * `is_set_score` whether the homework is counted in points or in rates. `statistics` turns both
 * into pairs of label and value, which `ReportContent` lays out in columns.
 */
import { StyleSheet, Text } from '@common/ui';
import { HWSTATUS } from '@feature/practise/enum/practise';
import { answerColors } from '@feature/practise/view/question/cardColors';
import { AnswerCounts } from '@feature/practise/view/report/AnswerCounts';
import { View } from 'react-native';
import type { HomeworkReportBean } from '../bean/homeworkRecords';

/**
 * Read while the module loads, like the colours in the styles, so `globalColors` has to exist
 * before this module is imported.
 */
const GREY = globalColors.supportColor;

/** Results while a teacher still marks are not final, so they are not shown. */
function statistics(data: HomeworkReportBean): [label: string, value: string | number][] {
  const isWaiting = data.hw_status === HWSTATUS.NOREVIEW;
  if (data.is_set_score !== 2) {
    // Without points all three rates wait together. The sign is added to `total_score` alone, so
    // 80 becomes 80%; the other two are shown as they arrive.
    const rate = (value: string) => (isWaiting ? '待批改' : value);
    return [
      ['正确率', rate(`${data.total_score}%`)],
      ['最高正确率', rate(data.max_score)],
      ['平均正确率', rate(data.ave_score)],
    ];
  }
  // With points, the total and the objective score stay visible during marking. The subjective
  // score and the comparison with others give way to placeholders.
  return [
    ['总分', data.score],
    ['客观题得分', data.objective_score],
    ['主观题得分', isWaiting ? '-' : data.subjective_score],
    ['最高分', isWaiting ? '统计中' : data.max_score],
    ['平均分', isWaiting ? '统计中' : data.ave_score],
  ];
}

export function ReportContent({ data }: { data: HomeworkReportBean }) {
  // The third place depends on the status: questions still to be marked, questions already marked,
  // or nothing.
  const counts = [
    { name: '答对', value: data.right_count, color: answerColors.right },
    { name: '错误', value: data.wrong_count, color: answerColors.wrong },
    ...(data.hw_status === HWSTATUS.NOREVIEW ? [{ name: '待批改', value: data.no_review, color: GREY }] : []),
    ...(data.hw_status === HWSTATUS.ISREVIEW
      ? [{ name: '已批改', value: data.review, color: answerColors.reviewed }]
      : []),
    { name: '未做', value: data.not_count, color: GREY },
  ];
  // With points there are five pairs, which wrap as three and two; without points three pairs wrap
  // as two and one. Three times 33.3% stays just under the full width, so the third still fits in
  // its row.
  const width = data.is_set_score === 2 ? '33.3%' : '50%';
  return (
    <>
      {data.comment !== '' && (
        <View style={styles.box}>
          <Text style={styles.comment}>{`老师评语：${data.comment}`}</Text>
        </View>
      )}
      <View style={styles.box}>
        <AnswerCounts counts={counts} />
        <View style={styles.pairs}>
          {statistics(data).map(([label, value]) => (
            <Text key={label} style={[styles.text, { width }]}>{`${label}：${value}`}</Text>
          ))}
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  box: { marginTop: 10, padding: 15, backgroundColor: 'white' },
  comment: { fontSize: 14, lineHeight: 22, color: globalColors.contentColor },
  text: { fontSize: 12, lineHeight: 22, color: globalColors.contentColor },
  pairs: { marginTop: 12, flexDirection: 'row', flexWrap: 'wrap' },
});
