/*
 * Draws three lists of recommendable things on top of one another and moves the two that are not
 * chosen off to the side. `store.tabIndex` says which one is in sight, while `position` is shared
 * by the lists: their scrolling feeds `position.measure`, and its `opacity` decides whether the
 * tabs scroll with the head or stand pinned above the rows. A tab press first aligns the list
 * about to appear and then changes the index.
 */
import { getWindowHeight, isWeb } from '@common/style/device';
import { StyleSheet } from '@common/ui';
import { outOfSight } from '@common/ui/outOfSight';
import { HEAD_VIEW_HEIGHT } from '@common/view/header/HeaderView';
import { type RefreshListRef, RefreshListView } from '@common/view/list/RefreshListView';
import { HeadPositionTabs } from '@common/view/scroll/HeadPositionTabs';
import { PositionHeader } from '@common/view/scroll/PositionHeader';
import { type PositionStore, TAB_HEIGHT } from '@common/view/scroll/PositionStore';
import { observer } from 'mobx-react-lite';
import { type ReactElement, useRef } from 'react';
import { View } from 'react-native';
import type { PromotionItemBean } from '../bean/PromotionItemBean';
import type { PromotionStore } from '../store/PromotionStore';
import { PromotionItem } from './PromotionItem';

type Item = Partial<PromotionItemBean>;

/**
 * The place in this array is the tab index, and `type` is what the request asks for. They differ:
 * index 0 asks for type 3, index 1 for type 1.
 */
const kinds = [
  { title: '班级', type: 3 },
  { title: '课程', type: 1 },
  { title: '实体商品', type: 2 },
];

interface PromotionGoodsProps {
  store: PromotionStore;
  position: PositionStore;
  /** Scrolls away above the tabs. */
  head: ReactElement;
}

/** What can be recommended: a list for each kind, all below the same head, so that only rows in sight are drawn. */
export const PromotionGoods = observer(({ store, position, head }: PromotionGoodsProps) => {
  const lists = useRef<(RefreshListRef<Item> | null)[]>([]);
  const isPinned = position.opacity === 1;
  // Also a short list lets the tabs reach the top.
  const minHeight = getWindowHeight() - (isWeb() ? 0 : HEAD_VIEW_HEIGHT) + position.opacityMaxHeight;

  // With an `opacityMaxHeight` of 300, a list scrolled to 120 hands on 120, and one scrolled to
  // 900 hands on 300.
  const show = (index: number) => {
    // The head stays where it is; below the pinned tabs another kind begins with its first row.
    const offset = Math.min(position.lastNativeEventY, position.opacityMaxHeight);
    // Done before the switch and without animation, so that the list is in place when it appears.
    lists.current[index]?.listView?.scrollToOffset({ offset, animated: false });
    store.tabIndex = index;
  };
  // The same element goes into the list headers or, once pinned, into `PositionHeader`; a gap of
  // `TAB_HEIGHT` then keeps the rows from jumping up.
  const tabs = <HeadPositionTabs tabs={kinds.map(({ title }) => title)} index={store.tabIndex} onTabPress={show} />;

  return (
    <View style={styles.pages}>
      {kinds.map(({ title, type }, index) => {
        const isHidden = index !== store.tabIndex;
        return (
          <View key={title} style={[StyleSheet.absoluteFill, isHidden && styles.aside]} {...outOfSight(isHidden)}>
            <RefreshListView<Item>
              ref={(list) => {
                lists.current[index] = list;
              }}
              keepsHeader
              enableRefresh={false}
              scrollEventThrottle={16}
              onScroll={(event) => position.measure(event, [])}
              contentContainerStyle={{ minHeight }}
              placeHolderProps={{ emptyStyle: styles.empty }}
              ListHeaderComponent={
                <>
                  {head}
                  {isPinned ? <View style={{ height: TAB_HEIGHT }} /> : tabs}
                </>
              }
              onFetch={(page) => store.requestPromoterList(page, type)}
              renderItem={({ item }) => <PromotionItem data={item} />}
            />
          </View>
        );
      })}
      {isPinned && <PositionHeader>{tabs}</PositionHeader>}
    </View>
  );
});

const styles = StyleSheet.create({
  pages: { flex: 1, overflow: 'hidden' },
  empty: { paddingTop: 80, justifyContent: 'flex-start' },
  aside: { left: '100%', right: '-100%' },
});
