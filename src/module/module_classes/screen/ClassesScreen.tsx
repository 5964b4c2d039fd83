/*
 * Lists the classes for sale, page by page, under a filter menu. `store.classify` links the two:
 * the menu works on it, and its `query` goes into the list's requests. `loadAttributes` supplies
 * the filters, and `load` stands between list and API to mark entries.
 */
import { COURSE_LIST_KEY } from '@common/event/eventNames';
import { listOf } from '@common/helper/load/listOf';
import { usePageStore } from '@common/helper/page/usePageStore';
import { DropdownMenuWrapper } from '@common/view/filter/DropdownMenuWrapper';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { observer } from 'mobx-react-lite';
import { ClassesApi } from '../api/ClassesApi';
import { ClassesListStore } from '../store/ClassesListStore';
import { ClassesItem } from '../view/ClassesItem';

/**
 * The mark goes to the last entry of each page, not of the whole list, and is written into the
 * entry itself. On an empty page it lands on a throwaway object, so nothing fails.
 */
async function load(page: number, query: object) {
  const reply = await ClassesApi.getClassesList({ page, ...query });
  Object.assign(listOf(reply?.list).at(-1) ?? {}, { isLastItem: true });
  return reply;
}

/** The classes that the school sells. */
export const ClassesScreen = observer(() => {
  const store = usePageStore(() => new ClassesListStore());
  return wrapWithSafe(
    <>
      <HeaderView title={'classes'.itn()} />
      <DropdownMenuWrapper data={store.classify}>
        <RefreshListView
          query={store.classify.query}
          onFetch={load}
          onFetchFilters={() => store.loadAttributes()}
          refreshKeys={COURSE_LIST_KEY}
          renderItem={({ item }) => <ClassesItem data={item} />}
        />
      </DropdownMenuWrapper>
    </>,
  );
});
