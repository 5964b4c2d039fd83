import type { StackCardInterpolatedStyle, StackCardInterpolationProps } from '@react-navigation/stack';
import { Animated } from 'react-native';

/** A new page slides in from the right edge while the covered one moves 30 % to the left. */
export function forSlide({
  current,
  next,
  inverted,
  layouts,
}: StackCardInterpolationProps): StackCardInterpolatedStyle {
  const limited = (progress: Animated.AnimatedInterpolation<number>) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [0, 1], extrapolate: 'clamp' });
  const progress = next ? Animated.add(limited(current.progress), limited(next.progress)) : limited(current.progress);
  const { width } = layouts.screen;
  const shift = progress.interpolate({
    inputRange: [0, 1, 2],
    outputRange: [width, 0, -0.3 * width],
    extrapolate: 'clamp',
  });
  return { cardStyle: { transform: [{ translateX: Animated.multiply(shift, inverted) }] } };
}

export function forFade({ current }: StackCardInterpolationProps): StackCardInterpolatedStyle {
  return { cardStyle: { opacity: current.progress } };
}
