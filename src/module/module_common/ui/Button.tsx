/*
 * Draws a bordered button with one line of text, in three types and three sizes. Frame and label
 * each take a list of styles in which later entries win: base, size, the main colour, the type's
 * own colours, then the caller's `style` or `fontStyle`. A type therefore names only what differs
 * from the main colour. Pressing, disabling and the busy state are left to `Touchable`.
 */
import { globalColors } from '@common/style/colors';
import { StyleSheet } from '@common/style/ScaledStyleSheet';
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { pressedByEnter } from './pressedByEnter';
import { Text } from './Text';
import { Touchable } from './Touchable';

interface ButtonProps {
  type?: '' | 'primary' | 'ghost';
  size?: 'large' | 'middle' | 'small';
  disabled?: boolean;
  /** What the last press has sent is on its way. */
  isBusy?: boolean;
  /**
   * Called without the press event, so a handler with an optional parameter doesn't receive the
   * event in its place.
   */
  onPress?(): void;
  style?: StyleProp<ViewStyle>;
  fontStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
}

export const Button = ({
  type = '',
  size = 'large',
  disabled,
  isBusy,
  onPress,
  style,
  fontStyle,
  children,
}: ButtonProps) => (
  <Touchable
    {...(type === 'primary' && pressedByEnter)}
    clickEnable={!disabled}
    isBusy={isBusy}
    onPress={() => onPress?.()}
    style={[styles.frame, sizes[size], { borderColor: globalColors.mainColor }, frames[type], style]}
  >
    <Text
      numberOfLines={1}
      style={[styles.label, labelSizes[size], { color: globalColors.mainColor }, labels[type], fontStyle]}
    >
      {children}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  frame: { borderWidth: 1, justifyContent: 'center', alignItems: 'center' },
  // Else a browser with large letters cuts off their feet.
  label: { flexShrink: 0 },
});

const sizes = StyleSheet.create({
  large: { height: 39, borderRadius: 20, paddingHorizontal: 15 },
  middle: { height: 31, minWidth: 100, borderRadius: 16, paddingHorizontal: 20 },
  small: { height: 27, minWidth: 65, borderRadius: 14, paddingHorizontal: 15 },
});

const labelSizes = StyleSheet.create({ large: { fontSize: 16 }, middle: { fontSize: 14 }, small: { fontSize: 12 } });

/**
 * `primary` and `ghost` set no border colour and so keep the main one; only the plain type turns
 * it grey.
 */
const frames = {
  '': { borderColor: '#e5e5e5' },
  primary: { backgroundColor: globalColors.mainColor },
  ghost: { backgroundColor: 'transparent' },
};

/**
 * The empty `ghost` entry leaves its text in the main colour.
 */
const labels = { '': { color: globalColors.titleColor }, primary: { color: 'white' }, ghost: {} };
