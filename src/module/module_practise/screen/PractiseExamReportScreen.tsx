/*
 * Shows the result of one exam attempt: its scores, answer counts and pass stamp, with ways to the
 * paper, to earlier attempts and to another try. A loaded reply is mapped into state first, and
 * certificates are asked for afterwards, once the attempt is no longer waiting for review. That
 * waiting status also decides whether the score, the stamp of the outcome and the repeat button
 * appear. A refresh runs the same path again.
 */
import { showFailure } from '@common/helper/failure/showFailure';
import { warn } from '@common/helper/failure/warn';
import { mapRecord } from '@common/helper/load/mapRecord';
import { notePage } from '@common/helper/page/notePage';
import { Once } from '@common/helper/send/Once';
import { formatTime } from '@common/helper/value/date';
import { formatSeconds } from '@common/helper/value/duration';
import type { ScreenProps } from '@common/navigation/routes';
import { Button, ImageBackground, Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { handleCerAlertView } from '@feature/study/view/alert/handleCerAlertView';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';
import { ExamApi } from '../api/ExamApi';
import { ExamReport, TestStatusEnum as Status } from '../bean/examRecords';
import { check } from '../store/examEntry';
import { Dashed } from '../view/exam/Dashed';
import { ExamNote } from '../view/exam/ExamNote';
import { answerColors } from '../view/question/cardColors';
import { AnswerCounts } from '../view/report/AnswerCounts';

/** How an attempt at an exam went. */
export const PractiseExamReportScreen = observer((screen: ScreenProps<'practiseExamReport'>) => {
  // The number of the attempt, not of the exam; the exam's number is known only from the loaded
  // report, as `test_id`.
  const { id = 0 } = globalRouter.getParams(screen);
  const [report, setReport] = useState<ExamReport>();
  const [opening] = useState(() => new Once());
  // The report is shown before the certificates are asked for, so a failure there ends in a
  // warning and leaves the page intact. The page is noted before the request, so a late answer
  // opens no certificate over another page.
  const show = (reply: unknown) => {
    const loaded = mapRecord(ExamReport, reply);
    setReport(loaded);
    if (loaded.test_status === Status.WaitingReview) return;
    const isHere = notePage();
    ExamApi.getExamCert(loaded.test_id).then(
      (earned) => isHere() && handleCerAlertView(earned?.cert),
      warn('no certificates'),
    );
  };
  // A `times` of 0 sets no limit. With `times` 3, two attempts allow another (2 < 3) and three do
  // not. While the review is pending there is no repeat, whatever the counts.
  const canRepeat =
    report && report.test_status !== Status.WaitingReview && (!report.times || report.user_answer_count < report.times);
  // Goes by the exam's number and passes 0 in place of an attempt, so that the check concerns a
  // new try and not the one shown here.
  const repeat = async () => report && check(0, { id: report.test_id, name: report.name });
  // The footer waits for the report, as the repeat button depends on it. The paper is opened with
  // `is_analysis`, which shows the attempt for reading instead of answering it.
  return wrapWithBottomSafe(
    <View style={globalStyles.flex}>
      <HeaderView title={'practiseExamReport'.itn()} />
      <LoadDataContainerView enableRefresh onFetch={() => ExamApi.getReport(id)} onLoadSuccess={show}>
        {report && <Report report={report} />}
      </LoadDataContainerView>
      {report && (
        <View style={styles.footer}>
          <Button
            type="ghost"
            style={globalStyles.flex}
            onPress={() => globalRouter.push('practiseTestQuestion', { report_id: id, is_analysis: 1 })}
          >
            查看试卷
          </Button>
          {canRepeat && (
            <Button
              type="primary"
              isBusy={opening.isRunning}
              style={globalStyles.flex}
              onPress={() => void opening.run(repeat).catch(showFailure)}
            >
              重新考试
            </Button>
          )}
        </View>
      )}
    </View>,
  );
});

/**
 * An `audit` of 2 gives its note whatever the status is. With 1 the note shows only until the
 * review is done; in the remaining cases the result is `false` or another falsy value, and
 * `Report` draws nothing for it.
 */
function noteOf({ audit, test_status }: ExamReport) {
  if (audit === 2) return '本次考试中，主观题不进行批阅';
  return audit === 1 && test_status === Status.WaitingReview && '考试含有主观题，该部分需等待老师批阅';
}

/**
 * The waiting status is tested first, so `is_pass` is not taken for a result before the review is
 * done. After that, only exactly 1 counts as passed.
 */
function stampOf({ test_status, is_pass }: ExamReport) {
  if (test_status === Status.WaitingReview) return globalImages.module_practise_exam_wait;
  return is_pass === 1 ? globalImages.module_practise_exam_pass : globalImages.module_practise_exam_notpass;
}

function Report({ report }: { report: ExamReport }) {
  // May be `false`; the box around the note is drawn even so, and its flex keeps the stamp at the
  // right edge.
  const note = noteOf(report);
  // These are the parts and limits of the exam; the student's own `score` stands apart in the
  // badge and is left out while the review is pending. The names double as keys and have to
  // differ.
  const scores = [
    { name: '总分', value: report.test_score },
    { name: '通过分数', value: report.pass_score },
    { name: '客观题得分', value: report.user_score },
    { name: '主观题得分', value: report.subjective_score },
  ];
  // Right and wrong take their colours from `answerColors`, so a change there shows here too.
  const counts = [
    { name: '答对', value: report.right_count, color: answerColors.right },
    { name: '答错', value: report.wrong_count, color: answerColors.wrong },
    { name: '未作答', value: report.not_answer_count, color: '#F5A623' },
    { name: '主观题', value: report.short_answer_count, color: globalColors.titleColor },
  ];
  // The link to the records appears from the second attempt on; with a `user_answer_count` of 1
  // there is no other attempt to look up.
  return (
    <View style={styles.content}>
      <View style={styles.card}>
        <View style={globalStyles.rowItemCenter}>
          <Text accessibilityRole="header" style={styles.name}>
            {report.name}
          </Text>
          {report.test_status !== Status.WaitingReview && (
            <ImageBackground source={globalImages.module_practise_exam_score} style={styles.score}>
              <Text style={styles.scoreText}>{report.score}</Text>
            </ImageBackground>
          )}
        </View>
        <View style={styles.state}>
          <View style={globalStyles.flex}>{note && <ExamNote text={note} />}</View>
          <Picture source={stampOf(report)} style={styles.stamp} />
        </View>
        <Dashed />
        <Text style={styles.text}>{`交卷时间：${formatTime(report.submit_time)}`}</Text>
        <Text style={styles.text}>{`作答时长：${formatSeconds(report.answer_time)}`}</Text>
        {report.user_answer_count > 1 && (
          <Touchable
            style={styles.records}
            onPress={() => globalRouter.push('practiseExamRecord', { id: report.test_id, title: report.name })}
          >
            <Text style={styles.recordsText}>考试记录</Text>
            <Picture source={globalImages.module_common_go} style={styles.arrow} />
          </Touchable>
        )}
      </View>
      <View style={styles.card}>
        {scores.map(({ name, value }) => (
          <View key={name} style={styles.line}>
            <Text style={styles.text}>{name}</Text>
            <Text style={styles.text}>{`${value}分`}</Text>
          </View>
        ))}
      </View>
      <View style={styles.card}>
        <AnswerCounts counts={counts} />
      </View>
    </View>
  );
}

/**
 * The gap between cards comes from `rowGap` in `content`, so the cards need no margins. `name`
 * takes the free width, which lets a long title wrap beside the fixed badge.
 */
const styles = StyleSheet.create({
  content: { padding: 15, rowGap: 10 },
  card: { padding: 15, borderRadius: 8, backgroundColor: 'white' },
  name: { flex: 1, fontSize: 17, fontWeight: 'bold', color: globalColors.titleColor },
  score: { width: 60, height: 36, justifyContent: 'center', alignItems: 'center' },
  scoreText: { fontSize: 24, fontWeight: 'bold', color: globalColors.mainColor },
  state: { marginVertical: 8, flexDirection: 'row', alignItems: 'center' },
  stamp: { width: 60, height: 60 },
  text: { marginTop: 6, fontSize: 13, lineHeight: 20, color: globalColors.contentColor },
  records: { alignSelf: 'flex-end', flexDirection: 'row', alignItems: 'center' },
  recordsText: { fontSize: 13, color: globalColors.mainColor },
  arrow: { width: 6, height: 10, marginLeft: 5 },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  footer: { padding: 10, flexDirection: 'row', columnGap: 12, backgroundColor: 'white' },
});
