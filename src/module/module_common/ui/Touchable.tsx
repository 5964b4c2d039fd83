import type { Ref } from 'react';
import { Pressable, type PressableProps, type StyleProp, type View, type ViewStyle } from 'react-native';

export interface TouchableProps extends Omit<PressableProps, 'style' | 'disabled'> {
  ref?: Ref<View>;
  style?: StyleProp<ViewStyle>;
  /** How much of the view stays visible while it is pressed. */
  activeOpacity?: number;
  /** Whether a press does anything. */
  clickEnable?: boolean;
}

/** Whatever can be pressed. Its name is its text, or an `accessibilityLabel` where it shows only a picture. */
export const Touchable = ({ style, activeOpacity = 0.6, clickEnable = true, ...props }: TouchableProps) => (
  <Pressable
    accessibilityRole="button"
    {...props}
    disabled={!clickEnable}
    style={({ pressed }) => [style, pressed && { opacity: activeOpacity }]}
  />
);
