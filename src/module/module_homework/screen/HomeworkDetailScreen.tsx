/*
 * Loads one homework by the id from the route, lists its facts as rows and offers a single button.
 * The status in the reply decides whether that button leads to the questions or to the report.
 * Both pages get the id of the route, not one from the reply.
 */
import { mapRecord } from '@common/helper/load/mapRecord';
import { schoolTime } from '@common/helper/value/date';
import type { ScreenProps } from '@common/navigation/routes';
import { orGone } from '@common/network/failures';
import { StyleSheet, Text } from '@common/ui';
import { FooterButton } from '@common/view/bar/FooterButton';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { HomeworkApi } from '../api/HomeworkApi';
import { HomeworkBean, isOpen } from '../bean/homeworkRecords';

/** What a homework asks, and the way into it. */
export function HomeworkDetailScreen(screen: ScreenProps<'homeworkDetail'>) {
  const { id = 0 } = globalRouter.getParams(screen);
  // The rows are worked out on the first render too, before any reply, so a blank record stands in
  // until then.
  const [detail, setDetail] = useState(() => new HomeworkBean());
  // The keys are both the labels and the React keys, and their order here is the order on the
  // page. With `is_set_score` 1 the total is a dash whatever `score` says; with 2 and a score of
  // '100' it reads 100.
  const rows = {
    所属课程: detail.title,
    所属课时: detail.periods_name || '-',
    截止时间: schoolTime(detail.end_time, 'yyyy.MM.dd hh:mm:ss'),
    题目数量: detail.ques_count,
    作业总分: detail.is_set_score === 1 ? '-' : detail.score,
    作业备注: detail.hw_remark,
  };
  // The button goes by the status at the time of loading. If the homework has been handed in
  // since, the answer page asks for the card again and refuses it there.
  return wrapWithBottomSafe(
    <View style={globalStyles.flex}>
      <HeaderView title={'homeworkDetail'.itn()} />
      <LoadDataContainerView
        onFetch={() => orGone(HomeworkApi.getDetail(id), '作业不存在')}
        onLoadSuccess={(reply) => setDetail(mapRecord(HomeworkBean, reply))}
      >
        <ScrollView style={styles.page}>
          <Text accessibilityRole="header" style={styles.name}>
            {detail.hw_name}
          </Text>
          {Object.entries(rows).map(([label, value]) => (
            <View key={label} style={styles.row}>
              <Text style={styles.label}>{label}</Text>
              <Text style={styles.value}>{value}</Text>
            </View>
          ))}
        </ScrollView>
        {isOpen(detail.status) ? (
          <FooterButton title="立即答题" onSubmit={() => globalRouter.push('answer', { id })} />
        ) : (
          <FooterButton title="查看详情" onSubmit={() => globalRouter.push('homeworkReport', { id })} />
        )}
      </LoadDataContainerView>
    </View>,
  );
}

/**
 * Label and value share a line height of 22, so a label stays level with the first line of a long
 * remark.
 */
const styles = StyleSheet.create({
  page: { flex: 1, padding: 15, backgroundColor: 'white' },
  name: { marginBottom: 8, fontSize: 18, fontWeight: 'bold', color: globalColors.titleColor },
  row: { paddingVertical: 8, flexDirection: 'row' },
  label: { width: 80, fontSize: 14, lineHeight: 22, color: globalColors.supportColor },
  value: { flex: 1, fontSize: 14, lineHeight: 22, color: globalColors.titleColor },
});
