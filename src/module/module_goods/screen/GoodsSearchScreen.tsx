import { CommonApi } from '@common/api/CommonApi';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { SearchScreen } from '@common/view/search/SearchScreen';
import type { GoodsBean } from '../bean/GoodsBean';
import { GoodsItem } from '../view/GoodsItem';

const find = (page: number, text: string) => CommonApi.getList<Partial<GoodsBean>>(page, '4', text);

export const GoodsSearchScreen = () => (
  <SearchScreen
    searchHistorySaveKey="BOOKHISTORYSEARCH"
    renderContentList={(text) => (
      <RefreshListView query={text} onFetch={find} renderItem={({ item }) => <GoodsItem data={item} />} />
    )}
  />
);
