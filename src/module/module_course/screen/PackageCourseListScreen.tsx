/*
 * Shows course packages as a paged list with a single filter, their category. loadMenu turns the
 * categories into one tab, which is offered to the FilterMenu in state once they have loaded. The
 * query of the menu and the route's recommend value together form the query of the list, and load
 * sends it with the page number.
 */
import { listOf } from '@common/helper/load/listOf';
import type { ScreenProps } from '@common/navigation/routes';
import { StyleSheet } from '@common/ui';
import { DropdownMenuWrapper } from '@common/view/filter/DropdownMenuWrapper';
import { FilterMenu } from '@common/view/filter/FilterMenu';
import type { FilterTab } from '@common/view/filter/FilterTab';
import { menuOf } from '@common/view/filter/menus';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { SearchHeadView } from '@common/view/search/SearchHeadView';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { CourseApi } from '../api/CourseApi';
import type { CoursePackageBean } from '../bean/CoursePackageBean';
import { CoursePackageView } from '../view/CoursePackageView';

async function loadMenu(): Promise<FilterTab[]> {
  const categories = listOf(await CourseApi.packageCourseClassify());
  // The menu expects a text for each option, so { id: 4, classify_name: 'A' } becomes { id: 4,
  // text: 'A' }.
  const options = categories.map(({ id, classify_name }) => ({ id, text: classify_name }));
  // An array of one, because the menu is offered a list of tabs. The chosen id is meant for the
  // classify_id key of the query.
  return [menuOf('', 'classify_id', options)];
}

/**
 * The query is spread last, so a page key inside it would replace the number given by the list.
 */
const load = (page: number, query: object) =>
  CourseApi.coursePackageFilterList<Partial<CoursePackageBean>>({ page, ...query });

/** Packages of courses. */
export const PackageCourseListScreen = observer((screen: ScreenProps<'coursePackage'>) => {
  // Without the parameter the request still carries recommend, with the value 0.
  const { recommend = 0 } = globalRouter.getParams(screen);
  // Held in state so that a new render keeps the menu and the category chosen in it.
  const [menu] = useState(() => new FilterMenu());
  return wrapWithSafe(
    <>
      <HeaderView title={'coursePackage'.itn()} />
      <SearchHeadView url="packageCourseSearch" placeholder="搜索课程包关键字" />
      <LoadDataContainerView onFetch={loadMenu} onLoadSuccess={(tabs) => menu.offer(tabs)}>
        <DropdownMenuWrapper data={menu}>
          <RefreshListView
            query={{ ...menu.query, recommend }}
            onFetch={load}
            renderItem={({ item }) => <CoursePackageView data={item} style={styles.row} />}
          />
        </DropdownMenuWrapper>
      </LoadDataContainerView>
    </>,
  );
});

/**
 * The fixed height is passed in from here; the search screen draws the same view without it.
 */
const styles = StyleSheet.create({ row: { height: 160 } });
