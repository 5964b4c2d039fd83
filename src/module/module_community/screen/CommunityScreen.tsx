/*
 * Shows posts from all interest groups below a row of groups and a bar for plate and order. The
 * store's `init` loads what the bar and the row need, and a choice in the bar changes
 * `store.params`. These go to the list as its query, so the posts load anew while the groups stay.
 */
import { COMMUNITY_LIST_KEY } from '@common/event/eventNames';
import { usePageStore } from '@common/helper/page/usePageStore';
import { isWeb } from '@common/style/device';
import { HeaderView } from '@common/view/header/HeaderView';
import { observer } from 'mobx-react-lite';
import { CommunityApi } from '../api/CommunityApi';
import { RefreshKey } from '../enum/communityEnums';
import { CommunityStore } from '../store/CommunityStore';
import { CommunityGroupView } from '../view/CommunityGroupView';
import { CommunityPlate } from '../view/CommunityPlate';
import { CommunityItem } from '../view/post/CommunityItem';
import { StickListView } from '../view/StickListView';

/** What is going on in all interest groups. */
export const CommunityScreen = observer(() => {
  // The store starts with a query of its own: before any choice the posts are asked for with
  // `tab=hot&group_type=2`. The list calls `getPostList` directly with page and query.
  const store = usePageStore(() => new CommunityStore());
  return wrapWithSafe(
    <>
      <HeaderView title={'community'.itn()} />
      <StickListView
        query={store.params}
        keepsRows={isWeb()}
        onFetch={CommunityApi.getPostList}
        onFetchFilters={() => store.init()}
        refreshKeys={COMMUNITY_LIST_KEY}
        renderTop={() => <CommunityGroupView groupList={store.groupList} />}
        renderStick={() => (
          <CommunityPlate data={store.menu} needFilterButton onSelect={(choice) => store.onSelect(choice)} />
        )}
        renderItem={({ item }) => <CommunityItem innerDetail={item} refreshKey={RefreshKey.COMMUNITYKEY} />}
      />
    </>,
  );
});
