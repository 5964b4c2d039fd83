/*
 * Lists courses ten at a time under a filter menu. The CourseListStore is built from the route's
 * parameters and holds both the menu data and the query, so a changed filter reaches the list
 * through the store. The list also asks the store for the classification, and the search head is
 * left out when the store says the courses are public.
 */
import { isPublic } from '@common/enum/CourseType';
import { COURSE_LIST_KEY } from '@common/event/eventNames';
import { usePageStore } from '@common/helper/page/usePageStore';
import type { ScreenProps } from '@common/navigation/routes';
import { DropdownMenuWrapper } from '@common/view/filter/DropdownMenuWrapper';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { SearchHeadView } from '@common/view/search/SearchHeadView';
import { CustomerServiceHelper } from '@common/view/service/CustomerServiceHelper';
import { observer } from 'mobx-react-lite';
import { CourseApi } from '../api/CourseApi';
import type { CourseItemBean } from '../bean/CourseItemBean';
import { CourseListStore } from '../store/CourseListStore';
import { CourseItemView } from '../view/CourseItemView';

/**
 * Rows may lack fields. A missing course_type becomes NaN through Number before isPublic sees it.
 */
type CourseRow = Partial<CourseItemBean>;

/**
 * page and limit come after the spread, so keys of the same name in the query cannot replace them.
 */
const load = (page: number, query: object) => CourseApi.getCourseList<CourseRow>({ ...query, page, limit: 10 });

export const CourseListScreen = observer((screen: ScreenProps<'courseList'>) => {
  const store = usePageStore(() => new CourseListStore(globalRouter.getParams(screen)));
  return wrapWithSafe(
    <>
      <HeaderView title={'courseList'.itn()} />
      {!store.isPublicCourse() && (
        <SearchHeadView
          isServer
          url="courseSearch"
          placeholder="搜索课程"
          clickServer={() => CustomerServiceHelper.choose({ 访问入口: '课程列表' })}
        />
      )}
      <DropdownMenuWrapper data={store.data}>
        <RefreshListView
          query={store.query}
          onFetch={load}
          onFetchFilters={() => store.loadClassify()}
          refreshKeys={COURSE_LIST_KEY}
          renderItem={({ item }) => <CourseItemView data={item} isOpenClass={isPublic(Number(item.course_type))} />}
        />
      </DropdownMenuWrapper>
    </>,
  );
});
