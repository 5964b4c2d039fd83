/*
 * Draws a field for an amount with its unit in front, a press that takes everything and room for
 * more below. The text lives with the caller: typing arrives through `onChange`, the press through
 * `onAll`, and the field shows whatever `value` comes back.
 */
import { globalColors } from '@common/style/colors';
import { MeantInput, StyleSheet, Text, Touchable } from '@common/ui';
import type { ReactNode } from 'react';
import { type TextInputProps, View } from 'react-native';

/**
 * Both picked props reach the input through `...input`, which is spread first, so the props
 * written out after it win.
 */
interface AmountInputProps extends Pick<TextInputProps, 'placeholder' | 'keyboardType'> {
  unit?: string;
  /** In yuan. */
  value: string;
  /**
   * Gets the text as a string; turning it into a number is left to the caller.
   */
  onChange(text: string): void;
  /** Takes all that is there. */
  onAll(): void;
  /** Stands below: what is there. */
  children?: ReactNode;
}

/** Asks how much is to be paid out. */
export const AmountInput = ({ unit = '¥', value, onChange, onAll, children, ...input }: AmountInputProps) => (
  <View style={styles.block}>
    <Text style={styles.title}>提现金额</Text>
    <View style={styles.line}>
      <Text style={styles.unit}>{unit}</Text>
      <MeantInput
        {...input}
        meaning="amount"
        accessibilityLabel="提现金额"
        value={value}
        placeholderTextColor={globalColors.supportColor}
        style={styles.input}
        onChangeText={onChange}
      />
      <Touchable hitSlop={10} onPress={onAll}>
        <Text style={styles.all}>全部提现</Text>
      </Touchable>
    </View>
    {children}
  </View>
);

/**
 * `minWidth: 0` lets the input shrink in a browser, so that the press beside it keeps its place.
 */
const styles = StyleSheet.create({
  block: { marginTop: 10, padding: 15, rowGap: 12, backgroundColor: 'white' },
  title: { fontSize: 15, color: globalColors.titleColor },
  line: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 8,
    borderBottomWidth: 0.5,
    borderColor: globalColors.splitLine,
  },
  unit: { fontSize: 24, fontWeight: 'bold', color: globalColors.titleColor },
  input: { flex: 1, minWidth: 0, height: 50, padding: 0, fontSize: 20, color: globalColors.titleColor },
  all: { fontSize: 14, color: globalColors.mainColor },
});
