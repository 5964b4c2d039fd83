/*
 * Shows the first item of the order with its cover, price and number, and below it a stepper for
 * that number. A press asks `store.setNum` for the next value; both places that show the number
 * read `store.num`, so they change together when the store does.
 */
import { ImageExt, StyleSheet, Text, Touchable } from '@common/ui';
import { PriceView } from '@common/view/price/PriceView';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import type { ShopInfoBean } from '../../bean/ShopInfoBean';
import type { PayConfirmStore } from '../../store/PayConfirmStore';

interface StepProps {
  /**
   * The visible sign; `name` is what a screen reader says in its place.
   */
  sign: string;
  name: string;
  isPossible: boolean;
  onPress(): void;
}

/**
 * `hitSlop` widens the 28 point square to 40 points for the finger. At a limit the step is greyed
 * and takes no press, which is what keeps the number in its range.
 */
const Step = ({ sign, name, isPossible, onPress }: StepProps) => (
  <Touchable accessibilityLabel={name} hitSlop={6} clickEnable={isPossible} style={styles.step} onPress={onPress}>
    <Text style={[styles.sign, !isPossible && styles.impossible]}>{sign}</Text>
  </Touchable>
);

/** Goods, of which one can buy several. */
export const PayBook = observer(({ store, info }: { store: PayConfirmStore; info: ShopInfoBean }) => {
  // Needs at least one item, or the destructuring throws; `ProductSection` renders nothing for an
  // empty list.
  const { cover_img, title, price } = info.items[0];
  // `num` runs from 1 to `set_num`. With a `set_num` of 3, minus is off at 1, both steps work at
  // 2, and plus is off at 3; with a `set_num` of 1 both are off.
  const { num, set_num } = store;
  return (
    <>
      <View style={styles.goods}>
        <ImageExt source={{ uri: cover_img }} style={styles.cover} />
        <View style={styles.name}>
          <Text numberOfLines={2} style={styles.title}>
            {title}
          </Text>
          <View style={styles.row}>
            <PriceView isEntityPrice isNeedShowFree={false} price={price} />
            <Text style={styles.number}>x{num}</Text>
          </View>
        </View>
      </View>
      <View style={styles.row}>
        <Text style={styles.label}>购买数量</Text>
        <View style={styles.steps}>
          <Step sign="-" name="减少" isPossible={num > 1} onPress={() => store.setNum(num - 1)} />
          <Text style={styles.num}>{num}</Text>
          <Step sign="+" name="增加" isPossible={num < set_num} onPress={() => store.setNum(num + 1)} />
        </View>
      </View>
    </>
  );
});

const styles = StyleSheet.create({
  goods: { flexDirection: 'row' },
  cover: { width: 66, height: 88, borderRadius: 4 },
  name: { flex: 1, marginLeft: 12, justifyContent: 'space-between' },
  title: { fontSize: 15, lineHeight: 21, fontWeight: '600', color: globalColors.titleColor },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  number: { fontSize: 13, color: globalColors.supportColor },
  label: { fontSize: 14, color: globalColors.contentColor },
  steps: { flexDirection: 'row', alignItems: 'center' },
  step: {
    width: 28,
    height: 28,
    borderRadius: 4,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: globalColors.backgroundColor,
  },
  sign: { fontSize: 18, lineHeight: 22, color: globalColors.titleColor },
  impossible: { color: '#CCCCCC' },
  num: { minWidth: 40, fontSize: 15, textAlign: 'center', color: globalColors.titleColor },
});
