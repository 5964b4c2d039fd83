/*
 * Lists the posts of one class, with a bar to choose among them and a button to write. A choice in
 * the bar goes to the store, whose `isMine` and `params` come back to the list as its query. From
 * that query the list decides between the user's own posts and those of the class.
 */
import { usePageStore } from '@common/helper/page/usePageStore';
import type { ScreenProps } from '@common/navigation/routes';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { observer } from 'mobx-react-lite';
import { CommunityApi, type PostQuery } from '../api/CommunityApi';
import { GroupType, RefreshKey } from '../enum/communityEnums';
import { ClassesCommunityStore } from '../store/ClassesCommunityStore';
import { CommunityRefreshKey } from '../store/refreshCommunity';
import { CommunityPlate } from '../view/CommunityPlate';
import { PostType } from '../view/PostType';
import { CommunityItem } from '../view/post/CommunityItem';

const { CLASSESCOMMUNITY } = RefreshKey;

/** What the students of a class tell each other. */
export const ClassesCommunityScreen = observer((screen: ScreenProps<'classesCommunity'>) => {
  // Without a `group_id` in the route the store works with 0.
  const store = usePageStore(() => new ClassesCommunityStore(globalRouter.getParams(screen).group_id ?? 0));
  // Reading these while rendering lets the observer follow them: a new choice renders the page
  // again and gives the list a new query.
  const { groupId, menu, isMine, params } = store;
  return wrapWithSafe(
    <>
      <HeaderView title={'classesCommunity'.itn()} />
      <CommunityPlate data={menu} groupId={groupId} onSelect={(choice) => store.onSelect(choice)} />
      <RefreshListView
        query={{ isMine, params }}
        onFetch={(page, query: { isMine: boolean; params: PostQuery }) =>
          query.isMine ? CommunityApi.getMyPost(page, query.params) : CommunityApi.getPostList(page, query.params)
        }
        onFetchFilters={() => store.getMenu()}
        refreshKeys={CommunityRefreshKey[CLASSESCOMMUNITY]}
        renderItem={({ item }) => <CommunityItem innerDetail={item} refreshKey={CLASSESCOMMUNITY} />}
      />
      <PostType groupId={groupId} groupType={GroupType.CLASSES} />
    </>,
  );
});
