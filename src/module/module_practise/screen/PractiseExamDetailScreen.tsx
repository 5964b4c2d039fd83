/*
 * Shows an exam's facts and structure, and turns a press on the footer button into an open attempt
 * whose question page is then pushed. The press first looks for an attempt to go on with, then
 * checks whether a new one is hindered, and only then has one created. The attempt's number is
 * written into this page's own parameters before leaving, so the next press starts from it. The
 * list of open attempts read during the search is handed on to the sending through a ref.
 */
import { showFailure } from '@common/helper/failure/showFailure';
import { mapRecord } from '@common/helper/load/mapRecord';
import { notePage } from '@common/helper/page/notePage';
import { SendOnce } from '@common/helper/send/SendOnce';
import { wait } from '@common/helper/value/wait';
import type { ScreenProps } from '@common/navigation/routes';
import { orGone } from '@common/network/failures';
import { StyleSheet, Text } from '@common/ui';
import { FooterButton } from '@common/view/bar/FooterButton';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { ExamApi } from '../api/ExamApi';
import { ExamDetail } from '../bean/examRecords';
import { kindOf } from '../run/questionKinds';
import { findAttempt, hindranceOf, openAttempts } from '../store/examEntry';
import { Dashed } from '../view/exam/Dashed';
import { minutes } from '../view/exam/MineExamItem';

/** What an exam asks, and the way into it. */
export const PractiseExamDetailScreen = observer((screen: ScreenProps<'practiseExamDetail'>) => {
  // A `report_id` of 0 means that no attempt is known yet; `enter` fills it in later through
  // `setParams`.
  const { id = 0, report_id = 0 } = globalRouter.getParams(screen);
  const [detail, setDetail] = useState<ExamDetail>();
  /** What a press has found in the long list is also what was there before it: that is not read again. */
  const found = useRef<Promise<number[]>>(undefined);
  // Hands out the list found by the press once and then clears it. A second call therefore reads
  // anew, which is needed to see an attempt that was created in between.
  const readRecords = () => {
    const attempts = found.current ?? openAttempts(id);
    found.current = undefined;
    return attempts;
  };
  // Built in the first render only, so it keeps that render's `readRecords` and `id`. That works
  // for the list because it travels in the ref, which is the same object in all renders.
  const [opening] = useState(
    () => new SendOnce({ key: `exam ${id}`, readRecords, doneMessage: '考试已经开始，请继续作答' }),
  );

  const enter = async () => {
    const isHere = notePage();
    // The promise is put into the ref before it settles, so `readRecords` can share the same
    // request instead of starting another.
    const known = await findAttempt(report_id, () => {
      found.current = openAttempts(id);
      return found.current;
    });
    // Another attempt passes the door again.
    const refuse = report_id && !known ? await hindranceOf(0, { id, name: detail?.name }) : undefined;
    // `refuse` is a function that is run only while the page is still the one noted at the press;
    // in either case no attempt is created.
    if (refuse) return isHere() && refuse();
    // A known attempt wins, so nothing is sent for it. Otherwise the created number counts, or
    // `foundRecord` when sending brought null or undefined. If both are missing,
    // `Number(undefined)` is NaN, which the next line treats like 0.
    const attempt = known ?? Number((await opening.send(() => ExamApi.createReport(id))) ?? opening.foundRecord);
    if (!attempt) return showToast('出现未知错误');
    // The attempt may exist by now, but whoever has left the page is not pulled into the
    // questions.
    if (!isHere()) return;
    // Whoever comes back goes on with it, also after a reload: the address changes before the next page opens.
    globalRouter.getNavigation()?.setParams({ report_id: attempt });
    await wait();
    // `is_record` goes along only with an attempt that was found by the search; spreading
    // `undefined` adds no parameter.
    globalRouter.push('practiseTestQuestion', { report_id: attempt, ...(known && { is_record: 1 }) });
  };
  return wrapWithBottomSafe(
    <View style={globalStyles.flex}>
      <HeaderView title={'practiseExamDetail'.itn()} />
      <LoadDataContainerView
        onFetch={() => orGone(ExamApi.getExamDetail(id), '考试不存在')}
        onLoadSuccess={(reply) => setDetail(mapRecord(ExamDetail, reply))}
      >
        {detail && <Detail detail={detail} />}
        <FooterButton
          title="进入考试"
          isBusy={opening.isRunning}
          onSubmit={() => void opening.run(enter).catch(showFailure)}
        />
      </LoadDataContainerView>
    </View>,
  );
});

function Detail({ detail }: { detail: ExamDetail }) {
  const parts = detail.info;
  // `Number` keeps `+` from joining text: parts with counts "10" and "5" give 15, not "0105".
  // Without parts the sum is 0.
  const sum = (field: 'count' | 'score') => parts.reduce((all, part) => all + Number(part[field]), 0);
  // The finished texts also serve as React keys below, so they have to differ; their labels see to
  // that.
  const facts = [
    `题目总数：${detail.ques_num}题`,
    `答卷时长：${minutes(detail.time, '分')}`,
    `考试总分：${detail.score}分`,
    `通过分数：${detail.pass_score}分`,
  ];
  // Rows are keyed by question type, which relies on a type standing only once in `info`. The last
  // row adds up both columns.
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <View style={styles.card}>
        <Text accessibilityRole="header" style={styles.name}>
          {detail.name}
        </Text>
        {facts.map((fact) => (
          <Text key={fact} style={styles.text}>
            {fact}
          </Text>
        ))}
      </View>
      <View style={styles.divider}>
        <Dashed style={globalStyles.flex} />
        <Text style={styles.introduction}>考试介绍</Text>
        <Dashed style={globalStyles.flex} />
      </View>
      <View style={styles.card}>
        <Text style={styles.heading}>一、考试说明</Text>
        <Text style={styles.text}>{detail.remark || '暂无考试说明'}</Text>
        <Text style={styles.heading}>二、考试结构</Text>
        <View style={styles.table}>
          {parts.map(({ type, count, score }) => (
            <Row key={type} name={`${kindOf({ ques_type: type }).label}题`} count={count} score={score} />
          ))}
          <Row name="合计" count={sum('count')} score={sum('score')} />
        </View>
      </View>
    </ScrollView>
  );
}

const Row = ({ name, count, score }: { name: string; count: number; score: number }) => (
  <View style={styles.row}>
    <Text style={styles.cell}>{name}</Text>
    <Text style={[styles.cell, styles.second]}>{`${count}题（${score}分）`}</Text>
  </View>
);

/**
 * The table draws no bottom border because its rows draw their own; otherwise the last line would
 * be doubled.
 */
const styles = StyleSheet.create({
  content: { padding: 15 },
  card: { padding: 15, borderRadius: 8, backgroundColor: 'white' },
  name: { marginBottom: 6, fontSize: 17, fontWeight: 'bold', color: globalColors.titleColor },
  text: { marginTop: 8, fontSize: 13, lineHeight: 21, color: globalColors.contentColor },
  divider: { marginVertical: 20, flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  introduction: { flexShrink: 0, fontSize: 15, color: globalColors.mainColor },
  heading: { marginTop: 12, fontSize: 15, fontWeight: 'bold', color: globalColors.titleColor },
  table: { marginTop: 12, borderWidth: 0.5, borderBottomWidth: 0, borderColor: '#ddd' },
  row: { flexDirection: 'row', borderBottomWidth: 0.5, borderColor: '#ddd' },
  cell: { flex: 1, paddingVertical: 10, textAlign: 'center', fontSize: 13, color: globalColors.titleColor },
  second: { borderLeftWidth: 0.5, borderColor: '#ddd' },
});
