/*
 * Lists the user's exchanges in four tabs, one for everything and three by progress. Every tab has
 * its own list and request, and all of them are given the order refresh event as their refresh
 * key.
 */
import { ORDER_LIST_REFRESH } from '@common/event/eventNames';
import { Tabs } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { IntegralApi } from '../api/IntegralApi';
import { IntegralRecordType, IntegralRecordTypeEnum as State } from '../enum/IntegralEnums';
import { ExchangeItem } from '../view/ExchangeItem';

/**
 * Titles and lists are both mapped from this array, so a tab cannot show the rows of another
 * state.
 */
const tabs = [State.ALL, State.TOBESHIPPED, State.SHIPPED, State.COMPLETED].map((state) => ({
  title: IntegralRecordType[state],
  state,
}));

/** What the user got for points, by how far it is. */
export const ExchangeRecordScreen = () =>
  wrapWithSafe(
    <>
      <HeaderView title={'exchangeRecord'.itn()} />
      <Tabs tabs={tabs} tabBarBackgroundColor="white">
        {tabs.map(({ state }) => (
          <RefreshListView
            key={state}
            refreshKeys={ORDER_LIST_REFRESH}
            onFetch={(page) => IntegralApi.getIntegralOrder(page, state)}
            renderItem={({ item }) => <ExchangeItem data={item} />}
          />
        ))}
      </Tabs>
    </>,
  );
