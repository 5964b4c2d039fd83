/*
 * Loads one post and shows it with the same item that the lists use. The store's `load` fetches
 * the replies and `loadingSuccess` turns them into `postDetail`; until then the scroll view stays
 * empty. The item is told that it stands on the post's own page.
 */
import { usePageStore } from '@common/helper/page/usePageStore';
import type { ScreenProps } from '@common/navigation/routes';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { ShareButton } from '@common/view/share/ShareButton';
import { observer } from 'mobx-react-lite';
import { ScrollView } from 'react-native';
import { RefreshKey } from '../enum/communityEnums';
import { PostDetailStore } from '../store/PostDetailStore';
import { CommunityRefreshKey } from '../store/refreshCommunity';
import { CommunityItem } from '../view/post/CommunityItem';

const POST = 4;
const { POSTDETAILKEY } = RefreshKey;

/** One post, whole. */
export const CommunityPostDetailScreen = observer((screen: ScreenProps<'communityPostDetail'>) => {
  // The store reads the route itself, so its `postId` can go to the share button before the post
  // has arrived.
  const store = usePageStore(() => new PostDetailStore(screen));
  return wrapWithSafe(
    <>
      <HeaderView title={'postDetail'.itn()} rightView={<ShareButton id={store.postId} type={POST} />} />
      <LoadDataContainerView
        loadsOnce
        onFetch={() => store.load()}
        onLoadSuccess={(replies) => store.loadingSuccess(replies)}
        refreshKeys={CommunityRefreshKey[POSTDETAILKEY]}
      >
        <ScrollView>
          {store.postDetail && <CommunityItem innerDetail={store.postDetail} refreshKey={POSTDETAILKEY} />}
        </ScrollView>
      </LoadDataContainerView>
    </>,
  );
});
