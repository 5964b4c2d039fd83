/*
 * Searches courses by keyword: SearchScreen supplies the text, and SearchListView shows the
 * matches of type 1, each drawn by CourseItemView.
 */
import { SearchListView } from '@common/view/search/SearchListView';
import { SearchScreen } from '@common/view/search/SearchScreen';
import { CourseItemView } from '../view/CourseItemView';

export const CourseSearchScreen = () => (
  <SearchScreen
    searchHistorySaveKey="COURSEHISTORYSEARCH"
    inputPlaceHolder="搜索课程"
    needSearchKeyWordList
    renderContentList={(text) => <SearchListView searchText={text} type="1" ItemView={CourseItemView} />}
  />
);
