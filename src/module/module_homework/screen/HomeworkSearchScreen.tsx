/*
 * Searches homework by title: the text from `SearchScreen` becomes the query of a list whose rows
 * are the same cards as in the tabs of the homework screen.
 */
import { RefreshListView } from '@common/view/list/RefreshListView';
import { SearchScreen } from '@common/view/search/SearchScreen';
import { HomeworkApi } from '../api/HomeworkApi';
import { HomeworkItemView } from '../view/HomeworkItemView';

export const HomeworkSearchScreen = () => (
  <SearchScreen
    searchHistorySaveKey="HOMEWORK_HISTORY"
    renderContentList={(text) => (
      <RefreshListView
        query={text}
        onFetch={HomeworkApi.getHomeworkByTitle}
        renderItem={({ item }) => <HomeworkItemView data={item} />}
      />
    )}
  />
);
