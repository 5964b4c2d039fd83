/*
 * Shows the result of a run and leads on from it, to the explanations of its answers or to a new
 * run with its questions. load brings the report and, for a paper, recommended courses as one
 * pair, so both reach the state together. Practising again runs through a SendOnce that the screen
 * keeps, and its isRunning makes the button busy, which is why the screen is an observer. The new
 * run and the explanations open on the page that belongs to the old run's type.
 */
import { showFailure } from '@common/helper/failure/showFailure';
import { warn } from '@common/helper/failure/warn';
import { mapRecord, mapRecords } from '@common/helper/load/mapRecord';
import { notePage } from '@common/helper/page/notePage';
import { SendOnce } from '@common/helper/send/SendOnce';
import { formatTime } from '@common/helper/value/date';
import { timeMeter } from '@common/helper/value/format';
import type { ScreenProps } from '@common/navigation/routes';
import { Button, StyleSheet, Text } from '@common/ui';
import { ProgressCircle } from '@common/view/download/ProgressCircle';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { PractiseApi } from '../api/PractiseApi';
import { PackageCourseBean, ReportBean } from '../bean/ReportBean';
import { PracticeType, REPORTTYPE } from '../enum/practise';
import { onPractisePageForType } from '../store/openRecord';
import { beginRun, checkCount, FOUND_RUN, recordedRuns, showLimitToast } from '../store/PracticeHelper';
import { answerColors } from '../view/question/cardColors';
import { ReportCard } from '../view/report/ReportCard';

/**
 * The report is needed and the courses are an extra. A failure of the first therefore fails the
 * load, while a failure of the second is caught.
 */
async function load(id: number): Promise<[ReportBean, PackageCourseBean[]]> {
  const report = mapRecord(ReportBean, await PractiseApi.questionReportDetail(id));
  // Courses are asked for after the type is known, since other kinds than papers have none and can
  // spare the request.
  if (report.type !== PracticeType.PAPER) return [report, []];
  // A failure leaves a warning, and mapRecords below is given whatever warn's handler returns in
  // place of the courses.
  const courses = await PractiseApi.PackageCourse(id).catch(warn('no courses are recommended'));
  return [report, mapRecords(PackageCourseBean, courses)];
}

/** Opens a new run with the questions of the old one. */
async function rePractise({ type, is_can_do }: ReportBean, id: number, opening: SendOnce) {
  // Taken before the first await, while the student is surely still on this page. The check after
  // the requests compares with this moment.
  const isHere = notePage();
  // A paper carries its answer in the report: is_can_do of 2 shows the limit toast, and no run is
  // asked for.
  if (type === PracticeType.PAPER && is_can_do === 2) return showLimitToast({ type });
  // The other kinds have to ask, and a negative answer ends the attempt before a run is begun.
  if (type !== PracticeType.PAPER && !(await checkCount(type as number))) return;
  // The run is asked for as PracticeType.ERROR whatever the old type was, with the old report's id
  // as its source. opening goes along so that beginRun works with the same SendOnce that the
  // button started.
  const report_id = await beginRun({ type: PracticeType.ERROR, report_id: id }, opening);
  // A student who has left in the meantime is not pulled to another page. The page is chosen by
  // the old run's type and not by the ERROR sent above.
  if (report_id && isHere()) onPractisePageForType(type as number, { report_id });
}

/** How a run went. */
export const PractiseReportScreen = observer((screen: ScreenProps<'practiseReport'>) => {
  const { id = 0 } = globalRouter.getParams(screen);
  // The report and the courses share one state, so the page can't show the courses of one load
  // beside the report of another.
  const [[report, courses], setData] = useState<[ReportBean, PackageCourseBean[]]>([new ReportBean(), []]);
  // The initializer keeps one SendOnce for the life of the screen, and the id in its key sets
  // apart the repeats of different reports.
  const [opening] = useState(
    () =>
      new SendOnce({
        key: `practice again ${id}`,
        doneMessage: FOUND_RUN,
        // The new run is of the old one's kind.
        async readRecords() {
          // Fetches the report again and doesn't use the state, because this closure was made in
          // the first render and would see the empty bean.
          const { type } = mapRecord(ReportBean, await PractiseApi.questionReportDetail(id));
          return recordedRuns(type as number);
        },
      }),
  );
  // The check for 0 avoids dividing by zero before the load or in an empty run, which would give
  // NaN. With 7 right of 9 the ratio is 0.777…, so the circle shows 78.
  const percent = report.total_num ? Math.round((report.right_num / report.total_num) * 100) : 0;
  // Opens the old run itself, with is_analysis set, and so begins nothing new. report_type says
  // whether the explanations cover the whole run or the wrong answers.
  const review = (report_type: REPORTTYPE) =>
    onPractisePageForType(report.type as number, { report_id: id, is_analysis: 1, report_type });
  // The score line is drawn for papers alone. The repeat button passes an async function to
  // opening.run, and failures end in showFailure, since the tap handler waits for nothing. With
  // wrong_num at 0 the button 错题解析 is both disabled and dimmed, as there would be no question to
  // explain; the other button stays usable.
  return wrapWithBottomSafe(
    <View style={globalStyles.flex}>
      <HeaderView title={'practiseReport'.itn()} />
      <LoadDataContainerView onFetch={() => load(id)} onLoadSuccess={(data) => setData(data)}>
        <ScrollView contentContainerStyle={styles.content}>
          <View style={styles.card}>
            <Text accessibilityRole="header" style={styles.title}>
              {report.title}
            </Text>
            <Text style={styles.text}>{`交卷时间：${formatTime(report.submit_time)}`}</Text>
            {report.type === PracticeType.PAPER && (
              <Text style={styles.text}>
                客观题得分：<Text style={styles.score}>{report.user_score}</Text>分
              </Text>
            )}
            <View style={styles.circle}>
              <ProgressCircle percent={percent} color="#9DE8BF" size={adapterSize(190)} />
              <View style={styles.inside}>
                <Text style={styles.text}>答对</Text>
                <Text style={styles.right}>{report.right_num}</Text>
                <Text style={styles.text}>{`共${report.total_num}道题`}</Text>
              </View>
            </View>
            <View style={styles.line}>
              <Text style={styles.text}>
                正确率：<Text style={styles.green}>{report.accuracy}</Text>
              </Text>
              <Text style={styles.text}>{`作答时长：${timeMeter(report.answer_time)}`}</Text>
            </View>
            <Button
              type="primary"
              isBusy={opening.isRunning}
              style={styles.again}
              onPress={() => void opening.run(async () => rePractise(report, id, opening)).catch(showFailure)}
            >
              重新练习
            </Button>
          </View>
          <ReportCard report={report} courses={courses} />
        </ScrollView>
        <View style={styles.footer}>
          <Button type="ghost" style={globalStyles.flex} onPress={() => review(REPORTTYPE.ALLANALYSIS)}>
            全部解析
          </Button>
          <Button
            type="primary"
            disabled={report.wrong_num === 0}
            style={[globalStyles.flex, report.wrong_num === 0 && styles.disabled]}
            onPress={() => review(REPORTTYPE.ERRORANALYSIS)}
          >
            错题解析
          </Button>
        </View>
      </LoadDataContainerView>
    </View>,
  );
});

/**
 * inside is stretched over the circle with all four edges at 0, so its texts are centred in the
 * ring without knowing the ring's size.
 */
const styles = StyleSheet.create({
  content: { padding: 15, rowGap: 10 },
  card: { padding: 20, alignItems: 'center', borderRadius: 10, backgroundColor: 'white' },
  title: { marginBottom: 8, fontSize: 17, fontWeight: 'bold', textAlign: 'center', color: globalColors.titleColor },
  text: { fontSize: 13, lineHeight: 22, color: globalColors.contentColor },
  score: { fontSize: 18, fontWeight: 'bold', color: answerColors.right },
  circle: { marginVertical: 18 },
  inside: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    right: 0,
    justifyContent: 'center',
    alignItems: 'center',
  },
  right: { fontSize: 42, fontWeight: 'bold', color: globalColors.titleColor },
  line: { flexDirection: 'row', columnGap: 24 },
  green: { color: answerColors.right },
  again: { marginTop: 18, alignSelf: 'stretch' },
  footer: { padding: 10, flexDirection: 'row', columnGap: 12, backgroundColor: 'white' },
  disabled: { opacity: 0.5 },
});
