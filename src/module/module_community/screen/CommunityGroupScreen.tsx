/*
 * Shows two lists of groups under tabs, each with its own request. Both listen to `GroupListKey`,
 * so a group that is joined or left in one of them brings both up to date.
 */
import { refreshList } from '@common/event/refresh';
import { StyleSheet, Tabs } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { View } from 'react-native';
import { CommunityApi } from '../api/CommunityApi';
import { GroupListKey } from '../store/refreshCommunity';
import { GroupItem } from '../view/GroupItem';

/**
 * For page 1 the first list sends no query, for page 2 it sends `{ page: 2 }`. The titles also
 * serve as React keys and must differ.
 */
const tabs = [
  // Some schools send all groups at once, and know no pages.
  { title: '全部圈子', onFetch: (page: number) => CommunityApi.getCommunityGroup(page > 1 ? { page } : undefined) },
  { title: '我的圈子', onFetch: (page: number) => CommunityApi.getMyGroup(page) },
];

/** All interest groups, and those that the user is in. */
export const CommunityGroupScreen = () =>
  wrapWithBottomSafe(
    <View style={styles.page}>
      <HeaderView title={'groupList'.itn()} />
      <Tabs tabs={tabs}>
        {tabs.map(({ title, onFetch }) => (
          <RefreshListView
            key={title}
            onFetch={onFetch}
            refreshKeys={GroupListKey}
            renderItem={({ item }) => <GroupItem data={item} updateList={() => refreshList(GroupListKey)} />}
          />
        ))}
      </Tabs>
    </View>,
  );

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'white' } });
