/*
 * Searches teachers by text: `SearchScreen` supplies the text, and `SearchListView` draws the
 * results as `TeacherItem` rows.
 */
import { SearchListView } from '@common/view/search/SearchListView';
import { SearchScreen } from '@common/view/search/SearchScreen';
import { TeacherItem } from '../view/TeacherItem';

export const TeacherSearchScreen = () => (
  <SearchScreen
    searchHistorySaveKey="TEACHERHISTORYSEARCH"
    renderContentList={(text) => <SearchListView searchText={text} type="3" ItemView={TeacherItem} />}
  />
);
