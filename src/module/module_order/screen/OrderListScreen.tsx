/*
 * Lists the user's orders in tabs, with a drawer that narrows them to one kind. The route's
 * parameters fill the store, which then holds the chosen kind and whether the drawer is open. Each
 * tab has a list of its own, whose query joins the states of the tab with the kind, so a new kind
 * gives the lists new queries.
 */
import { ORDER_LIST_REFRESH } from '@common/event/eventNames';
import { refreshList } from '@common/event/refresh';
import { usePageStore } from '@common/helper/page/usePageStore';
import type { ScreenProps } from '@common/navigation/routes';
import { Picture, StyleSheet, Tabs, Text, Touchable } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { OrderApi } from '../api/OrderApi';
import { OrderListStore } from '../store/OrderListStore';
import { OrderItem } from '../view/OrderItem';
import { OrderModalType } from '../view/OrderModalType';

/** The user's orders, by how far they are. */
export const OrderListScreen = observer((screen: ScreenProps<'orderList'>) => {
  const store = usePageStore(() => new OrderListStore(screen));
  // Counts the tabs from 0, so 1 begins with the unpaid orders. The page within a list is another
  // thing: `onFetch` gets it as `number`.
  const { page } = globalRouter.getParams(screen);
  const getList = store.isFromGroup() ? OrderApi.getGroupList : OrderApi.getList;
  // Picking the kind that is already listed, say 2 while 2 is shown, leaves the queries as they
  // were; the refresh event then makes the lists ask again.
  const choose = (kind: number) => {
    store.showOrderType(false);
    // For another kind the lists load by themselves.
    if (kind === store.orderType) refreshList(ORDER_LIST_REFRESH);
    else store.setOrderType(kind);
  };
  return wrapWithSafe(
    <>
      <HeaderView title={'order'.itn()} />
      <View style={globalStyles.flex}>
        <Tabs
          tabs={store.tabs}
          initialPage={page}
          tabWrapMarginRight={FILTER_WIDTH}
          tabBarBackgroundColor="white"
          textStyle={styles.tab}
        >
          {store.tabs.map((tab) => (
            <RefreshListView
              key={tab.title}
              query={store.getParams(tab)}
              onFetch={(number, query: object) => getList({ page: number, ...query })}
              refreshKeys={ORDER_LIST_REFRESH}
              renderItem={({ item }) => <OrderItem data={item} style={styles.order} />}
            />
          ))}
        </Tabs>
        <FilterButton store={store} />
        <OrderModalType show={store.showType} closePop={() => store.showOrderType(false)} onConfirmCallBack={choose} />
      </View>
    </>,
  );
});

/**
 * Coloured while the drawer is open or a kind is chosen. The arrow function around
 * `showOrderType()` matters: passed directly, it would take the press event for its `show`
 * argument.
 */
const FilterButton = observer(({ store }: { store: OrderListStore }) => {
  const isActive = store.showType || store.orderType !== 0;
  return (
    <Touchable aria-expanded={store.showType} style={styles.filter} onPress={() => store.showOrderType()}>
      <Text style={[styles.filterText, isActive && styles.active]}>筛选</Text>
      <Picture
        source={isActive ? globalImages.module_order_ic_filter_hover : globalImages.module_order_ic_filter}
        style={styles.icon}
      />
    </Touchable>
  );
});

/**
 * The tab bar leaves this much free at its right, and the button fills it. It must stand above
 * `styles`, which reads it while the module loads.
 */
const FILTER_WIDTH = 73;

const styles = StyleSheet.create({
  tab: { fontSize: 14 },
  order: { marginTop: 10 },
  filter: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: FILTER_WIDTH,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderLeftWidth: 1,
    borderColor: globalColors.splitLine,
    backgroundColor: 'white',
  },
  filterText: { fontSize: 14, color: globalColors.supportColor },
  active: { color: globalColors.mainColor },
  icon: { width: 14, height: 14, marginLeft: 4 },
});
