import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface GradientViewProps {
  colors: string[];
  /** Where each colour stands, from 0 to 1; evenly spread when absent. */
  locations?: number[];
  /** The way the colours run, in degrees: 0 upwards, 90 to the right, 180 downwards, 270 to the left. */
  angle?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function GradientView({ colors, locations = [], angle = 0, style, children }: GradientViewProps) {
  const stops = colors.map((color, i) => (locations[i] === undefined ? color : `${color} ${locations[i] * 100}%`));
  const gradient = `linear-gradient(${angle}deg, ${stops.join(', ')})`;
  // Phones and browsers know it by different names.
  const ground = { backgroundImage: gradient, experimental_backgroundImage: gradient };
  return <View style={[ground, style]}>{children}</View>;
}
