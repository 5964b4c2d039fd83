/*
 * Turns a report into an answer sheet: the totals on top, then a way to the courses if there are
 * any, then a numbered circle for each question, grouped by section. The totals come from the
 * report's own numbers, while the circles are coloured by the status of the single entries, so the
 * two are not derived from each other.
 */
import { StyleSheet, Text } from '@common/ui';
import { View } from 'react-native';
import { Card } from '../../bean/Card';
import type { PackageCourseBean, ReportBean } from '../../bean/ReportBean';
import { PracticeType } from '../../enum/practise';
import { Circle } from '../question/Circle';
import { answerColors, resultOf } from '../question/cardColors';
import { AnswerCounts } from './AnswerCounts';
import { CoursePackageContent } from './CoursePackageContent';

interface ReportCardProps {
  report: ReportBean;
  /** Courses that explain the questions. */
  courses: PackageCourseBean[];
}

/** How each question was answered. */
export function ReportCard({ report, courses }: ReportCardProps) {
  // Built anew on each render from the report's sheet alone. It brings the sections, and is handed
  // to resultOf, which reads its test_status only for tests. As the type passed below is RANDOM,
  // neither the homework nor the exam wording can appear, and a short answer comes out as 简答题作答.
  const card = new Card({ list: report.answer_sheet });
  // The colours for right, wrong and short answers are those that resultOf gives the circles, so
  // the totals double as a legend. Unanswered questions have no colour there, hence the grey
  // written out here.
  const counts = [
    { name: '正确', value: report.right_num, color: answerColors.right },
    { name: '错误', value: report.wrong_num, color: answerColors.wrong },
    { name: '未作答', value: report.draft_num, color: '#555555' },
    { name: '简答题', value: report.no_answer_num, color: answerColors.unjudged },
  ];
  return (
    <View style={styles.card}>
      <Text accessibilityRole="header" style={styles.title}>
        答题卡
      </Text>
      <View style={styles.counts}>
        <AnswerCounts counts={counts} />
      </View>
      {courses.length > 0 && <CoursePackageContent courses={courses} />}
      {card.sections.map(({ name, entries }, index) => (
        <View key={index}>
          {name !== '' && <Text style={styles.section}>{name}</Text>}
          <View style={styles.entries}>
            {entries.map((entry) => (
              <Circle key={entry.sort} number={entry.sort} result={resultOf(entry, PracticeType.RANDOM, card)} />
            ))}
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 15, borderRadius: 10, backgroundColor: 'white' },
  title: { fontSize: 16, fontWeight: 'bold', color: globalColors.titleColor },
  counts: { marginVertical: 18 },
  section: { marginTop: 12, fontSize: 14, color: globalColors.titleColor },
  entries: { flexDirection: 'row', flexWrap: 'wrap' },
});
