/*
 * Draws goods as a row of a list and opens their page when pressed. The record may be partial:
 * mapRecord turns it into a GoodsBean, and the rest of the code reads that bean instead of the raw
 * data. A caller can put its own content in place of the prices.
 */
import { mapRecord } from '@common/helper/load/mapRecord';
import { ImageExt, Picture, StyleSheet, TagText, Text, Touchable } from '@common/ui';
import { PriceView } from '@common/view/price/PriceView';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { GoodsBean } from '../bean/GoodsBean';

interface GoodsItemProps {
  data: Partial<GoodsBean>;
  style?: StyleProp<ViewStyle>;
  /** Stands in place of the price. */
  contentView?: ReactNode;
}

export function GoodsItem({ data, style, contentView }: GoodsItemProps) {
  const goods = mapRecord(GoodsBean, data);
  // Uses || because an empty title has to give way to the name; ?? would keep the empty string.
  const title = goods.title || goods.name;
  // The order here is the order before the title: coupon, then group.
  const tags = [
    goods.is_has_coupon === 1 && (
      <Picture key="coupon" source={globalImages.module_goods_icon_coupon} style={styles.tag} />
    ),
    goods.is_join_spell === 1 && (
      <Picture key="group" source={globalImages.module_goods_icon_spell} style={styles.tag} />
    ),
  ];
  const open = () => {
    // Closed before the push, so that a modal does not stay over the new page.
    closeModal();
    globalRouter.push('goodsDetail', { id: goods.id });
  };
  // The empty flexible view takes up the spare height beside the cover, which keeps the prices at
  // the bottom when the texts are short. The prices appear when contentView is null or undefined;
  // a value of false leaves their place empty.
  return (
    <Touchable style={[styles.row, style]} onPress={open}>
      <ImageExt
        source={{ uri: goods.cover_img }}
        errorSource={globalImages.module_common_empty}
        resizeMode="contain"
        style={styles.cover}
      />
      <View style={globalStyles.flex}>
        <TagText tags={tags} text={title} lineHeight={20} numberOfLines={2} style={styles.title} />
        <Text numberOfLines={3} style={styles.instruction}>
          {goods.instruction}
        </Text>
        <View style={globalStyles.flex} />
        {contentView ?? (
          <View style={styles.prices}>
            <PriceView price={goods.price} isEntityPrice />
            <PriceView price={goods.underlined_price} isEntityPrice isMidLinePrice containerStyle={styles.former} />
          </View>
        )}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: 15, paddingHorizontal: 18, backgroundColor: 'white' },
  cover: { width: 85, height: 119, marginRight: 18, backgroundColor: globalColors.backgroundColor },
  tag: { width: 17.5, height: 16 },
  title: { fontSize: 15, fontWeight: 'bold', color: globalColors.titleColor },
  instruction: { marginTop: 6, fontSize: 13, lineHeight: 17, color: globalColors.supportColor },
  prices: { flexDirection: 'row', alignItems: 'flex-end' },
  former: { marginLeft: 6.5 },
});
