/*
 * Turns an amount in fen into a mark and a number, into the word for "free", or into nothing. The
 * zero cases are settled first; then the styles are merged, and the resulting colour is passed on
 * to the mark and to the line through a former price. It observes the store, so a new mark from
 * the school shows without new props.
 */
import { itnFormat } from '@common/i18n/translations';
import { globalColors } from '@common/style/colors';
import { isIOS } from '@common/style/device';
import { adapterSize } from '@common/style/ScaledStyleSheet';
import { StyleSheet, Text } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { PriceSvg } from './PriceSvg';

interface PriceViewProps {
  /** In fen. */
  price: number;
  /** A former price, struck through. */
  isMidLinePrice?: boolean;
  /** Shows a former price of nothing too. */
  isAlwaysShowPrice?: boolean;
  /**
   * True unless given; with false a price of 0 reads as ¥0.
   */
  isNeedShowFree?: boolean;
  freeStyle?: StyleProp<TextStyle>;
  /** Where the school has no mark of its own. */
  unit?: string;
  isUnitEnd?: boolean;
  /** Goods that are sent to the buyer; anything else may be sold for coins on iOS. */
  isEntityPrice?: boolean;
  /**
   * Gives way to a colour in `style`.
   */
  color?: string;
  /** Of the whole yuan, in design points. */
  fontSize?: number;
  /**
   * Holds for yuan and fen and wins over `color` and `fontSize`; its colour reaches the mark as
   * well.
   */
  style?: StyleProp<TextStyle>;
  decimalStyle?: StyleProp<TextStyle>;
  unitStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * The iOS text comes first, but never for goods; then the school's mark, then the unit.
 */
function getMark(unit: string, isEntityPrice = false): string {
  const { configStore } = globalStore;
  if (isIOS() && !isEntityPrice) return configStore.getIosPriceText();
  const mark = configStore.getOtherPriceText();
  // A mark of one character does not count: "$" leaves the unit in place, "HK$" replaces it.
  return mark.length > 1 ? mark : unit;
}

export const PriceView = observer(({ price, isMidLinePrice, ...look }: PriceViewProps) => {
  const { isNeedShowFree = true, unit = '¥' } = look;
  // Text with digits still counts, so "1999" gives 19.99. What is no number becomes 0 and is shown
  // as such a price.
  const amount = Number(price) || 0;
  // Must come before the check for "free", or a former price of nothing would stand there as
  // "free".
  if (amount === 0 && isMidLinePrice && !look.isAlwaysShowPrice) return null;
  if (amount === 0 && isNeedShowFree) return <Text style={[styles.free, look.freeStyle]}>{itnFormat('free')}</Text>;

  // 1505 gives "15" and "05", and -150 gives "-1" and "50", so the sign stays with the yuan.
  const [yuan, fen] = (amount / 100).toFixed(2).split('.');
  const text = [
    isMidLinePrice ? styles.former : styles.price,
    look.color !== undefined && { color: look.color },
    look.fontSize !== undefined && { fontSize: adapterSize(look.fontSize) },
    look.style,
  ];
  // Read from the merged list, since the colour may come from the default, `color` or `style`.
  const { color } = StyleSheet.flatten(text) as TextStyle;

  const mark = getMark(unit, look.isEntityPrice);
  // The price's colour goes before `unitStyle`, so a caller can still paint the mark differently.
  const unitStyle: StyleProp<TextStyle> = [styles.unit, { color }, look.unitStyle];
  const unitView = /<svg/i.test(mark) ? (
    <PriceSvg
      color={String(StyleSheet.flatten(unitStyle).color)}
      style={[styles.mark, unitStyle as StyleProp<ViewStyle>]}
    />
  ) : (
    <Text style={unitStyle}>{mark}</Text>
  );

  // The fen are nested in the text of the yuan and inherit its colour. They are left out when they
  // are 00: 1500 reads as 15, 1550 as 15.50.
  return (
    <View style={[styles.row, look.containerStyle]}>
      {!look.isUnitEnd && unitView}
      <Text style={text}>
        {yuan}
        {fen !== '00' && <Text style={[!isMidLinePrice && styles.fen, look.style, look.decimalStyle]}>.{fen}</Text>}
      </Text>
      {look.isUnitEnd && unitView}
      {isMidLinePrice && <View style={[styles.strike, { backgroundColor: color }]} />}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  free: { fontSize: 14, color: globalColors.priceColor },
  price: { fontSize: 17, color: globalColors.priceColor },
  fen: { fontSize: 13 },
  former: { fontSize: 12, color: globalColors.supportColor },
  unit: {
    fontSize: 13,
    alignSelf: 'flex-end',
    ios: { marginBottom: 2 },
    android: { marginBottom: 4 },
    web: { marginBottom: 3, fontSize: 10 },
  },
  mark: { width: 12, height: 12 },
  strike: { position: 'absolute', left: 0, right: 0, top: '50%', height: 1 },
});
