import { Text } from '@common/ui';
import { View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

const RADIUS = 50;
const RING = 10;
const LENGTH = 2 * Math.PI * (RADIUS - RING / 2);
const circle = { cx: RADIUS, cy: RADIUS, r: RADIUS - RING / 2, strokeWidth: RING, fill: 'none' };

export const ProgressCircle = ({ percent, color }: { percent: number; color: string }) => (
  <View style={box}>
    <Svg width={2 * RADIUS} height={2 * RADIUS} style={ring}>
      <Circle {...circle} stroke="#eee" />
      <Circle {...circle} stroke={color} strokeDasharray={[(LENGTH * percent) / 100, LENGTH]} />
    </Svg>
    <Text>{percent}%</Text>
  </View>
);

const box = { width: 2 * RADIUS, height: 2 * RADIUS, justifyContent: 'center', alignItems: 'center' } as const;
// From the top on.
const ring = { position: 'absolute', transform: [{ rotate: '-90deg' }] } as const;
