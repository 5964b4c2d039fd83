/*
 * Shows one exam of the student as a card: a coloured tag, the title and score, the terms, the
 * course it comes from and the buttons that fit its state. The incoming partial record is mapped
 * to a full MineExam first, and everything below reads that one. The tag comes from examTag, while
 * the buttons hang on the status, the expiry and the number of attempts used. The course link,
 * continuing and starting all run through one shared Once, so each of them shows busy while any
 * one is at work.
 */
import { showFailure } from '@common/helper/failure/showFailure';
import { mapRecord } from '@common/helper/load/mapRecord';
import { Once } from '@common/helper/send/Once';
import { formatTime } from '@common/helper/value/date';
import { Button, ImageBackground, StyleSheet, Text, Touchable } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';
import { MineExam, TestStatusEnum as Status, TestStatus } from '../../bean/examRecords';
import { check, showCondition } from '../../store/examEntry';

const GREY = globalColors.supportColor;

/** The word before an exam's name, and its colour. */
function examTag({ test_status, has_expired, get_score, pass_score }: MineExam): [text: string, color: string] {
  // Both statuses count as done, so a submitted exam is already tagged as passed or failed without
  // waiting for HasReview.
  const isDone = test_status === Status.HasReview || test_status === Status.HasSubmit;
  const isPassed = get_score >= pass_score;
  const colors: { [State in Status]?: string } = { [Status.Doing]: '#FF2D28', [Status.WaitingReview]: '#F5A623' };
  // A score equal to the pass mark passes: 60 out of a needed 60 gives 已通过 in green, 59 gives 未通过
  // in red. Expiry changes only the colour here, so an old result keeps its word and turns grey.
  if (isDone) return [isPassed ? '已通过' : '未通过', has_expired ? GREY : isPassed ? '#13CC59' : '#FF2D28'];
  // An exam that expired undone loses the word of its status. Otherwise the word comes from
  // TestStatus, and a status without a colour of its own falls back to orange.
  return has_expired ? ['已过期', GREY] : [TestStatus[test_status], colors[test_status] ?? '#EF811E'];
}

/**
 * Rounds to one decimal, and Number drops a trailing zero: 5400 seconds give 90分钟 and 100 give
 * 1.7分钟. Zero means no limit and gives 不限制, without the unit.
 */
export const minutes = (seconds: number, unit = '分钟') =>
  seconds ? `${Number((seconds / 60).toFixed(1))}${unit}` : '不限制';

/** An exam, how it went, and what can be done with it. */
export const MineExamItem = observer(({ data }: { data: Partial<MineExam> }) => {
  // The fields of data may be missing, so nothing below should read it directly.
  const exam = mapRecord(MineExam, data);
  const [opening] = useState(() => new Once());
  // Returns a press handler instead of running at once, hence the two arrows. The first argument
  // of check is the course id in the course's own list; here it is 0. The report id tells the two
  // buttons apart: continuing hands over exam.report_id, starting hands over 0.
  const enter = (reportId: number) => () => void opening.run(() => check(0, exam, reportId)).catch(showFailure);
  const { test_status, has_expired, times, has_tested_num, current_report_id } = exam;
  // Must stay the same condition as in examTag, or the score badge and the tag would disagree
  // about whether the exam is done.
  const isDone = test_status === Status.HasReview || test_status === Status.HasSubmit;
  // A times of 0 sets no limit. With times 3, a student who has taken the exam twice may take it
  // again, and after the third time the button goes. An exam in progress is left out because it
  // gets the continue button instead. Expiry is not looked at here; it hides all the buttons
  // further down.
  const canTake = (isDone || test_status === Status.Waiting) && (times === 0 || has_tested_num < times);
  const [tag, color] = examTag(exam);
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text style={[styles.tag, { color, borderColor: color }]}>{tag}</Text>
        <Text numberOfLines={2} style={styles.title}>
          {exam.test_title}
        </Text>
        {isDone && (
          <ImageBackground source={globalImages.module_practise_exam_score} style={styles.score}>
            <Text style={styles.scoreText}>{exam.get_score}</Text>
          </ImageBackground>
        )}
      </View>
      <Text style={styles.text}>
        {`答卷时长：${minutes(exam.time)}  |  ${exam.total_ques_num}道题  |  ${exam.score}分`}
      </Text>
      {test_status > 0 && <Text style={styles.text}>{`交卷时间：${formatTime(exam.submit_time)}`}</Text>}
      <View style={styles.foot}>
        <Touchable
          isBusy={opening.isRunning}
          style={styles.course}
          onPress={() => void opening.run(() => showCondition(0, exam)).catch(showFailure)}
        >
          <Text style={styles.text}>来自课程</Text>
          <Text style={styles.courseText}>《</Text>
          <Text numberOfLines={1} style={[styles.courseText, styles.courses]}>
            {exam.course_titles}
          </Text>
          <Text style={styles.courseText}>》</Text>
        </Touchable>
        {!has_expired && (
          <>
            {current_report_id > 0 && (
              <Button
                type="ghost"
                size="small"
                onPress={() => globalRouter.push('practiseExamReport', { id: current_report_id })}
              >
                查看详情
              </Button>
            )}
            {test_status === Status.Doing && (
              <Button type="primary" size="small" isBusy={opening.isRunning} onPress={enter(exam.report_id)}>
                继续考试
              </Button>
            )}
            {canTake && (
              <Button type="primary" size="small" isBusy={opening.isRunning} onPress={enter(0)}>
                参加考试
              </Button>
            )}
          </>
        )}
      </View>
    </View>
  );
});

/**
 * The course row moves up by 8 to cancel the top margin of 8 that its texts carry, which keeps
 * them level with the buttons beside them. Only the course titles may shrink, so the brackets
 * around a long title stay visible.
 */
const styles = StyleSheet.create({
  card: { marginBottom: 10, marginHorizontal: 15, padding: 15, borderRadius: 8, backgroundColor: 'white' },
  head: { flexDirection: 'row', alignItems: 'center' },
  tag: { marginRight: 8, paddingHorizontal: 5, paddingVertical: 1, borderWidth: 0.5, borderRadius: 3, fontSize: 11 },
  title: { flex: 1, fontSize: 15, fontWeight: 'bold', color: globalColors.titleColor },
  score: { width: 60, height: 36, justifyContent: 'center', alignItems: 'center' },
  scoreText: { fontSize: 22, fontWeight: 'bold', color: globalColors.mainColor },
  text: { flexShrink: 0, marginTop: 8, fontSize: 12, color: globalColors.supportColor },
  foot: {
    marginTop: 12,
    paddingTop: 10,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 8,
    borderTopWidth: 0.5,
    borderColor: globalColors.splitLine,
  },
  course: { flex: 1, marginTop: -8, flexDirection: 'row' },
  courseText: { marginTop: 8, fontSize: 12, color: globalColors.subColor },
  courses: { flexShrink: 1, maxWidth: 100 },
});
