import { isBrowser } from '@common/style/device';
import { adapterSize, StyleSheet } from '@common/style/ScaledStyleSheet';
import { Children, type ReactNode } from 'react';
import { Platform, type TextProps, View, type ViewStyle } from 'react-native';
import { Text } from './Text';

interface TagTextProps extends TextProps {
  /** Small pictures or texts that stand before the title; false ones are left out. */
  tags: ReactNode[];
  text?: string;
  /** In design points. */
  lineHeight: number;
  /** How far phones move the tags down; by default to the middle of the letters. */
  topOffset?: number;
}

/** How far letters hang below the line that phones put the tags on. */
export const getTextDescent = (lineHeight: number) => (20 * lineHeight) / 70 - 2;

// Elsewhere the name is unknown, and the letters would fall back to a book face.
const font = Platform.OS === 'ios' && { fontFamily: 'PingFangSC-Regular' };

/** A browser lets tags inherit the title's letters, phones don't. */
const ownLetters = { verticalAlign: 'top', lineHeight: 'normal', fontWeight: 'normal' } as ViewStyle;

/** A title led by tags that flow with its first line. */
export function TagText({ tags, text, lineHeight, topOffset, style, children, ...props }: TagTextProps) {
  const height = adapterSize(lineHeight);
  const place = isBrowser ? ownLetters : { transform: [{ translateY: topOffset || getTextDescent(height) }] };
  return (
    <Text {...props} style={[{ lineHeight: height }, style, font]}>
      {Children.map(tags, (tag) => tag && <View style={[styles.tag, { height }, place]}>{tag}</View>)}
      {text ?? children}
    </Text>
  );
}

const styles = StyleSheet.create({ tag: { justifyContent: 'center', marginRight: 4 } });
