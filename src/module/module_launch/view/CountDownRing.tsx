import { StyleSheet, Text } from '@common/ui';
import { View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

const RADIUS = 23;
const RING = 2.5;
const LENGTH = 2 * Math.PI * (RADIUS - RING / 2);
const circle = { cx: RADIUS, cy: RADIUS };

/** `percent`: how much of the ring is left. */
export const CountDownRing = ({ seconds, percent }: { seconds: number; percent: number }) => (
  <View accessible accessibilityRole="timer" style={styles.box}>
    <Svg width={2 * RADIUS} height={2 * RADIUS} style={ring}>
      <Circle {...circle} r={RADIUS} fill="rgba(0,0,0,0.4)" />
      <Circle
        {...circle}
        r={RADIUS - RING / 2}
        fill="none"
        stroke={globalColors.mainColor}
        strokeWidth={RING}
        strokeDasharray={[(LENGTH * percent) / 100, LENGTH]}
      />
    </Svg>
    <Text style={styles.number}>{seconds}</Text>
  </View>
);

const styles = StyleSheet.create({
  box: { width: 46, height: 46, borderRadius: 23, justifyContent: 'center', alignItems: 'center' },
  number: { fontSize: 16, color: 'white' },
});
// From the top on.
const ring = { position: 'absolute', transform: [{ rotate: '-90deg' }] } as const;
