/*
 * Draws two buttons of equal width and passes each press to its owner. It holds no state: the
 * owner keeps the pending choices and decides what resetting or confirming does to them.
 */
import { itnFormat } from '@common/i18n/translations';
import { globalColors } from '@common/style/colors';
import { StyleSheet, Text, Touchable } from '@common/ui';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface FilterButtonsProps {
  onReset(): void;
  onConfirm(): void;
  /**
   * Applied after the bar's own style, so it wins where both set the same property.
   */
  style?: StyleProp<ViewStyle>;
}

/** At the foot of a panel whose choices count once they are confirmed. */
export const FilterButtons = ({ onReset, onConfirm, style }: FilterButtonsProps) => (
  <View style={[styles.bar, style]}>
    <Touchable style={styles.button} onPress={onReset}>
      <Text style={styles.resetText}>{itnFormat('reset')}</Text>
    </Touchable>
    <Touchable style={[styles.button, styles.confirm]} onPress={onConfirm}>
      <Text style={styles.confirmText}>{itnFormat('confirm')}</Text>
    </Touchable>
  </View>
);

/**
 * Because the bar clips its content, round corners given through `style` also cut the coloured
 * confirm button.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderTopWidth: 1,
    borderColor: '#e6e6e6',
    backgroundColor: 'white',
    overflow: 'hidden',
  },
  button: { flex: 1, height: 44, justifyContent: 'center', alignItems: 'center' },
  resetText: { fontSize: 14, color: globalColors.titleColor },
  confirm: { backgroundColor: globalColors.mainColor },
  confirmText: { fontSize: 14, color: 'white' },
});
