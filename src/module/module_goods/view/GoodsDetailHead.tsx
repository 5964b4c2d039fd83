/*
 * Shows the cover, name, sales, stock, postage and prices of the goods from one bean. The sales
 * include sales_base, but the stock does not: with 10 in stock, 2 sold and a base of 50 it reads
 * 52 bought and 8 left. Postage of 800 fen reads 8, and 0 reads 包邮.
 */
import { ImageExt, StyleSheet, Text } from '@common/ui';
import { MoreText } from '@common/view/detail/MoreText';
import { PriceView } from '@common/view/price/PriceView';
import { COVER_HEIGHT } from '@common/view/scroll/PositionStore';
import { View } from 'react-native';
import type { GoodsDetailBean } from '../bean/GoodsDetailBean';

export const GoodsDetailHead = ({ data }: { data: GoodsDetailBean }) => (
  <View style={styles.box}>
    <ImageExt
      source={{ uri: data.cover_img }}
      errorSource={globalImages.module_common_empty}
      resizeMode="contain"
      style={cover}
    />
    <View style={styles.facts}>
      <Text accessibilityRole="header" style={styles.name}>
        {data.goods}
      </Text>
      <Text style={styles.text}>{`${data.sales_num + data.sales_base}人已购买   库存：${data.left}`}</Text>
      <Text style={styles.text}>{`运费：${data.ship_price ? data.ship_price / 100 : '包邮'}`}</Text>
      <View style={styles.prices}>
        <PriceView isEntityPrice price={data.price} fontSize={20} />
        <PriceView isEntityPrice isMidLinePrice price={data.underlined_price} fontSize={12} />
      </View>
      {data.instruction !== '' && <MoreText text={data.instruction} />}
    </View>
  </View>
);

/**
 * The height is shared with the module of PositionStore, so both change together. The const
 * assertion keeps '100%' a literal, as the style's type demands.
 */
const cover = { width: '100%', height: COVER_HEIGHT } as const;

const styles = StyleSheet.create({
  box: { backgroundColor: 'white' },
  facts: { padding: 15 },
  name: { fontSize: 17, fontWeight: 'bold', color: globalColors.titleColor },
  text: { marginTop: 8, fontSize: 12, color: globalColors.supportColor },
  prices: { marginTop: 10, flexDirection: 'row', alignItems: 'flex-end', columnGap: 8 },
});
