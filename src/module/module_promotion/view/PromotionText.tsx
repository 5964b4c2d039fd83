/*
 * Lists the lines in `store.lines` and below them the checkboxes that choose among them. A press
 * calls `store.switchSelect`, and the mark is drawn from `store.flagArr`, so the components hold
 * no state of their own.
 */
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import type { PromotionNowStore } from '../store/PromotionNowStore';

/**
 * Places in `store.flagArr`, not places on the screen: when `max_coupon` is 0 the coupon checkbox
 * is left out, and the link still uses 2.
 */
const PRICE = 0;
const COUPON = 1;
const LINK = 2;

/** What is copied, and a choice of its lines. */
export const PromotionText = observer(({ store }: { store: PromotionNowStore }) => (
  <>
    <View style={styles.box}>
      {store.lines.map(({ label, shown }) => (
        <Text key={label} style={[styles.line, globalStyles.wordBreak]}>
          <Text style={styles.label}>{label}：</Text>
          {shown}
        </Text>
      ))}
    </View>
    <View style={styles.toggles}>
      <Toggle store={store} index={PRICE} label="现价" />
      {store.data.max_coupon !== 0 && <Toggle store={store} index={COUPON} label="优惠券" />}
      <Toggle store={store} index={LINK} label="下单链接" />
    </View>
  </>
));

interface ToggleProps {
  store: PromotionNowStore;
  /**
   * Used both to read `flagArr` and to call `switchSelect`, so the two must count alike.
   */
  index: number;
  label: string;
}

/**
 * An observer of its own, because it reads `flagArr` while drawing; without that a changed flag
 * could leave the mark as it was.
 */
const Toggle = observer(({ store, index, label }: ToggleProps) => (
  <Touchable
    accessibilityRole="checkbox"
    aria-checked={store.flagArr[index]}
    hitSlop={10}
    style={styles.toggle}
    onPress={() => store.switchSelect(index)}
  >
    {store.flagArr[index] ? (
      <Picture source={globalImages.module_promotion_action} style={styles.mark} />
    ) : (
      <View style={[styles.mark, styles.off]} />
    )}
    <Text style={globalStyles.normalText}>{label}</Text>
  </Touchable>
));

const styles = StyleSheet.create({
  box: { padding: 12, borderRadius: 6, rowGap: 6, backgroundColor: globalColors.backgroundColor },
  line: { fontSize: 14, lineHeight: 21, color: globalColors.contentColor },
  label: { fontWeight: 'bold', color: globalColors.titleColor },
  toggles: { flexDirection: 'row', columnGap: 24 },
  toggle: { flexDirection: 'row', alignItems: 'center', columnGap: 6 },
  mark: { width: 18, height: 18 },
  off: { borderWidth: 1, borderRadius: 9, borderColor: globalColors.supportColor },
});
