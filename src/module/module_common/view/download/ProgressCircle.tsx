/*
 * Draws progress as an SVG ring: a grey full circle with a coloured arc over it, and the number in
 * the middle if wanted.
 */
import { SvgXml, Text } from '@common/ui';
import { View } from 'react-native';

interface ProgressCircleProps {
  /**
   * From 0 to 100; it is neither clamped nor rounded, and the text shows it as given.
   */
  percent: number;
  color: string;
  size?: number;
  /** Writes the number into the circle. */
  showsText?: boolean;
}

/**
 * The circumference for the radius of 45, about 282.7; 25 per cent makes an arc of about 70.7.
 */
const LENGTH = 2 * Math.PI * 45;

/**
 * One dash of the wanted length is followed by a gap as long as the whole circle, so no second
 * dash appears. The turn by -90 degrees starts the arc at the top instead of the right.
 */
const ring = (color: string, length: number) =>
  `<circle cx="50" cy="50" r="45" fill="none" stroke="${color}" stroke-width="10"
    stroke-dasharray="${length} ${LENGTH}" transform="rotate(-90 50 50)" />`;

export const ProgressCircle = ({ percent, color, size = 100, showsText }: ProgressCircleProps) => (
  <View
    accessible
    role="progressbar"
    accessibilityLabel="进度"
    aria-valuenow={percent}
    style={{ width: size, height: size, justifyContent: 'center', alignItems: 'center' }}
  >
    <View style={{ position: 'absolute' }}>
      <SvgXml
        xml={`<svg viewBox="0 0 100 100">${ring('#eee', LENGTH)}${ring(color, (LENGTH * percent) / 100)}</svg>`}
        width={size}
        height={size}
      />
    </View>
    {showsText && <Text>{percent}%</Text>}
  </View>
);
