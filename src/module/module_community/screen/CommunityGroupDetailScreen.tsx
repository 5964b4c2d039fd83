/*
 * Shows a group's details, a bar of plates and the group's posts in one list. The store loads all
 * three and holds the choice made in the bar, which reaches the list as `query`. When the user
 * joins or leaves, the header has the store renew itself, and `isJoin` then decides whether the
 * button for writing is there.
 */
import { usePageStore } from '@common/helper/page/usePageStore';
import type { ScreenProps } from '@common/navigation/routes';
import { isWeb } from '@common/style/device';
import { HeaderView } from '@common/view/header/HeaderView';
import { observer } from 'mobx-react-lite';
import { GroupType, RefreshKey } from '../enum/communityEnums';
import { GroupDetailStore } from '../store/GroupDetailStore';
import { CommunityRefreshKey } from '../store/refreshCommunity';
import { CommunityPlate } from '../view/CommunityPlate';
import { GroupDetailHeader } from '../view/GroupDetailHeader';
import { PostType } from '../view/PostType';
import { CommunityItem } from '../view/post/CommunityItem';
import { StickListView } from '../view/StickListView';

/**
 * Picks the refresh keys of the list and also goes to its items, so both speak of the same page.
 */
const { COMMUNITYDETAILKEY } = RefreshKey;

/** An interest group with its posts. Only its members write there. */
export const CommunityGroupDetailScreen = observer((screen: ScreenProps<'communityGroupDetail'>) => {
  // The list gets `store.getPosts` without an arrow function around it, so that method must not
  // depend on how it is called.
  const store = usePageStore(() => new GroupDetailStore(globalRouter.getParams(screen).id ?? 0));
  return wrapWithSafe(
    <>
      <HeaderView title={'communityGroupDetail'.itn()} />
      <StickListView
        query={store.params}
        keepsRows={isWeb()}
        onFetch={store.getPosts}
        onFetchFilters={() => store.init()}
        refreshKeys={CommunityRefreshKey[COMMUNITYDETAILKEY]}
        renderTop={() => <GroupDetailHeader detail={store.detail} onUserAddChange={() => store.renew()} />}
        renderStick={() => (
          <CommunityPlate data={store.menu} needFilterButton onSelect={(choice) => store.onSelect(choice)} />
        )}
        renderItem={({ item }) => <CommunityItem innerDetail={item} refreshKey={COMMUNITYDETAILKEY} />}
      />
      {store.isJoin && <PostType groupId={store.id} groupType={GroupType.COMMUNITY} />}
    </>,
  );
});
