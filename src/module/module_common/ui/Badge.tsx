/*
 * Draws a small round mark with a number, a short text or just a dot. Height, font size and width
 * are worked out in that order, each resting on the ones before.
 */
import { globalColors } from '@common/style/colors';
import { adapterSize, StyleSheet } from '@common/style/ScaledStyleSheet';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from './Text';

interface BadgeProps {
  /** Nothing is drawn for the number 0 and an empty text. */
  text?: number | string | null;
  /** A plain dot in place of the text. */
  dot?: boolean;
  /**
   * In design points; when missing or 0, it is 5 for a dot and 20 otherwise.
   */
  size?: number;
  /**
   * Numeric texts count too: 120 shows as 99+, while a word is never cut.
   */
  overflowCount?: number;
  dotColor?: string;
  /** At the top right corner of its parent. */
  corner?: boolean;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

export function Badge({
  text,
  dot,
  size,
  overflowCount = 99,
  dotColor = globalColors.redPoint,
  corner,
  textStyle,
  style,
}: BadgeProps) {
  const value = String(text ?? '');
  // This comes before the dot is considered, so a dot also needs a text to appear.
  if (value === '' || text === 0) return null;
  const height = adapterSize(size || (dot ? 5 : 20));
  const fontSize = StyleSheet.flatten(textStyle)?.fontSize ?? adapterSize(10);
  // One character gets a circle; with a font size of 10, three get a width of 30.
  const width = dot || value.length < 2 ? height : value.length * fontSize;
  return (
    <View
      style={[
        styles.badge,
        { height, width, borderRadius: height / 2, backgroundColor: dotColor },
        corner && styles.corner,
        style,
      ]}
    >
      {!dot && (
        <Text style={[styles.text, { fontSize }, textStyle]}>
          {Number(text) > overflowCount ? `${overflowCount}+` : value}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { justifyContent: 'center', alignItems: 'center' },
  corner: { position: 'absolute', top: 0, right: 0 },
  text: { color: 'white' },
});
