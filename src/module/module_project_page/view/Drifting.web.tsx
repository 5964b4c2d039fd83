/*
 * Lets a CSS animation carry its children from one column width right of their place to one left
 * of it, without end. The lap is also the key, so another pace mounts the view anew and restarts
 * the crossing.
 */
import { adapterSize } from '@common/style/ScaledStyleSheet';
import { StyleSheet } from '@common/ui';
import { View } from 'react-native';
import type { Drifting as NativeDrifting } from './Drifting';

const width = adapterSize(375);

/** Browsers move it by themselves; the toolkit would draw it anew for every frame. */
export const Drifting: typeof NativeDrifting = ({ lap, children }) => (
  <View key={lap} style={[styles.drifting, { animationDuration: `${lap}ms` } as object]}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  drifting: {
    animationKeyframes: {
      from: { transform: `translateX(${width}px)` },
      to: { transform: `translateX(-${width}px)` },
    },
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  } as object,
});
