/*
 * Shows the user's promotion orders in tabs, one per status, with a paged list in each. The
 * route's `page` picks the tab that opens first. A list asks PromotionApi.getList for its own
 * status and draws the rows as OrderItem cards.
 */
import { PromotionOrderTypeEnum as Type } from '@common/enum/OrderEnums';
import { ORDER_LIST_REFRESH } from '@common/event/eventNames';
import type { ScreenProps } from '@common/navigation/routes';
import { StyleSheet, Tabs } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { PromotionApi } from '../api/PromotionApi';
import { OrderItem } from '../view/OrderItem';

/**
 * The route's `page` is an index into this array, so moving an entry changes what callers open: 3
 * is 无效. The titles serve as React keys too and must differ.
 */
const tabs = [
  { title: '全部', status: Type.ALL },
  { title: '已付款', status: Type.PAID },
  { title: '已完成', status: Type.COMPLETED },
  { title: '无效', status: Type.INVALID },
];

/** The orders that came through the user's links. */
export const PromotionOrderDetailScreen = (screen: ScreenProps<'promotionOrder'>) =>
  wrapWithSafe(
    <>
      <HeaderView title={'PromotionOrderDetail'.itn()} />
      <Tabs tabs={tabs} initialPage={globalRouter.getParams(screen).page} tabBarBackgroundColor="white">
        {tabs.map(({ title, status }) => (
          <RefreshListView
            key={title}
            refreshKeys={ORDER_LIST_REFRESH}
            onFetch={(page) => PromotionApi.getList({ page, status })}
            renderItem={({ item, index }) => <OrderItem data={item} style={index === 0 && styles.first} />}
          />
        ))}
      </Tabs>
    </>,
  );

/**
 * For the first card only: cards bring a margin below them but none above.
 */
const styles = StyleSheet.create({ first: { marginTop: 10 } });
