import { formatTime } from '@common/helper/date';
import { formatSeconds } from '@common/helper/duration';
import type { ScreenProps } from '@common/navigation/routes';
import { Button, StyleSheet, Text } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { View } from 'react-native';
import { ExamApi } from '../api/ExamApi';

/** Every attempt at an exam. */
export function PractiseExamRecordScreen(screen: ScreenProps<'practiseExamRecord'>) {
  const { id = 0, title } = globalRouter.getParams(screen);
  return wrapWithSafe(
    <>
      <HeaderView title={'practiseExamRecord'.itn()} />
      <RefreshListView
        enableLoadMore={false}
        onFetch={() => ExamApi.getTestRecrod(id)}
        ListHeaderComponent={<Text style={styles.title}>{title}</Text>}
        ListFooterComponent={<Text style={styles.note}>考试报告以最后一次考试成绩为准</Text>}
        renderItem={({ item }) => (
          <View style={styles.card}>
            <View style={globalStyles.flex}>
              <Text style={styles.text}>{`交卷时间：${formatTime(item.submit_time)}`}</Text>
              <Text style={styles.text}>{`作答时长：${formatSeconds(item.answer_time)}`}</Text>
            </View>
            <Button type="ghost" size="small" onPress={() => globalRouter.push('practiseExamReport', { id: item.id })}>
              查看报告
            </Button>
          </View>
        )}
      />
    </>,
  );
}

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
  note: { margin: 15, fontSize: 12, textAlign: 'center', color: globalColors.supportColor },
});
