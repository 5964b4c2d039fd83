/*
 * Fills a bottom sheet with one of two contents, chosen by `status`: the reason and time of a
 * withdrawal, or else the conditions to earn the certificate. The conditions are split into
 * compulsory and elective, courses and exams, and each group goes through `SubheadView` or
 * vanishes when it is empty. The elective groups also pass on how many are enough, which adds a
 * note to their heading.
 */
import { formatTime } from '@common/helper/value/date';
import { BottomSheet, StyleSheet, Text, Touchable } from '@common/ui';
import type { ReactNode } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import {
  type CertificateBean,
  CertificateStatus,
  type ConditionCourse,
  type ConditionExam,
  CertificateCourseTypeEnum as Type,
} from '../bean/CertificateBean';

/** What it takes to earn a certificate, or why it was taken back. */
export function CertPopupView({ data }: { data: CertificateBean }) {
  // The scroll area takes 55 per cent of the window's height, 440 of 800 for example, and follows
  // the window when that is turned or resized.
  const { height } = useWindowDimensions();
  const isWithdrawn = data.status === CertificateStatus.WITHDRAWN;
  return (
    <BottomSheet title={isWithdrawn ? '撤回原因' : '获取条件'} onClose={() => closeModal()}>
      <ScrollView style={{ height: height * 0.55 }} contentContainerStyle={styles.content}>
        {isWithdrawn ? <Withdrawal data={data} /> : <Conditions data={data} />}
      </ScrollView>
    </BottomSheet>
  );
}

function Withdrawal({ data }: { data: CertificateBean }) {
  // The record's own fields win and the nested `withdraw` is the fallback. It takes `||` here,
  // because the bean's defaults are an empty string and 0, which `??` would keep instead of
  // looking further.
  const reason = data.reason || data.withdraw?.reason;
  const time = data.withdraw_time || data.withdraw?.withdraw_time || 0;
  return (
    <>
      <Text style={styles.line}>{`证书名称：${data.name}`}</Text>
      <Text style={styles.line}>{`撤回原因：${reason ?? ''}`}</Text>
      <Text style={styles.line}>{`撤回时间：${formatTime(time, 'yyyy-MM-dd hh:mm:ss')}`}</Text>
    </>
  );
}

function Conditions({ data }: { data: CertificateBean }) {
  // `Number()` lets a type that arrives as the string '1' match the enum's 1, which `===` alone
  // would miss.
  const courses = (type: Type) => data.course_info.filter((course) => Number(course.type) === type);
  const exams = (type: Type) => data.exam_info.filter((exam) => Number(exam.type) === type);
  return (
    <>
      <SubheadView name="证书名称">
        <Text style={styles.line}>{data.name}</Text>
      </SubheadView>
      <Courses name="必修课程" courses={courses(Type.COMPULSORY)} />
      <Exams name="必修考试" exams={exams(Type.COMPULSORY)} />
      <Courses name="选修课程" courses={courses(Type.ELECTIVE)} number={data.option_num} />
      <Exams name="选修考试" exams={exams(Type.ELECTIVE)} number={data.exam_num} />
    </>
  );
}

/**
 * Without courses the heading is left out as well. `number` comes with elective courses only, and
 * besides the note it switches on `Number(progress)`: '80.00' then reads 80%, while a compulsory
 * course shows it as it came, 80.00%.
 */
const Courses = ({ name, courses, number }: { name: string; courses: ConditionCourse[]; number?: number }) =>
  courses.length === 0 ? null : (
    <SubheadView name={name} subName="课程" subNumber={number}>
      {courses.map(({ course_id, course_name, progress }) => (
        <View key={course_id} style={styles.condition}>
          <Touchable
            accessibilityRole="link"
            onPress={() => {
              // Nothing else in this handler closes the sheet, so it is closed before the course
              // page opens.
              closeModal();
              globalRouter.push('courseDetail', { id: course_id });
            }}
          >
            <Text style={styles.link}>{`《${course_name}》`}</Text>
          </Touchable>
          <Text style={styles.line}>
            每个课时学习进度<Text style={styles.link}>{`${number === undefined ? progress : Number(progress)}%`}</Text>
            以上
          </Text>
        </View>
      ))}
    </SubheadView>
  );

/**
 * The index serves as key because an exam carries no id here. An empty `name` counts as absent and
 * gives way to `test_name`.
 */
const Exams = ({ name, exams, number }: { name: string; exams: ConditionExam[]; number?: number }) =>
  exams.length === 0 ? null : (
    <SubheadView name={name} subName="考试" subNumber={number}>
      {exams.map((exam, index) => (
        <View key={index} style={styles.condition}>
          <Text style={styles.link}>{`《${exam.name || exam.test_name || ''}》`}</Text>
          <Text style={styles.line}>{Number(exam.gain_style) === 1 ? '通过考试' : '参与考试'}</Text>
        </View>
      ))}
    </SubheadView>
  );

interface SubheadViewProps {
  name: string;
  /** Of what so many are enough. */
  subName?: string;
  subNumber?: number;
  children: ReactNode;
}

/**
 * With `subNumber` 2 and `subName` 课程 the note reads 至少完成2个课程. The test is against `undefined`, so
 * 0 still gives a note; a plain `subNumber &&` would leave a bare 0 inside a `View`, which React
 * Native does not accept outside a `Text`.
 */
const SubheadView = ({ name, subName, subNumber, children }: SubheadViewProps) => (
  <View style={styles.section}>
    <View style={globalStyles.rowItemCenter}>
      <View style={styles.bar} />
      <Text style={styles.heading}>{name}</Text>
      {subNumber !== undefined && (
        <Text style={styles.note}>
          至少完成<Text style={styles.link}>{subNumber}</Text>个{subName}
        </Text>
      )}
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  content: { paddingHorizontal: 18, paddingBottom: 20 },
  section: { marginTop: 18 },
  bar: { width: 4, height: 15, marginRight: 8, borderRadius: 2, backgroundColor: '#FFB017' },
  heading: { fontSize: 16, color: globalColors.titleColor },
  note: { marginLeft: 10, fontSize: 12, color: globalColors.supportColor },
  condition: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  line: { fontSize: 14, lineHeight: 28, color: globalColors.contentColor },
  link: { fontSize: 14, lineHeight: 28, color: globalColors.mainColor },
});
