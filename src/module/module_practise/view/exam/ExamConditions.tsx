/*
 * Shows a bottom sheet with the name of an exam and the courses that must be studied for it. The
 * condition's records become rows, each with the course title and what Demand asks of that course.
 * A tap on a row leads to the course or tells the student that it is closed to them.
 */
import { isFace, isImgTxt } from '@common/enum/CourseType';
import { mapRecords } from '@common/helper/load/mapRecord';
import { BottomSheet, StyleSheet, Text, Touchable } from '@common/ui';
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { ConditionCourse, type ExamCondition } from '../../bean/examRecords';

interface ExamConditionsProps {
  /**
   * The name comes first; test_title stands in when it is missing or empty.
   */
  exam: { name?: string; test_title?: string };
  /**
   * A conditionType of 1, as number or text, asks for the whole list of courses; any other value
   * asks for one of them.
   */
  condition: ExamCondition;
}

/**
 * Replaces the current page, so going back from the course does not return to it.
 */
function open({ course_id, isCanBuy }: ConditionCourse) {
  if (isCanBuy === 1) globalRouter.replace('courseDetail', { id: course_id });
  else showToast('对不起，您无权访问该课程');
}

/**
 * The order decides: a face course asks for its end even when it has a rate. Picture-and-text
 * courses, and those with no rate or a rate of 0, ask for enrolment. Any other course with a rate
 * of 80 asks for progress above 80%.
 */
const Demand = ({ course_type, rate }: ConditionCourse) => {
  if (isFace(course_type)) return <Text style={styles.text}>课程结束</Text>;
  if (isImgTxt(course_type) || !rate) return <Text style={styles.text}>报名成功</Text>;
  return (
    <Text style={styles.text}>
      课程学习进度<Text style={styles.link}>{rate}%</Text>以上
    </Text>
  );
};

/** What a student must have studied before an exam. */
export const ExamConditions = ({ exam, condition }: ExamConditionsProps) => (
  <BottomSheet title="考试条件" onClose={() => closeModal()}>
    <ScrollView style={styles.list} contentContainerStyle={styles.content}>
      <Section title="考试名称">
        <Text style={styles.text}>{exam.name || exam.test_title}</Text>
      </Section>
      <Section title={`完成以下${Number(condition.conditionType) === 1 ? '所有' : '任意'}课程学习要求`}>
        {mapRecords(ConditionCourse, condition.conditionDetail).map((course) => (
          <Touchable key={course.course_id} style={styles.course} onPress={() => open(course)}>
            <Text style={styles.link}>{`《${course.title}》`}</Text>
            <Demand {...course} />
          </Touchable>
        ))}
      </Section>
    </ScrollView>
  </BottomSheet>
);

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <View style={globalStyles.rowItemCenter}>
      <View style={styles.bar} />
      <Text style={styles.heading}>{title}</Text>
    </View>
    {children}
  </View>
);

/**
 * The list scrolls once it is higher than 408. Text and link share size and line height, so a
 * title and its demand stay level when they wrap in a row.
 */
const styles = StyleSheet.create({
  list: { maxHeight: 408 },
  content: { paddingHorizontal: 18, paddingBottom: 20 },
  section: { marginTop: 16 },
  bar: { width: 4, height: 15, marginRight: 8, borderRadius: 2, backgroundColor: '#FFB017' },
  heading: { fontSize: 15, fontWeight: 'bold', color: globalColors.titleColor },
  course: { flexDirection: 'row', flexWrap: 'wrap' },
  text: { fontSize: 14, lineHeight: 30, color: globalColors.contentColor },
  link: { fontSize: 14, lineHeight: 30, color: globalColors.mainColor },
});
