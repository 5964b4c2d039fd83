/*
 * A search page that hands the entered text to the mall's tabs, which query by it.
 */
import { SearchScreen } from '@common/view/search/SearchScreen';
import { MallTabsView } from '../view/MallTabsView';

export const IntegralSearchScreen = () => (
  <SearchScreen
    searchHistorySaveKey="INTEGRALHISTORYSEARCH"
    inputPlaceHolder="搜索课程或实物商品"
    renderContentList={(text) => <MallTabsView searchText={text} />}
  />
);
