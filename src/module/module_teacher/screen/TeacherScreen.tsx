/*
 * Lists teachers page by page, with drop-down filters and a way to the search page. `TeacherStore`
 * starts from the route's `recommend` and supplies both the filters in `data` and the
 * `queryParams` of the list. `onFetch` joins the page number with that query for `getTeacherList`,
 * while `onFetchFilters` has the store load the filters.
 */
import { usePageStore } from '@common/helper/page/usePageStore';
import type { ScreenProps } from '@common/navigation/routes';
import { DropdownMenuWrapper } from '@common/view/filter/DropdownMenuWrapper';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { SearchHeadView } from '@common/view/search/SearchHeadView';
import { observer } from 'mobx-react-lite';
import { TeacherApi, type TeacherQuery } from '../api/TeacherApi';
import { TeacherStore } from '../store/TeacherStore';
import { TeacherItem } from '../view/TeacherItem';

export const TeacherScreen = observer((screen: ScreenProps<'teacher'>) => {
  const store = usePageStore(() => new TeacherStore(globalRouter.getParams(screen).recommend));
  return wrapWithSafe(
    <>
      <HeaderView title={'teacher'.itn()} />
      <SearchHeadView url="teacherSearch" placeholder="搜索名师关键字" />
      <DropdownMenuWrapper data={store.data}>
        <RefreshListView
          query={store.queryParams}
          onFetch={(page, query: TeacherQuery) => TeacherApi.getTeacherList({ page, ...query })}
          onFetchFilters={() => store.getTab()}
          renderItem={({ item }) => <TeacherItem data={item} />}
        />
      </DropdownMenuWrapper>
    </>,
  );
});
