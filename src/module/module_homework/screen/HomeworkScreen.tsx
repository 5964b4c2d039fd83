/*
 * Shows a class's homework in six tabs, one list for each status and one for everything, with the
 * counts in the tab titles. The counts are loaded first, by the container around the tabs, and
 * each list then fetches its own rows. The search head stands outside that container, so it does
 * not depend on the counts.
 */
import { mapRecord } from '@common/helper/load/mapRecord';
import type { ScreenProps } from '@common/navigation/routes';
import { StyleSheet, Tabs } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { SearchHeadView } from '@common/view/search/SearchHeadView';
import { useState } from 'react';
import { View } from 'react-native';
import { HomeworkApi } from '../api/HomeworkApi';
import { HomeworkCounts } from '../bean/homeworkRecords';
import { HomeworkListView } from '../view/HomeworkListView';

/**
 * Titles and pages are both mapped from this array, so its order is the order of the tabs.
 * `status` goes to the list request, `count` names the field of `HomeworkCounts` shown beside the
 * name.
 */
const kinds: { name: string; status: number; count: keyof HomeworkCounts }[] = [
  { name: '待提交', status: 1, count: 'no_submit_num' },
  { name: '待批改', status: 2, count: 'submit_num' },
  { name: '已批改', status: 3, count: 'correction_num' },
  { name: '已过期', status: 4, count: 'expired_num' },
  { name: '已撤回', status: 5, count: 'callback_num' },
  { name: '全部', status: 0, count: 'total_num' },
];

/** The homework that teachers have set in the student's classes. */
export function HomeworkScreen(screen: ScreenProps<'homework'>) {
  const { classId = 0 } = globalRouter.getParams(screen);
  const [counts, setCounts] = useState(() => new HomeworkCounts());
  // A count of 0 leaves the bare name: 3 gives 待提交(3), 0 gives 待提交. The titles are built in each
  // render, so they follow `setCounts`.
  const tabs = kinds.map(({ name, count }) => ({ title: counts[count] ? `${name}(${counts[count]})` : name }));
  return wrapWithSafe(
    <>
      <HeaderView title={'myHomework'.itn()} />
      <View style={globalStyles.flex}>
        <LoadDataContainerView
          onFetch={() => HomeworkApi.listNum(classId)}
          onLoadSuccess={(loaded) => setCounts(mapRecord(HomeworkCounts, loaded))}
        >
          <Tabs tabs={tabs} maxPages={4} tabBarBackgroundColor="white">
            {kinds.map(({ status }) => (
              <HomeworkListView key={status} status={status} classId={classId} />
            ))}
          </Tabs>
        </LoadDataContainerView>
        <SearchHeadView url="homeworkSearch" placeholder="请输入课程关键字 " style={styles.search} />
      </View>
    </>,
  );
}

/** Below the tabs; the pages leave room for it. */
const styles = StyleSheet.create({ search: { position: 'absolute', top: 44, left: 0, right: 0 } });
