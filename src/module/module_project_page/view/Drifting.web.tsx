import { StyleSheet } from '@common/ui';
import { View } from 'react-native';
import type { Drifting as NativeDrifting } from './Drifting';

/** Browsers move it by themselves; the toolkit would draw it anew for every frame. */
export const Drifting: typeof NativeDrifting = ({ lap, children }) => (
  <View key={lap} style={[styles.drifting, { animationDuration: `${lap}ms` } as object]}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  drifting: {
    animationKeyframes: { from: { transform: 'translateX(100vw)' }, to: { transform: 'translateX(-100vw)' } },
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  } as object,
});
