import { usePageStore } from '@common/helper/page/usePageStore';
import { DropdownMenuWrapper } from '@common/view/filter/DropdownMenuWrapper';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { SearchHeadView } from '@common/view/search/SearchHeadView';
import { observer } from 'mobx-react-lite';
import { DemoApi } from '../api/DemoApi';
import { CourseFiltersStore } from '../store/CourseFiltersStore';

/** How a list page is written: the filters say what is asked for, and the list follows. */
export const FilteredListScreen = observer(() => {
  const store = usePageStore(() => new CourseFiltersStore());
  const CourseRow = globalComponentManager.get('course_item_view');
  return wrapWithSafe(
    <>
      <HeaderView title="课程" />
      <SearchHeadView url="courseSearch" placeholder="搜索课程" />
      <DropdownMenuWrapper data={store.filters}>
        <RefreshListView
          query={store.filters.query}
          onFetch={DemoApi.getCourses}
          onFetchFilters={() => store.load()}
          renderItem={({ item }) => <CourseRow data={item} />}
        />
      </DropdownMenuWrapper>
    </>,
  );
});
