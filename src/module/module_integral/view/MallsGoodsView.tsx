/*
 * Draws one item in the mall's lists, with a button that opens its page, where the exchange itself
 * takes place. The picture sizes and the price style are exported, because the item's page and the
 * records of exchanges use them too; a change here shows there as well.
 */
import { mapRecord } from '@common/helper/load/mapRecord';
import { Button, ImageExt, StyleSheet, Text } from '@common/ui';
import { View } from 'react-native';
import { MallItemBean } from '../bean/mallBeans';

interface MallsGoodsViewProps {
  /** An item of the mall. */
  items: Partial<MallItemBean>;
  /** Draws it as goods; else as a course. */
  isGoods?: boolean;
}

/**
 * The look depends on `isGoods` alone, so a caller that leaves it out gets a course.
 */
export function MallsGoodsView({ items, isGoods = false }: MallsGoodsViewProps) {
  // `goods_type` is not used for drawing; it only travels to the item's page along with the id.
  const { id, goods_type, cover_img, course_name, goods_name, author, exchange_price } = mapRecord(MallItemBean, items);
  // Goods and courses keep their names in different fields, and only goods show `author`.
  return (
    <View style={styles.card}>
      <ImageExt
        source={{ uri: cover_img }}
        errorSource={globalImages.module_common_empty}
        style={isGoods ? ExchangeStyles.goods : ExchangeStyles.course}
      />
      <View style={styles.facts}>
        <Text numberOfLines={2} style={styles.title}>
          {isGoods ? goods_name : course_name}
        </Text>
        {isGoods && <Text style={globalStyles.supportText}>{author}</Text>}
        <View style={styles.foot}>
          <Text style={ExchangeStyles.price}>{exchange_price}积分</Text>
          <Button
            type="primary"
            size="small"
            onPress={() => globalRouter.push('integralGoods', { id, type: goods_type })}
          >
            去兑换
          </Button>
        </View>
      </View>
    </View>
  );
}

/** What everything that is exchanged for points looks like. */
export const ExchangeStyles = StyleSheet.create({
  course: { width: 120, height: 80, borderRadius: 4 },
  goods: { width: 85, height: 119, borderRadius: 4 },
  price: { fontSize: 15, fontWeight: '500', color: globalColors.priceColor },
});

/**
 * The automatic margin keeps points and button at the foot of the card, however short the title
 * is.
 */
const styles = StyleSheet.create({
  card: {
    padding: 15,
    flexDirection: 'row',
    columnGap: 12,
    borderBottomWidth: 0.5,
    borderColor: globalColors.splitLine,
    backgroundColor: 'white',
  },
  facts: { flex: 1, rowGap: 6 },
  title: { fontSize: 15, lineHeight: 21, fontWeight: 'bold', color: globalColors.titleColor },
  foot: { marginTop: 'auto', flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
});
