/*
 * Draws the home page as one list of mixed blocks. The page's store loads the reply and turns it
 * into rows; blockKind then sorts each row by its data type, and that kind decides both the view
 * and the item type given to the list. Header, list and floating service share the one store, and
 * the service waits until the store is filled. Work for the whole life of the page is kept apart
 * from work that is repeated at each focus.
 */
import { EventListenerHelper } from '@common/event/EventListenerHelper';
import { INDEXSCREEN_REFRESH, LoginEvent } from '@common/event/eventNames';
import { usePageStore } from '@common/helper/page/usePageStore';
import { isWeb } from '@common/style/device';
import { AppDownloadHeader } from '@common/view/advert/AppDownloadHeader';
import { RefreshFooterView } from '@common/view/list/RefreshFooterView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { RefreshState } from '@common/view/list/RefreshState';
import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect } from 'react';
import { blockKind, type HomeRow } from '../store/convertIndexData';
import { countInstallation } from '../store/countInstallation';
import { HomePageStore } from '../store/HomePageStore';
import { offerExamGoals } from '../store/offerExamGoals';
import { openMore } from '../store/openMore';
import { EmptyView } from '../view/EmptyView';
import { FloatingService } from '../view/FloatingService';
import { IndexHeader } from '../view/IndexHeader';
import { IndexPlaceholder } from '../view/IndexPlaceholder';
import { ItemTypeMap } from '../view/ItemTypeMap';
import { SearchBarView } from '../view/SearchBarView';
import { useAdvert } from '../view/useAdvert';
import { watchClipboard } from '../view/watchClipboard';

/**
 * Exam goals are offered at once and again after each HomeLoginSuccess. On the web it returns
 * before installations are counted and the clipboard is watched, so there the cleanup has just the
 * login listener to remove.
 */
function welcome() {
  offerExamGoals();
  const login = EventListenerHelper.addEventListener(LoginEvent.HomeLoginSuccess, offerExamGoals);
  if (isWeb()) return () => login.remove();
  countInstallation();
  const stopWatching = watchClipboard();
  return () => {
    login.remove();
    stopWatching();
  };
}

/**
 * Runs at each focus, so the unread messages are loaded anew each time. The returned function
 * stops the banner as soon as another page comes in front.
 */
function onFocus() {
  const { indexStore } = globalStore;
  indexStore.setIsBannerAuto(true);
  indexStore.loadUnRadMsg();
  return () => indexStore.setIsBannerAuto(false);
}

function renderRow({ item }: { item: HomeRow }) {
  // A kind without an entry in the map falls back to EmptyView; rendering undefined would make
  // React throw.
  const Row = ItemTypeMap.get(blockKind(item.dataType)) ?? EmptyView;
  return <Row data={item} moreClick={openMore} />;
}

/** `errorText`: the school's own words, where it has refused. */
const Failure = ({ errorText, onPress }: { errorText?: string; onPress?(): void }) => (
  <RefreshFooterView
    footRefreshState={RefreshState.Failure}
    failureText={errorText && `${errorText}，点击重新加载`}
    onRetryLoading={onPress}
  />
);

/** The school's home page: what a student sees first. */
export const IndexScreen = observer(() => {
  const store = usePageStore(() => new HomePageStore());
  useEffect(welcome, []);
  // useFocusEffect starts over when it gets a new function. Without useCallback each render would
  // stop and start the banner and load the messages again.
  useFocusEffect(useCallback(onFocus, []));
  useAdvert();

  return wrapWithSafe(
    <>
      <AppDownloadHeader />
      <SearchBarView />
      <RefreshListView<HomeRow>
        onFetch={store.load}
        resultCovertToList={store.show}
        refreshKeys={INDEXSCREEN_REFRESH}
        enableLoadMore={false}
        showEmptyView={false}
        placeHolderProps={{ initView: IndexPlaceholder, errorView: Failure }}
        ListHeaderComponent={<IndexHeader store={store} />}
        getItemType={({ dataType }) => blockKind(dataType)}
        renderItem={renderRow}
      />
      {store.isFilled && <FloatingService store={store} />}
    </>,
  );
});
