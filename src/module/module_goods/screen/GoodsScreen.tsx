/*
 * Lists goods below a search bar and a menu of filters. The choices in the menu become
 * store.queryParams, which the list takes as its query and hands back to onFetch together with the
 * page number. The categories for the menu are loaded through the list's onFetchFilters, not by
 * the screen itself.
 */
import { usePageStore } from '@common/helper/page/usePageStore';
import type { ScreenProps } from '@common/navigation/routes';
import { SplitLine } from '@common/view/bar/SplitLine';
import { DropdownMenuWrapper } from '@common/view/filter/DropdownMenuWrapper';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { SearchHeadView } from '@common/view/search/SearchHeadView';
import { CustomerServiceHelper } from '@common/view/service/CustomerServiceHelper';
import { observer } from 'mobx-react-lite';
import { GoodsApi } from '../api/GoodsApi';
import { GoodsStore } from '../store/GoodsStore';
import { GoodsItem } from '../view/GoodsItem';

/** What the school sells and sends. */
export const GoodsScreen = observer((screen: ScreenProps<'goods'>) => {
  // The block of the home page comes from the route and stays fixed for this store; without one
  // the store falls back to an empty string.
  const store = usePageStore(() => new GoodsStore(globalRouter.getParams(screen).recommend));
  return wrapWithSafe(
    <>
      <HeaderView title={'goods'.itn()} />
      <SearchHeadView
        isServer
        url="goodsSearch"
        placeholder="请输入商品关键字"
        clickServer={() => CustomerServiceHelper.choose({ 访问入口: '商品列表' })}
      />
      <DropdownMenuWrapper data={store.classify}>
        <RefreshListView
          query={store.queryParams}
          onFetch={(page, query: GoodsStore['queryParams']) => GoodsApi.getGoodsList({ page, ...query })}
          onFetchFilters={() => store.loadClassify()}
          ItemSeparatorComponent={SplitLine}
          renderItem={({ item }) => <GoodsItem data={item} />}
        />
      </DropdownMenuWrapper>
    </>,
  );
});
