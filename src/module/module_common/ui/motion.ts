import { isBrowser } from '@common/style/device';
import { AccessibilityInfo, Animated } from 'react-native';

let isLess = false;
const note = (isReduced: boolean) => {
  isLess = isReduced;
};
AccessibilityInfo.isReduceMotionEnabled().then(note);
AccessibilityInfo.addEventListener('reduceMotionChanged', note);

/** Whether the user has asked the phone or the browser for less motion: nothing slides, and nothing turns by itself. */
export const isStill = () => isLess;

type Motion = Omit<Animated.TimingAnimationConfig, 'useNativeDriver'> & { useNativeDriver?: false };

/** Moves a value as `Animated.timing` does, and at once for whoever wants less motion. */
export const glide = (value: Animated.Value, motion: Motion) =>
  Animated.timing(value, { useNativeDriver: !isBrowser, ...motion, ...(isLess && { duration: 0, delay: 0 }) });
