/*
 * Puts four lists under tabs: posts the user wrote, took part in and collected, and the user's
 * groups. The three lists of posts differ only in their request and refresh together; the groups
 * have a key of their own, so joining or leaving one loads only that list again.
 */
import { refreshList } from '@common/event/refresh';
import { Tabs } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { CommunityApi } from '../api/CommunityApi';
import { GroupType, RefreshKey } from '../enum/communityEnums';
import { CommunityRefreshKey, MyCommunityAddGroup } from '../store/refreshCommunity';
import { GroupItem } from '../view/GroupItem';
import { CommunityItem } from '../view/post/CommunityItem';

const { MYCOMMUNITY } = RefreshKey;

/**
 * Narrows all four lists to interest groups, as `group_type=2`.
 */
const query = { group_type: GroupType.COMMUNITY };

/**
 * Tabs and lists are both made from this array, with the groups added last in both, so their order
 * agrees. Each function must take page and query in this order.
 */
const posts = [
  { title: '我发表的', onFetch: CommunityApi.getMyPost },
  { title: '我参与的', onFetch: CommunityApi.getMyParticipate },
  { title: '我收藏的', onFetch: CommunityApi.getCollect },
];

/** What the user has to do with the interest groups. */
export const MyCommunityScreen = () =>
  wrapWithSafe(
    <>
      <HeaderView title={'myCommunity'.itn()} />
      <Tabs tabs={[...posts, { title: '我的圈子' }]} tabBarBackgroundColor="white">
        {posts.map(({ title, onFetch }) => (
          <RefreshListView
            key={title}
            onFetch={(page) => onFetch(page, query)}
            refreshKeys={CommunityRefreshKey[MYCOMMUNITY]}
            renderItem={({ item }) => <CommunityItem innerDetail={item} refreshKey={MYCOMMUNITY} />}
          />
        ))}
        <RefreshListView
          onFetch={(page) => CommunityApi.getMyGroup(page, query)}
          refreshKeys={MyCommunityAddGroup}
          renderItem={({ item }) => <GroupItem data={item} updateList={() => refreshList(MyCommunityAddGroup)} />}
        />
      </Tabs>
    </>,
  );
