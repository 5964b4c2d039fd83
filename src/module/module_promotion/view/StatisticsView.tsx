/*
 * Shows four figures from `store.promotionGoodsBean` and a button with the chosen period. The view
 * does not choose the period itself: a press hands the height of the touch on the page to
 * `store.openPeriods`, and `store.modalVisible` and `store.selectTime` come back as the button's
 * state and text.
 */
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import type { PromotionStore } from '../store/PromotionStore';

/** What came through the user's links in a period of his choice. */
export const StatisticsView = observer(({ store }: { store: PromotionStore }) => {
  const { chooseDataTotalPrice, chooseDataTotalNum, chooseDataClickNum, chooseDataPayNum } = store.promotionGoodsBean;
  // The keys serve as labels and as React keys, and the boxes follow the order written here. The
  // order sum alone is divided by 100, so 8800 becomes ¥ 88; the other three are plain counts.
  const figures = {
    有效订单额: `¥ ${chooseDataTotalPrice / 100}`,
    有效订单数: chooseDataTotalNum,
    点击数: chooseDataClickNum,
    付款人数: chooseDataPayNum,
  };
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Picture source={globalImages.module_promotion_statistics} style={styles.sign} />
        <Text accessibilityRole="header" style={styles.title}>
          数据统计
        </Text>
        <Touchable
          aria-expanded={store.modalVisible}
          hitSlop={8}
          style={styles.period}
          onPress={({ nativeEvent }) => store.openPeriods(nativeEvent.pageY)}
        >
          <Text style={styles.periodText}>{store.selectTime}</Text>
          <Picture source={globalImages.module_promotion_down} style={styles.arrow} />
        </Touchable>
      </View>
      <View style={styles.boxes}>
        {Object.entries(figures).map(([label, figure]) => (
          <View key={label} style={styles.box}>
            <Text style={globalStyles.supportText}>{label}</Text>
            <Text style={styles.figure}>{figure}</Text>
          </View>
        ))}
      </View>
    </View>
  );
});

/**
 * Boxes have a fixed width of 153. On a screen 375 wide the card leaves 375 - 30 - 30 = 315
 * inside, so two fit with 9 between them, like `rowGap`, and the third wraps.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 15, padding: 15, borderRadius: 10, backgroundColor: 'white' },
  head: { flexDirection: 'row', alignItems: 'center' },
  sign: { width: 18, height: 18, marginRight: 8 },
  title: { flex: 1, fontSize: 16, fontWeight: 'bold', color: globalColors.titleColor },
  period: {
    height: 26,
    paddingHorizontal: 10,
    borderRadius: 13,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 5,
    backgroundColor: globalColors.backgroundColor,
  },
  periodText: { fontSize: 12, color: globalColors.contentColor },
  arrow: { width: 10, height: 6 },
  boxes: { marginTop: 14, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 9 },
  box: { width: 153, padding: 12, borderRadius: 6, rowGap: 6, backgroundColor: globalColors.backgroundColor },
  figure: { fontSize: 18, fontWeight: 'bold', color: globalColors.titleColor },
});
