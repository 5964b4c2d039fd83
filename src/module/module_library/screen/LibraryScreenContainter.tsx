/*
 * Shows the library as a list under a filter menu. The store owns the menu and derives
 * `store.query` from the choice in it. The list gets that query and hands it back to `onFetch`
 * together with the page number, and it also has the menu filled through `onFetchFilters`.
 */
import { usePageStore } from '@common/helper/page/usePageStore';
import { DropdownMenuWrapper } from '@common/view/filter/DropdownMenuWrapper';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { observer } from 'mobx-react-lite';
import { LibraryApi, type LibraryQuery } from '../api/LibraryApi';
import { LibraryStore } from '../store/LibraryStore';
import { LibraryComponent } from '../view/LibraryComponent';

/** The files that the school publishes. */
export const LibraryScreenContainter = observer(() => {
  // `store.query` is read while drawing, so `observer` can pass a changed choice on to the list.
  const store = usePageStore(() => new LibraryStore());
  return wrapWithSafe(
    <>
      <HeaderView title={'library'.itn()} />
      <DropdownMenuWrapper data={store.menu}>
        <RefreshListView
          query={store.query}
          onFetch={(page, query: LibraryQuery) => LibraryApi.getLibraryList({ page, ...query })}
          onFetchFilters={() => store.getMenu()}
          renderItem={({ item }) => <LibraryComponent data={item} />}
        />
      </DropdownMenuWrapper>
    </>,
  );
});
