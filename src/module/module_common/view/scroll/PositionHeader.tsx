import { StyleSheet } from '@common/ui';
import type { ComponentProps } from 'react';
import { View } from 'react-native';

/** Stays at the top of a page while its content scrolls below; a `style` places it elsewhere. */
export const PositionHeader = ({ style = styles.top, ...props }: ComponentProps<typeof View>) => (
  <View {...props} style={style} />
);

const styles = StyleSheet.create({ top: { position: 'absolute', top: 0, left: 0, right: 0 } });
