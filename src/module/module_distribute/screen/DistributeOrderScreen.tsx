/*
 * Shows orders in two layers of tabs, the outer by who sold and the inner by status. Each pair of
 * tabs has a list of its own, whose request joins the page with the queries of both. The chosen
 * status is kept once for all outer tabs.
 */
import { DistributeApi } from '@common/distribute/DistributeApi';
import { DistributeOrderTypeEnum as Kind } from '@common/distribute/distributeEnums';
import type { ScreenProps } from '@common/navigation/routes';
import { Tabs } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { useState } from 'react';
import { orderTabs, statusTabs } from '../store/distributeOrders';
import { DistributeOrderItem } from '../view/DistributeOrderItem';

/** The orders that earn the user something, by who sold and by how far they are. */
export function DistributeOrderScreen(screen: ScreenProps<'distributeOrder'>) {
  // The type must be the key of an entry in `orderTabs`, as findIndex turns it into the first page
  // and gives -1 for anything else.
  const { type = Kind.DISTRIBUTE } = globalRouter.getParams(screen);
  // Held here and given to each inner Tabs as `page`: whoever picks the third status under one
  // kind finds the third, index 2, under the other kinds as well.
  const [curStatusTab, setCurStatusTab] = useState(0);
  return wrapWithSafe(
    <>
      <HeaderView title={'distributeOrder'.itn()} />
      <Tabs
        tabs={orderTabs}
        initialPage={orderTabs.findIndex(({ key }) => key === type)}
        animated={false}
        swipeable={false}
        tabBarBackgroundColor="white"
      >
        {orderTabs.map((kind) => (
          <Tabs
            key={kind.key}
            tabs={statusTabs}
            maxPages={statusTabs.length}
            page={curStatusTab}
            tabBarBackgroundColor="white"
            onChange={(_tab, index) => setCurStatusTab(index)}
          >
            {statusTabs.map((status) => (
              <RefreshListView
                key={status.title}
                onFetch={(page) => DistributeApi.getOrderData({ page, ...kind.query, ...status.query })}
                renderItem={({ item }) => <DistributeOrderItem data={item} orderType={kind.key} />}
              />
            ))}
          </Tabs>
        ))}
      </Tabs>
    </>,
  );
}
