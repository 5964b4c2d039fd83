/*
 * Lists the student's exams page by page, narrowed by a status tab and a checkbox. Both filters
 * live in one `query` object, which is handed to the list and comes back to `onFetch` with the
 * page number. The tabs share a single list, so switching a tab changes the query and not the
 * view.
 */
import { StyleSheet, Tabs, Text } from '@common/ui';
import { CheckboxItem } from '@common/view/form/CheckboxItem';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { useState } from 'react';
import { View } from 'react-native';
import { ExamApi } from '../api/ExamApi';
import { MineExamItem } from '../view/exam/MineExamItem';

/** Their places are the server's numbers. */
const filters = ['全部', '待考试', '待批阅', '已完成', '已过期'].map((title) => ({ title }));

/** The exams of the student's courses. */
export function PractiseExamMineScreen() {
  // Starts on the first tab with the checkbox ticked. Pressing the third tab gives `{ status: 2,
  // is_hidden: 1 }`: both handlers spread the old query so that the other filter survives.
  const [query, setQuery] = useState({ status: 0, is_hidden: 1 });
  return wrapWithSafe(
    <>
      <HeaderView title={'practiseExamMine'.itn()} />
      <Tabs
        tabs={filters}
        maxPages={5}
        tabBarBackgroundColor="white"
        onChange={(_filter, status) => setQuery({ ...query, status })}
      >
        <View style={globalStyles.flex}>
          <CheckboxItem
            checked={query.is_hidden === 1}
            style={styles.hide}
            onChange={(isHidden) => setQuery({ ...query, is_hidden: isHidden ? 1 : 0 })}
          >
            <Text style={styles.hideText}>隐藏尚未达成考试条件的考试</Text>
          </CheckboxItem>
          <RefreshListView
            query={query}
            onFetch={(page, { status, is_hidden }: typeof query) => ExamApi.getMineExam(status, is_hidden, page)}
            renderItem={({ item }) => <MineExamItem data={item} />}
          />
        </View>
      </Tabs>
    </>,
  );
}

const styles = StyleSheet.create({
  hide: { paddingVertical: 12, backgroundColor: 'transparent' },
  hideText: { fontSize: 13, color: globalColors.contentColor },
});
