/*
 * Draws a percentage as an SVG ring, a coloured arc over a full grey one, with the number in the
 * middle.
 */
import { SvgXml, Text } from '@common/ui';
import { View } from 'react-native';

const RADIUS = 50;
const RING = 10;
/**
 * A stroke straddles its path, so a radius of 45 keeps the ring of 10 between 40 and 50, just
 * inside the box.
 */
const LENGTH = 2 * Math.PI * (RADIUS - RING / 2);

/**
 * One dash of the given length, then a gap as long as the circle: 25 percent draws about 70.7 of
 * 282.7. The turn by -90 starts it at the top.
 */
const ring = (color: string, length: number) =>
  `<circle cx="${RADIUS}" cy="${RADIUS}" r="${RADIUS - RING / 2}" fill="none" stroke="${color}" stroke-width="${RING}"
    stroke-dasharray="${length} ${LENGTH}" transform="rotate(-90 ${RADIUS} ${RADIUS})" />`;

export const ProgressCircle = ({ percent, color }: { percent: number; color: string }) => (
  <View style={box}>
    <View style={{ position: 'absolute' }}>
      <SvgXml
        xml={`<svg>${ring('#eee', LENGTH)}${ring(color, (LENGTH * percent) / 100)}</svg>`}
        width={2 * RADIUS}
        height={2 * RADIUS}
      />
    </View>
    <Text>{percent}%</Text>
  </View>
);

const box = { width: 2 * RADIUS, height: 2 * RADIUS, justifyContent: 'center', alignItems: 'center' } as const;
