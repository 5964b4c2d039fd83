/*
 * Searches class packages by keyword: SearchScreen supplies the text, and the list passes it to
 * find as its query, one page at a time.
 */
import { CommonApi } from '@common/api/CommonApi';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { SearchScreen } from '@common/view/search/SearchScreen';
import type { ClassPackageBean } from '../bean/ClassPackageBean';
import { ClassPackageView } from '../view/ClassPackageView';

/**
 * Kept outside the component, so the list gets the same function on each render.
 */
const find = (page: number, text: string) => CommonApi.getList<ClassPackageBean>(page, '6', text);

export const ClassPackageSearchScreen = () => (
  <SearchScreen
    searchHistorySaveKey="CLASSPACKAGEHISTORYSEARCH"
    renderContentList={(text) => (
      <RefreshListView query={text} onFetch={find} renderItem={({ item }) => <ClassPackageView data={item} />} />
    )}
  />
);
