/*
 * Hands the searched text to a list of type 7 with `ClassesItem` as its row, and keeps the search
 * history under a key of its own.
 */
import { SearchListView } from '@common/view/search/SearchListView';
import { SearchScreen } from '@common/view/search/SearchScreen';
import { ClassesItem } from '../view/ClassesItem';

export const ClassesSearchScreen = () => (
  <SearchScreen
    searchHistorySaveKey="CLASSESHISTORYSEARCH"
    renderContentList={(text) => <SearchListView searchText={text} type="7" ItemView={ClassesItem} />}
  />
);
