/*
 * Lists the news page by page under a menu of categories. `NewsListStore` owns the menu and
 * derives the query from it; the list takes that query and hands it to `onFetch`, which adds the
 * page number. The categories come in through the list's `onFetchFilters`.
 */
import { usePageStore } from '@common/helper/page/usePageStore';
import type { ScreenProps } from '@common/navigation/routes';
import { SplitLine } from '@common/view/bar/SplitLine';
import { DropdownMenuWrapper } from '@common/view/filter/DropdownMenuWrapper';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { observer } from 'mobx-react-lite';
import { NewsApi } from '../api/NewsApi';
import { NewsListStore } from '../store/NewsListStore';
import { NewsItemView } from '../view/NewsItemView';

/** What the school has to tell. */
export const NewsListViewContainer = observer((screen: ScreenProps<'news'>) => {
  const store = usePageStore(() => new NewsListStore(globalRouter.getParams(screen).recommend));
  // `store.query` is read while drawing, so that `observer` can follow the chosen category.
  return wrapWithSafe(
    <>
      <HeaderView title={'news'.itn()} />
      <DropdownMenuWrapper data={store.data}>
        <RefreshListView
          query={store.query}
          onFetch={(page, query: NewsListStore['query']) => NewsApi.getNewsList({ page, ...query })}
          onFetchFilters={() => store.loadClassify()}
          ItemSeparatorComponent={SplitLine}
          renderItem={({ item }) => <NewsItemView data={item} />}
        />
      </DropdownMenuWrapper>
    </>,
  );
});
