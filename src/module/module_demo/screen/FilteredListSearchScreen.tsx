import { SearchListView } from '@common/view/search/SearchListView';
import { SearchScreen } from '@common/view/search/SearchScreen';

/** How a search page is written: the results follow the submitted text. */
export const FilteredListSearchScreen = () => (
  <SearchScreen
    searchHistorySaveKey="DEMOHISTORYSEARCH"
    inputPlaceHolder="搜索课程"
    needSearchKeyWordList
    renderContentList={(text) => (
      <SearchListView searchText={text} type="1" ItemView={globalComponentManager.get('course_item_view')} />
    )}
  />
);
