/*
 * Begins a run of a paper and shows the paper's facts, parts and introduction before the student
 * answers. Loading has two steps in a fixed order: beginRun gives the report id, and
 * getPaperDetail then needs that id for the details. The id is kept in state and is the one thing
 * handed to the question screen, which opens the run and doesn't begin one. The button replaces
 * this page with that screen.
 */
import { mapRecord } from '@common/helper/load/mapRecord';
import { practiseTime } from '@common/helper/value/duration';
import type { ScreenProps } from '@common/navigation/routes';
import { Declined } from '@common/network/failures';
import { Picture, StyleSheet, Text } from '@common/ui';
import { FooterButton } from '@common/view/bar/FooterButton';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { PractiseApi } from '../api/PractiseApi';
import { PractisePaperInfoBean } from '../bean/paperRecords';
import { PracticeType } from '../enum/practise';
import { beginRun } from '../store/PracticeHelper';
import { useOneStart } from '../view/useOneStart';

/** What a paper asks, before it is begun. */
export function PractisePaperInfoScreen(screen: ScreenProps<'practisePaperInfo'>) {
  const { package_id = 0, exam_id = 0 } = globalRouter.getParams(screen);
  // Stays 0 until a run has begun. The question screen declines a 0, so the id must be set before
  // the button is of use.
  const [report_id, setReportId] = useState(0);
  const [info, setInfo] = useState(new PractisePaperInfoBean());
  // The load begins a run on the server and doesn't merely read, so it goes through useOneStart
  // and is not given to the container as a bare function.
  const load = useOneStart(async () => {
    // A run that was already begun is used again. If beginRun gave 58 and the details then failed,
    // a later load from the new render finds 58 and asks for the details alone.
    const report = report_id || (await beginRun({ type: PracticeType.PAPER, package_id, exam_id }));
    // No id means that there is nothing to practise. Throwing makes the load fail with this
    // message, where a plain return would count as a successful load of an empty page.
    if (!report) throw new Declined('当前没有题目可以练习');
    // Set before the details are asked for, so that the id survives when that request fails.
    setReportId(report);
    // Uses the local report and not report_id, because the state set above is not visible in this
    // closure until the next render.
    setInfo(
      mapRecord(PractisePaperInfoBean, await PractiseApi.getPaperDetail({ package_id, exam_id, report_id: report })),
    );
  });
  // The names serve as keys in the list below and so must differ from one another. A limit_time of
  // 0 means no limit and reads 不限, while other values go through practiseTime.
  const facts = [
    { name: '试卷总分', value: `${info.score}分` },
    { name: '作答时长', value: info.limit_time ? practiseTime(info.limit_time) : '不限' },
    { name: '总题目数', value: `${info.ques_num}题` },
    { name: '练习人数', value: `${info.practiceNum}人` },
  ];
  // The button uses replace, so going back from the questions doesn't land on this introduction,
  // whose load would start over. The number of parts is taken from the section list itself, so the
  // sentence and the rows below agree. The index can be the key of a part because the rows hold no
  // state and the list is replaced as a whole.
  return wrapWithBottomSafe(
    <View style={globalStyles.flex}>
      <HeaderView title="套卷详情" />
      <LoadDataContainerView onFetch={load}>
        <ScrollView style={styles.page} contentContainerStyle={styles.content}>
          <Text accessibilityRole="header" style={styles.name}>
            {info.name}
          </Text>
          <View style={styles.facts}>
            {facts.map(({ name, value }) => (
              <Text key={name} style={styles.fact}>{`${name}：${value}`}</Text>
            ))}
          </View>
          <View style={styles.band}>
            <Picture source={globalImages.module_practise_icon_paper_tro_left} style={styles.bandIcon} />
            <Text style={styles.bandText}>试卷介绍</Text>
            <Picture source={globalImages.module_practise_icon_paper_tro_right} style={styles.bandIcon} />
          </View>
          <Text style={styles.heading}>一、试卷结构</Text>
          <Text style={styles.text}>
            该试卷共由<Text style={{ color: globalColors.mainColor }}>{info.section.length}</Text>部分组成，其中：
          </Text>
          {info.section.map(({ name, introduce }, index) => (
            <View key={index} style={styles.section}>
              <View style={styles.dot} />
              <View style={globalStyles.flex}>
                <Text style={styles.sectionName}>{name}</Text>
                <Text style={styles.text}>{introduce}</Text>
              </View>
            </View>
          ))}
          <Text style={styles.heading}>二、试卷简介</Text>
          <Text style={styles.text}>{info.introduce}</Text>
        </ScrollView>
        <FooterButton title="进入练习" onSubmit={() => globalRouter.replace('practisePaperQuestion', { report_id })} />
      </LoadDataContainerView>
    </View>,
  );
}

/**
 * A fact takes half the width, so the four facts wrap into two rows of two.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: 'white' },
  content: { padding: 15, paddingBottom: 30 },
  name: { fontSize: 18, fontWeight: 'bold', color: globalColors.titleColor },
  facts: {
    marginTop: 15,
    padding: 15,
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: 14,
    borderRadius: 8,
    backgroundColor: globalColors.backgroundColor,
  },
  fact: { width: '50%', fontSize: 13, color: globalColors.contentColor },
  band: { marginVertical: 24, flexDirection: 'row', justifyContent: 'center', alignItems: 'center', columnGap: 8 },
  bandIcon: { width: 30, height: 12 },
  bandText: { fontSize: 16, fontWeight: 'bold', color: globalColors.titleColor },
  heading: { marginTop: 15, marginBottom: 8, fontSize: 15, fontWeight: 'bold', color: globalColors.titleColor },
  text: { fontSize: 13, lineHeight: 22, color: globalColors.contentColor },
  section: { marginTop: 12, flexDirection: 'row' },
  dot: { width: 6, height: 6, marginTop: 7, marginRight: 10, borderRadius: 3, backgroundColor: globalColors.mainColor },
  sectionName: { fontSize: 14, fontWeight: 'bold', color: globalColors.titleColor },
});
