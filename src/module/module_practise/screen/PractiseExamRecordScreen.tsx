/*
 * Lists the attempts at one exam with their hand-in time and duration, and leads from an attempt
 * to its report. The whole list arrives in one reply and replaces the state, also on a refresh, so
 * nothing is appended or merged.
 */
import { formatTime } from '@common/helper/value/date';
import { formatSeconds } from '@common/helper/value/duration';
import type { ScreenProps } from '@common/navigation/routes';
import { Button, StyleSheet, Text } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { useState } from 'react';
import { View } from 'react-native';
import { ExamApi } from '../api/ExamApi';
import type { ExamRecord } from '../bean/examRecords';
import { ExamNote } from '../view/exam/ExamNote';

/** Every attempt at an exam. */
export function PractiseExamRecordScreen(screen: ScreenProps<'practiseExamRecord'>) {
  // `id` is the exam's number, while the `id` passed on to the report page is the attempt's. The
  // title comes only from the page that opened this one; without it the heading stays empty, as
  // the reply is not searched for a name.
  const { id = 0, title } = globalRouter.getParams(screen);
  const [records, setRecords] = useState<ExamRecord[]>([]);
  // Without attempts only the heading and the note remain. The records are keyed by their own
  // number, which must be unique within the list.
  return wrapWithSafe(
    <>
      <HeaderView title={'practiseExamRecord'.itn()} />
      <LoadDataContainerView
        enableRefresh
        onFetch={() => ExamApi.getTestRecrod(id)}
        onLoadSuccess={(attempts) => setRecords(attempts)}
      >
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        {records.map((record) => (
          <View key={record.id} style={styles.card}>
            <View style={globalStyles.flex}>
              <Text style={styles.text}>{`交卷时间：${formatTime(record.submit_time)}`}</Text>
              <Text style={styles.text}>{`作答时长：${formatSeconds(record.answer_time)}`}</Text>
            </View>
            <Button
              type="ghost"
              size="small"
              onPress={() => globalRouter.push('practiseExamReport', { id: record.id })}
            >
              查看报告
            </Button>
          </View>
        ))}
        <ExamNote text="考试报告以最后一次考试成绩为准" style={styles.note} />
      </LoadDataContainerView>
    </>,
  );
}

/**
 * The title and the note carry their own margins because they stand beside the cards, with no
 * padded box around them all.
 */
const styles = StyleSheet.create({
  title: { margin: 15, marginBottom: 0, fontSize: 16, fontWeight: 'bold', color: globalColors.titleColor },
  card: {
    marginTop: 10,
    marginHorizontal: 15,
    padding: 15,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 8,
    backgroundColor: 'white',
  },
  text: { fontSize: 13, lineHeight: 24, color: globalColors.contentColor },
  note: { margin: 15 },
});
