/*
 * Draws one row with a picture, texts and prices, and offers two ways on. A press on the row opens
 * the page that fits `goods_type`, with the user's id as promoter; the button opens `promotionNow`
 * with the id and type of the goods. The incoming record may be partial and goes through
 * `mapRecord` before its fields are used.
 */
import { mapRecord } from '@common/helper/load/mapRecord';
import { ImageExt, StyleSheet, Text, Touchable } from '@common/ui';
import { PriceView } from '@common/view/price/PriceView';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { PromotionItemBean } from '../bean/PromotionItemBean';

interface PromotionItemProps {
  data: Partial<PromotionItemBean>;
  style?: StyleProp<ViewStyle>;
}

/**
 * These codes are the `type` values that `PromotionGoods` asks for; classes, type 3 there, have no
 * constant here and fall to the last branch of `open`.
 */
const COURSE = 1;
const GOODS = 2;

/** Something to recommend: its own page, and a button that leads to the text and the picture for it. */
export function PromotionItem({ data, style }: PromotionItemProps) {
  // Id and type are taken out since both presses need them; the remaining fields are for display.
  const { goods_id, goods_type, ...item } = mapRecord(PromotionItemBean, data);
  const open = () => {
    // Put together at the press, so `promoter_id` is the account of that moment.
    const params = { fromPromotion: true, promoter_id: globalStore.accountStore.user_id, id: goods_id };
    if (goods_type === COURSE) globalRouter.push('courseDetail', params);
    else if (goods_type === GOODS) globalRouter.push('goodsDetail', params);
    else globalRouter.push('classesDetail', params);
  };
  // The two touchables are siblings, so a press on the button does not also open the product page.
  return (
    <View style={[styles.card, style]}>
      <Touchable style={styles.product} onPress={open}>
        <ImageExt
          source={{ uri: item.cover_img }}
          errorSource={globalImages.module_common_empty}
          style={[styles.cover, goods_type === GOODS && styles.portrait]}
        />
        <View style={styles.texts}>
          <Text numberOfLines={2} style={styles.name}>
            {item.goods_name}
          </Text>
          <Text numberOfLines={1} style={globalStyles.supportText}>
            {item.instruction}
          </Text>
          <View style={styles.prices}>
            <PriceView price={item.price} isNeedShowFree={false} />
            <PriceView price={item.underlined_price} isMidLinePrice />
          </View>
        </View>
      </Touchable>
      <Touchable
        accessibilityLabel={`${'PromotionNow'.itn()} ${item.goods_name}`}
        hitSlop={6}
        style={styles.button}
        onPress={() => globalRouter.push('promotionNow', { goods_id, goods_type })}
      >
        <Text style={styles.buttonText}>{'PromotionNow'.itn()}</Text>
      </Touchable>
    </View>
  );
}

/**
 * `portrait` comes after `cover` and replaces its 125 by 83 with 85 by 120. The button lies 12
 * from the card's edge, like the padding of `product`, and its height of 26 equals the least
 * height of `prices`, so it lines up with a single row of prices.
 */
const styles = StyleSheet.create({
  card: { marginTop: 10, marginHorizontal: 15, borderRadius: 10, backgroundColor: 'white' },
  product: { padding: 12, flexDirection: 'row', columnGap: 12 },
  cover: { width: 125, height: 83, borderRadius: 4, backgroundColor: globalColors.backgroundColor },
  portrait: { width: 85, height: 120 },
  texts: { flex: 1, rowGap: 4 },
  name: { fontSize: 15, lineHeight: 20, fontWeight: 'bold', color: globalColors.titleColor },
  prices: {
    minHeight: 26,
    marginTop: 'auto',
    // The button stands there.
    paddingRight: 76,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 5,
  },
  button: {
    position: 'absolute',
    right: 12,
    bottom: 12,
    height: 26,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 13,
    borderColor: globalColors.mainColor,
    justifyContent: 'center',
  },
  buttonText: { fontSize: 12, color: globalColors.mainColor },
});
