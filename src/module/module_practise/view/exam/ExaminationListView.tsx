/*
 * Lists the exams of one course and gives each row what its status allows: a hint to sign up, the
 * report, entry to the exam, or just the name. Raw records go through mapRecords first, are then
 * filtered by where the list is shown, and end up in one ExamRow each. A row keeps its own Once
 * for entering, so one row being busy leaves the others alone, and a failed entry ends in
 * showFailure.
 */
import { showFailure } from '@common/helper/failure/showFailure';
import { mapRecords } from '@common/helper/load/mapRecord';
import { Once } from '@common/helper/send/Once';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';
import { CourseExam } from '../../bean/examRecords';
import { check } from '../../store/examEntry';

interface ExaminationListViewProps {
  courseId: number;
  resData: CourseExam[];
  /** There everybody has signed up for the course. */
  fromStudyDetail?: boolean;
}

/**
 * A row with this status has no buttons; the whole row is tappable and only answers with an alert.
 * With fromStudyDetail such exams are filtered out before any row is made.
 */
const NOT_SIGNED_UP = 1;

/** The exams of a course. */
export const ExaminationListView = ({ courseId, resData, fromStudyDetail }: ExaminationListViewProps) => (
  <View style={[styles.box, fromStudyDetail && styles.inStudy]}>
    <Text accessibilityRole="header" style={styles.title}>
      课程考试
    </Text>
    {mapRecords(CourseExam, resData)
      .filter(({ status }) => !fromStudyDetail || status !== NOT_SIGNED_UP)
      .map((exam) => (
        <ExamRow key={exam.id} exam={exam} courseId={courseId} />
      ))}
  </View>
);

const ExamRow = observer(({ exam, courseId }: { exam: CourseExam; courseId: number }) => {
  // The initialiser makes the Once on the first render and keeps it. One made anew on each render
  // would forget that an entry is still running.
  const [opening] = useState(() => new Once());
  const { id, name, status, report_id, draft_report_id } = exam;
  // Status 3 or 4 is enough for the report button, while 5 and 6 also need a real report. Status 5
  // with report_id 0 gives only the entry button; with report_id 12 it gives both.
  const hasReport = status === 3 || status === 4 || ((status === 5 || status === 6) && report_id > 0);
  const canEnter = status === 2 || status === 5 || status === 6;
  const enter = () => void opening.run(() => check(courseId, { id, name }, draft_report_id)).catch(showFailure);
  // This return has to stay below useState, since React needs the same hooks in the same order
  // when an exam's status changes between renders.
  if (status === NOT_SIGNED_UP) {
    return (
      <Touchable style={styles.row} onPress={() => void showNoTitleAlert('请先报名课程, 才能参与考试!')}>
        <Title name={name} />
      </Touchable>
    );
  }
  return (
    <View style={styles.row}>
      <Title name={name} />
      {hasReport && (
        <Touchable
          accessibilityLabel={`看报告：${name}`}
          onPress={() => globalRouter.push('practiseExamReport', { id: report_id })}
        >
          <Picture source={globalImages.module_study_study_checkExam} style={styles.button} />
        </Touchable>
      )}
      {canEnter && (
        <Touchable accessibilityLabel={`去考试：${name}`} isBusy={opening.isRunning} onPress={enter}>
          <Picture source={globalImages.module_study_study_enterExamination} style={styles.button} />
        </Touchable>
      )}
    </View>
  );
});

const Title = ({ name }: { name: string }) => (
  <>
    <Picture source={globalImages.module_study_study_examLogo} style={styles.logo} />
    <Text numberOfLines={2} style={styles.name}>
      {name}
    </Text>
  </>
);

const styles = StyleSheet.create({
  box: { marginTop: 12, backgroundColor: 'white' },
  inStudy: { borderTopWidth: 12, borderColor: globalColors.backgroundColor },
  title: { margin: 15, marginBottom: 5, fontSize: 15, fontWeight: 'bold', color: globalColors.titleColor },
  row: {
    height: 52,
    marginHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 8,
    borderBottomWidth: 0.5,
    borderColor: globalColors.splitLine,
  },
  logo: { width: 28, height: 28 },
  name: { flex: 1, fontSize: 14, color: globalColors.titleColor },
  button: { width: 48, height: 22 },
});
