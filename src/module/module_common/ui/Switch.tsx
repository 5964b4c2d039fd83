/*
 * Draws a switch whose state belongs to the parent: a press only reports the opposite of
 * `checked`, and the thumb moves once the new value comes back as a prop. The track's colour
 * changes at once, while the thumb glides.
 */
import { globalColors } from '@common/style/colors';
import { adapterSize, StyleSheet } from '@common/style/ScaledStyleSheet';
import { useEffect, useRef } from 'react';
import { Animated } from 'react-native';
import { glide } from './motion';
import { Touchable, type TouchableProps } from './Touchable';

interface SwitchProps extends Omit<TouchableProps, 'onPress' | 'children'> {
  checked?: boolean;
  onChange?(checked: boolean): void;
  color?: string;
}

export function Switch({ checked = false, onChange, color = globalColors.mainColor, style, ...props }: SwitchProps) {
  // Starts at the given state, so a switch that is on at first doesn't slide there.
  const progress = useRef(new Animated.Value(Number(checked))).current;
  useEffect(() => {
    glide(progress, { toValue: Number(checked), duration: 150 }).start();
  }, [checked, progress]);
  // The thumb's way is the track's width less padding and thumb: 46 - 2 × 2 - 22 = 20. Change
  // these sizes together.
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [0, adapterSize(20)] });
  return (
    <Touchable
      {...props}
      accessibilityRole="switch"
      aria-checked={checked}
      activeOpacity={1}
      style={[styles.track, { backgroundColor: checked ? color : '#ddd' }, style]}
      onPress={() => onChange?.(!checked)}
    >
      <Animated.View style={[styles.thumb, { transform: [{ translateX }] }]} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  track: { width: 46, height: 26, borderRadius: 13, padding: 2 },
  thumb: { width: 22, height: 22, borderRadius: 11, backgroundColor: 'white', boxShadow: '0 1px 3px rgba(0,0,0,0.25)' },
});
