/*
 * Keeps the sum of a joint purchase in view: the number of chosen courses, the price together, the
 * price before and the saving, beside the button that submits. The figures are read from the
 * `DiscountDetailStore` inside an observer, so they follow the choice. The bar has no state of its
 * own and leaves opening the list to its parent.
 */
import { Badge, Button, Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { PriceView } from '@common/view/price/PriceView';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import type { DiscountDetailStore } from '../../store/DiscountDetailStore';

interface DiscountBottomBarProps {
  /**
   * Its prices are in hundredths of the unit shown: a `price` of 29900 and a `discountPrice` of
   * 19950 give 9950 / 100, printed as 99.50. `toFixed(2)` keeps the last zero.
   */
  store: DiscountDetailStore;
  /** Opens or closes the list of what is chosen. */
  onToggle(): void;
}

/** What the chosen courses cost together. */
export const DiscountBottomBar = observer(({ store, onToggle }: DiscountBottomBarProps) => (
  <View style={styles.bar}>
    <Touchable accessibilityLabel={`已选${store.checkedCourse.length}门课程`} style={styles.round} onPress={onToggle}>
      <Picture source={globalImages.module_course_discount_bottom} style={styles.icon} />
      <Badge corner size={16} text={store.checkedCourse.length} style={styles.badge} />
    </Touchable>
    <View style={globalStyles.flex}>
      <PriceView price={store.discountPrice} isNeedShowFree={false} fontSize={18} />
      <View style={styles.former}>
        <PriceView isMidLinePrice isAlwaysShowPrice price={store.price} fontSize={11} />
        <Text style={styles.saved}>{`已优惠:${((store.price - store.discountPrice) / 100).toFixed(2)}`}</Text>
      </View>
    </View>
    <Button type="primary" style={styles.button} onPress={() => store.submit()}>
      立即报名
    </Button>
  </View>
));

const styles = StyleSheet.create({
  bar: { height: 60, paddingHorizontal: 15, flexDirection: 'row', alignItems: 'center', backgroundColor: 'white' },
  round: { marginRight: 12 },
  icon: { width: 46, height: 46 },
  badge: { borderWidth: 1, borderColor: 'white' },
  former: { marginTop: 2, flexDirection: 'row', alignItems: 'center', columnGap: 6 },
  saved: { fontSize: 11, color: globalColors.mainColor },
  button: { height: 40, paddingHorizontal: 22, borderRadius: 20 },
});
