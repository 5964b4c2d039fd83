/*
 * Shows the first page of two kinds of mall goods, each under a title with a button that leads to
 * the mall. Replies belong to shelves by position, and the same position goes to integralMall as
 * its key. The page asks ahead with loadShelves while it is still loading, and the container here
 * picks up the answer through answerTo.
 */
import { mapRecords } from '@common/helper/load/mapRecord';
import { answerTo } from '@common/network/askAhead';
import { StyleSheet, Text } from '@common/ui';
import { MoreView } from '@common/view/bar/MoreView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { IntegralApi } from '@feature/integral/api/IntegralApi';
import { MallItemBean } from '@feature/integral/bean/mallBeans';
import { ItemTypeEnum } from '@feature/integral/enum/IntegralEnums';
import { MallsGoodsView } from '@feature/integral/view/MallsGoodsView';
import { useState } from 'react';
import { View } from 'react-native';

/** In the order of the mall's tabs. */
const shelves = [
  { title: '好课推荐', type: ItemTypeEnum.COURSE },
  { title: '热门商品', type: ItemTypeEnum.GOODS },
];

/**
 * Promise.all keeps the replies in the order of the shelves, whichever arrives first, and
 * items[key] relies on that. If one request fails, the whole load does.
 */
export const loadShelves = () => Promise.all(shelves.map(({ type }) => IntegralApi.getPointsall(1, type)));

/** Some of what points can be exchanged for. */
export function MallShelves() {
  // Before the replies are in, items[key] is undefined, and undefined > 0 is false, so nothing is
  // drawn. A shelf whose list turns out empty is left out together with its title.
  const [items, setItems] = useState<MallItemBean[][]>([]);
  return (
    <LoadDataContainerView
      style={styles.place}
      onFetch={() => answerTo(loadShelves)}
      onLoadSuccess={(pages) => setItems(pages.map((page) => mapRecords(MallItemBean, page?.list)))}
    >
      {shelves.map(
        ({ title }, key) =>
          items[key]?.length > 0 && (
            <View key={title} style={styles.shelf}>
              <View style={styles.head}>
                <View style={styles.bar} />
                <Text accessibilityRole="header" style={styles.title}>
                  {title}
                </Text>
                <MoreView onPress={() => globalRouter.push('integralMall', { key })} />
              </View>
              {items[key].map((item) => (
                <MallsGoodsView key={item.id} items={item} isGoods={item.goods_type === ItemTypeEnum.GOODS} />
              ))}
            </View>
          ),
      )}
    </LoadDataContainerView>
  );
}

/**
 * The title takes the free width of its row and so pushes the button for more to the right end.
 */
const styles = StyleSheet.create({
  // As high as its rows: the page around it scrolls.
  place: { flexGrow: 1, flexShrink: 0, flexBasis: 'auto' },
  shelf: { marginBottom: 10, backgroundColor: 'white' },
  head: { height: 46, paddingHorizontal: 15, flexDirection: 'row', alignItems: 'center' },
  bar: { width: 4, height: 15, marginRight: 8, borderRadius: 2, backgroundColor: globalColors.mainColor },
  title: { flex: 1, fontSize: 16, fontWeight: 'bold', color: globalColors.titleColor },
});
