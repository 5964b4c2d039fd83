/*
 * Shows the mall as two tabs, each with its own list of one type of item. The search text is given
 * to the lists as their query and comes back to `onFetch` as the name to look for.
 */
import { Tabs } from '@common/ui';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { IntegralApi } from '../api/IntegralApi';
import { ItemTypeEnum } from '../enum/IntegralEnums';
import { MallsGoodsView } from './MallsGoodsView';

interface MallTabsViewProps {
  /** The tab to begin with. */
  defaultIndex?: number;
  /** What the names of the items hold. */
  searchText?: string;
}

/**
 * The order matters to callers: `defaultIndex` 0 opens the courses and 1 the goods.
 */
const tabs = [
  { title: '好课推荐', type: ItemTypeEnum.COURSE },
  { title: '实物商品', type: ItemTypeEnum.GOODS },
];

/** Everything that points can be exchanged for. */
export const MallTabsView = ({ defaultIndex, searchText = '' }: MallTabsViewProps) => (
  <Tabs tabs={tabs} initialPage={defaultIndex} tabBarBackgroundColor="white">
    {tabs.map(({ type }) => (
      <RefreshListView
        key={type}
        query={searchText}
        enableRefresh={false}
        onFetch={(page, name: string) => IntegralApi.getPointsall(page, type, name)}
        renderItem={({ item }) => <MallsGoodsView items={item} isGoods={type === ItemTypeEnum.GOODS} />}
      />
    ))}
  </Tabs>
);
