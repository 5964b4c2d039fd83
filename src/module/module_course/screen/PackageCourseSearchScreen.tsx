/*
 * Searches course packages by keyword: SearchScreen supplies the text, which the list hands to
 * find together with the page it wants.
 */
import { CommonApi } from '@common/api/CommonApi';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { SearchScreen } from '@common/view/search/SearchScreen';
import type { CoursePackageBean } from '../bean/CoursePackageBean';
import { CoursePackageView } from '../view/CoursePackageView';

/**
 * The '5' selects course packages in a search call shared with the class packages, which pass '6'
 * in its place.
 */
const find = (page: number, text: string) => CommonApi.getList<CoursePackageBean>(page, '5', text);

export const PackageCourseSearchScreen = () => (
  <SearchScreen
    searchHistorySaveKey="PACKAGECOURSEHISTORYSEARCH"
    inputPlaceHolder="课程包搜索"
    renderContentList={(text) => (
      <RefreshListView query={text} onFetch={find} renderItem={({ item }) => <CoursePackageView data={item} />} />
    )}
  />
);
