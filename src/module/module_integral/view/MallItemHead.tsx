/*
 * Draws the head of an item's page from the details in the store. Goods come with their picture,
 * courses with the time for which they can be studied: a fixed text if that is forever, else
 * `valid_end_days` as it is. Name and points are shown for both.
 */
import { CourseValidType } from '@common/enum/CourseStatus';
import { ImageExt, StyleSheet, Text } from '@common/ui';
import { View } from 'react-native';
import type { ShopDetailBean } from '../bean/mallBeans';
import { ItemTypeEnum } from '../enum/IntegralEnums';
import { ExchangeStyles } from './MallsGoodsView';

/** What an item of the mall is, and how many points it takes. */
export const MallItemHead = ({ item }: { item: ShopDetailBean }) => (
  <View style={styles.head}>
    {item.goods_type === ItemTypeEnum.GOODS && (
      <ImageExt
        source={{ uri: item.cover_img }}
        errorSource={globalImages.module_common_empty}
        style={ExchangeStyles.goods}
      />
    )}
    <View style={styles.facts}>
      <Text accessibilityRole="header" numberOfLines={2} style={styles.name}>
        {item.name}
      </Text>
      {item.goods_type === ItemTypeEnum.COURSE && (
        <Text style={globalStyles.contentStyle}>
          {`学习有效期：${item.valid_type === CourseValidType.FOREVER ? '长期有效' : item.valid_end_days}`}
        </Text>
      )}
      <Text style={styles.price}>{item.exchange_price}积分</Text>
    </View>
  </View>
);

/**
 * `facts` fills the row beside the picture, or the whole row for a course. The automatic margin
 * keeps the points at the foot, level with the bottom of a picture that is taller than the text.
 */
const styles = StyleSheet.create({
  head: { padding: 15, flexDirection: 'row', columnGap: 15, backgroundColor: 'white' },
  facts: { flex: 1, rowGap: 10 },
  name: { fontSize: 17, lineHeight: 24, fontWeight: 'bold', color: globalColors.titleColor },
  price: { marginTop: 'auto', fontSize: 18, fontWeight: '500', color: globalColors.priceColor },
});
