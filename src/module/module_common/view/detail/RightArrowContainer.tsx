/*
 * Makes a whole row pressable, with the caller's content at the left and a small arrow at the
 * right end.
 */
import { globalImages } from '@common/res/globalImages';
import { Picture, StyleSheet, Touchable } from '@common/ui';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface RightArrowContainerProps {
  onPress(): void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A strip that leads to another page. */
export const RightArrowContainer = ({ onPress, style, children }: RightArrowContainerProps) => (
  <Touchable style={[styles.strip, style]} onPress={onPress}>
    <View style={styles.content}>{children}</View>
    <Picture source={globalImages.module_common_ic_arrow_right} style={styles.arrow} />
  </Touchable>
);

/**
 * `flex: 1` pushes the arrow to the edge, and `minWidth: 0` lets long content shrink below its
 * natural width instead of pushing the arrow out.
 */
const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center' },
  content: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center' },
  arrow: { width: 5, height: 9.29 },
});
