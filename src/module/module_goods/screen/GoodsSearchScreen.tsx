/*
 * Searches goods: the shared search screen supplies the text, and the list draws what it finds as
 * goods rows.
 */
import { SearchListView } from '@common/view/search/SearchListView';
import { SearchScreen } from '@common/view/search/SearchScreen';
import { GoodsItem } from '../view/GoodsItem';

export const GoodsSearchScreen = () => (
  <SearchScreen
    searchHistorySaveKey="BOOKHISTORYSEARCH"
    renderContentList={(text) => <SearchListView searchText={text} type="4" ItemView={GoodsItem} />}
  />
);
