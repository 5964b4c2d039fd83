import { COMMUNITY_LIST_KEY } from '@common/event/eventNames';
import { refreshList } from '@common/event/refresh';
import { RefreshKey } from '../enum/communityEnums';

/** The events that load the posts of a page again. */
export const CommunityRefreshKey = {
  [RefreshKey.COMMUNITYKEY]: COMMUNITY_LIST_KEY,
  [RefreshKey.COMMUNITYDETAILKEY]: 'communityDetail',
  [RefreshKey.POSTDETAILKEY]: 'postDetail',
  [RefreshKey.CLASSESCOMMUNITY]: 'classesCommunity',
  [RefreshKey.MYCOMMUNITY]: 'myCommunity',
};

/** Both lists of groups load again: the user has joined or left one of them. */
export const GroupListKey = 'groupList';
/** The user's groups load again where the user left one of them. */
export const MyCommunityAddGroup = 'MyCommunityAddGroup';

export const CommunityPostHelper = {
  /** There is a post more or less: every list of posts loads again. */
  RefreshList() {
    const { CLASSESCOMMUNITY, COMMUNITYDETAILKEY, MYCOMMUNITY, COMMUNITYKEY } = RefreshKey;
    for (const list of [CLASSESCOMMUNITY, COMMUNITYDETAILKEY, MYCOMMUNITY, COMMUNITYKEY]) {
      refreshList(CommunityRefreshKey[list]);
    }
  },
};
