/*
 * Puts the promoter's figures above the goods he can recommend. The same head goes into either of
 * two scrolling views: PromotionGoods, or for the status CLEAR a plain ScrollView with a farewell.
 * Both get the PositionStore, through which the page's header follows the scrolling.
 */
import { DistributeApplyStatusEnum as Status } from '@common/distribute/distributeEnums';
import { Picture, StyleSheet, Text } from '@common/ui';
import type { PositionStore } from '@common/view/scroll/PositionStore';
import { observer } from 'mobx-react-lite';
import { ScrollView, View } from 'react-native';
import type { PromotionStore } from '../store/PromotionStore';
import { PeriodMenu } from './PeriodMenu';
import { PromotionGoods } from './PromotionGoods';
import { PromotionHeader } from './PromotionHeader';
import { StatisticsView } from './StatisticsView';

interface PromoterViewProps {
  store: PromotionStore;
  /**
   * Has to be the one that the page's header reads, or the header would not follow.
   */
  position: PositionStore;
}

/** What a promoter sold and can recommend; a former one sees only what he sold. */
export const PromoterView = observer(({ store, position }: PromoterViewProps) => {
  // Built before the status is looked at, so a former promoter gets the same figures and periods.
  const head = (
    <View
      style={[styles.head, { minHeight: position.opacityMaxHeight }]}
      // On wide phones it is higher: the tabs below it still reach the top just when the header turns white.
      onLayout={({ nativeEvent }) => {
        // minHeight reads the same field, so the head can grow past it but not shrink again. Once
        // the measured height equals it, nothing changes any more and the layout settles.
        position.opacityMaxHeight = nativeEvent.layout.height;
      }}
    >
      <View style={styles.band} />
      <PromotionHeader store={store} />
      <StatisticsView store={store} />
      <View style={styles.bar}>
        <Text accessibilityRole="header" style={styles.title}>
          推广商品
        </Text>
      </View>
    </View>
  );
  // The menu stands beside both views, since the periods can be chosen in either.
  return (
    <>
      {store.status === Status.CLEAR ? (
        <ScrollView {...position.scrollViewProps()} contentContainerStyle={styles.page}>
          {head}
          <Farewell />
        </ScrollView>
      ) : (
        <PromotionGoods store={store} position={position} head={head} />
      )}
      <PeriodMenu store={store} />
    </>
  );
});

const Farewell = () => (
  <View style={styles.farewell}>
    <Picture source={globalImages.module_promotion_repaying} style={styles.picture} />
    <Text style={globalStyles.normalText}>对不起，您已被清退，不可再参与推广</Text>
  </View>
);

/**
 * `band` is absolute and the first child, so it lies behind the header and the figures without
 * taking up room. With space-between, spare height in `head` goes between its parts, and `bar`
 * stays at the lower edge. `page` and `farewell` both grow, so the white ground reaches the bottom
 * of a tall screen.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  head: { justifyContent: 'space-between', rowGap: 12 },
  band: { position: 'absolute', top: 0, left: 0, right: 0, height: 90, backgroundColor: globalColors.mainColor },
  bar: { height: 46, paddingHorizontal: 15, justifyContent: 'center', backgroundColor: 'white' },
  title: { fontSize: 16, fontWeight: 'bold', color: globalColors.titleColor },
  farewell: {
    flexGrow: 1,
    paddingVertical: 24,
    alignItems: 'center',
    justifyContent: 'center',
    rowGap: 16,
    backgroundColor: 'white',
  },
  picture: { width: 130, height: 130 },
});
