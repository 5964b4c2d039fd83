/*
 * Draws a bar whose left half buys alone and whose right half buys in a group, each with its price
 * above its text. The prices come from the group context, while the page passes the texts, the
 * flags and what a press does. Both halves get the same isBusy, so a request sent by one marks the
 * other as busy too.
 */
import { isIOS } from '@common/style/device';
import { StyleSheet, Text, Touchable } from '@common/ui';
import { PriceView } from '@common/view/price/PriceView';
import { useContext } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { GroupContextContext } from './GroupContextContext';

interface GroupBuyBottomActionProps {
  isGoodsPage: boolean;
  /** For members, who pay nothing. */
  hidesSinglePrice?: boolean;
  /** These change the colours only: a press says why nothing can be bought. */
  singleBuyEnable?: boolean;
  groupBuyEnable: boolean;
  /** What the last press has sent is on its way. */
  isBusy: boolean;
  singleBuyText: string;
  groupBuyText: string;
  singleBuyPress(): void;
  groupBuyPress(): void;
}

/** Two halves of one button: to buy alone, or in a group for less. */
export function GroupBuyBottomAction({ isGoodsPage, singleBuyEnable = true, ...props }: GroupBuyBottomActionProps) {
  // A head_price of 0 counts as none: with head_price 0 and spell_price 80 the group half shows
  // 80, with head_price 60 it shows 60.
  const { price, head_price, spell_price } = useContext(GroupContextContext).spellGroupData;
  // False only for a product other than goods on iOS; on other platforms it is true for both
  // kinds.
  const isEntityPrice = isGoodsPage || !isIOS();
  return (
    <View style={styles.bar}>
      <Half
        text={props.singleBuyText}
        price={props.hidesSinglePrice ? undefined : price}
        isEntityPrice={isEntityPrice}
        color={singleBuyEnable ? globalColors.mainColor : DIMMED}
        style={[styles.single, !singleBuyEnable && styles.dimmed]}
        isBusy={props.isBusy}
        onPress={props.singleBuyPress}
      />
      <Half
        text={props.groupBuyText}
        price={head_price || spell_price}
        isEntityPrice={isEntityPrice}
        color={props.groupBuyEnable ? 'white' : DIMMED}
        style={[styles.group, !props.groupBuyEnable && styles.dimmed]}
        isBusy={props.isBusy}
        onPress={props.groupBuyPress}
      />
    </View>
  );
}

interface HalfProps {
  text: string;
  /**
   * Left undefined, no price is drawn and the text stands alone; 0 is still a price and is drawn.
   */
  price?: number;
  isEntityPrice: boolean;
  color: string;
  style: StyleProp<ViewStyle>;
  isBusy: boolean;
  onPress(): void;
}

/**
 * The rest props carry isBusy and onPress into Touchable, so a prop added to HalfProps and not
 * named here ends up there as well.
 */
const Half = ({ text, price, isEntityPrice, color, style, ...press }: HalfProps) => (
  <Touchable {...press} style={[styles.half, style]}>
    {price !== undefined && (
      <PriceView
        price={price}
        isEntityPrice={isEntityPrice}
        fontSize={14}
        color={color}
        freeStyle={{ color }}
        decimalStyle={styles.fen}
      />
    )}
    <Text style={[styles.text, { color }]}>{text}</Text>
  </Touchable>
);

/**
 * Read only when a bar renders, by which time the module has loaded, so it may stand below the
 * components that use it.
 */
const DIMMED = '#8c8c8c';

const styles = StyleSheet.create({
  bar: { height: 40, flexDirection: 'row', borderRadius: 20, overflow: 'hidden' },
  half: { flex: 1, justifyContent: 'center', alignItems: 'center' },
  single: { backgroundColor: '#fff2ed' },
  group: { backgroundColor: globalColors.mainColor },
  dimmed: { backgroundColor: '#f4f4f4' },
  text: { fontSize: 12 },
  fen: { fontSize: 11 },
});
