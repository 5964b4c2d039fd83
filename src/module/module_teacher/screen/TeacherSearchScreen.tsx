import { CommonApi } from '@common/api/CommonApi';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { SearchScreen } from '@common/view/search/SearchScreen';
import type { TeacherRowBean } from '../bean/TeacherRowBean';
import { TeacherItem } from '../view/TeacherItem';

const find = (page: number, text: string) => CommonApi.getList<Partial<TeacherRowBean>>(page, '3', text);

export const TeacherSearchScreen = () => (
  <SearchScreen
    searchHistorySaveKey="TEACHERHISTORYSEARCH"
    renderContentList={(text) => (
      <RefreshListView query={text} onFetch={find} renderItem={({ item }) => <TeacherItem data={item} />} />
    )}
  />
);
