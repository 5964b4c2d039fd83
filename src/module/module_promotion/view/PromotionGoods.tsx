import { getWindowHeight, isBrowser, isWeb } from '@common/style/device';
import { StyleSheet } from '@common/ui';
import { outOfSight } from '@common/ui/outOfSight';
import { HEAD_VIEW_HEIGHT } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { HeadPositionTabs } from '@common/view/scroll/HeadPositionTabs';
import { TAB_HEIGHT } from '@common/view/scroll/PositionStore';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import type { PromotionStore } from '../store/PromotionStore';
import { PromotionItem } from './PromotionItem';

const kinds = [
  { title: '班级', type: 3 },
  { title: '课程', type: 1 },
  { title: '实体商品', type: 2 },
];

interface GoodsTabsProps {
  store: PromotionStore;
  onTabPress?(): void;
}

export const GoodsTabs = observer(({ store, onTabPress }: GoodsTabsProps) => (
  <HeadPositionTabs
    tabs={kinds.map(({ title }) => title)}
    index={store.tabIndex}
    onTabPress={(index) => {
      store.tabIndex = index;
      onTabPress?.();
    }}
  />
));

interface PromotionGoodsProps {
  store: PromotionStore;
  /** Another copy of the tabs stands at the top of the page. */
  isPinned: boolean;
}

/** What can be recommended. The page scrolls as a whole and is as long as the list in sight. */
export const PromotionGoods = observer(({ store, isPinned }: PromotionGoodsProps) => {
  // A short list leaves the tabs where they are.
  const minHeight = getWindowHeight() - TAB_HEIGHT - (isWeb() ? 0 : HEAD_VIEW_HEIGHT);
  return (
    <>
      {isPinned ? <View style={{ height: TAB_HEIGHT }} /> : <GoodsTabs store={store} />}
      <View style={styles.pages}>
        {kinds.map(({ title, type }, index) => {
          const isHidden = index !== store.tabIndex;
          return (
            <View key={title} style={[{ minHeight }, isHidden && styles.aside]} {...outOfSight(isHidden)}>
              <RefreshListView
                // What stands in for the rows is in sight too.
                keepsHeader
                placeHolderProps={{ emptyStyle: styles.empty }}
                enableRefresh={false}
                scrollEnabled={isBrowser}
                onFetch={(page) => store.requestPromoterList(page, type)}
                renderItem={({ item }) => <PromotionItem data={item} />}
              />
            </View>
          );
        })}
      </View>
    </>
  );
});

const styles = StyleSheet.create({
  pages: { overflow: 'hidden' },
  empty: { paddingTop: 80, justifyContent: 'flex-start' },
  aside: { position: 'absolute', left: '100%', width: '100%' },
});
