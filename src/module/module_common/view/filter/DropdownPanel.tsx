import { getWindowHeight } from '@common/style/device';
import { StyleSheet, Touchable } from '@common/ui';
import { useBackPress } from '@common/ui/modal/useBackPress';
import { useFocus } from '@common/ui/modal/useFocus';
import { glide } from '@common/ui/motion';
import { type ReactNode, useState } from 'react';
import { Animated, Easing, type LayoutRectangle } from 'react-native';

export type PanelPosition = 'top' | 'bottom' | 'left' | 'right' | 'center';

/** Shows (1) or hides (0) the panel and its mask. */
export const slide = (progress: Animated.Value, toValue: 0 | 1, onEnd?: () => void) =>
  glide(progress, { toValue, duration: 300, easing: Easing.inOut(Easing.ease) }).start(
    ({ finished }) => finished && onEnd?.(),
  );

interface DropdownPanelProps {
  position: PanelPosition;
  progress: Animated.Value;
  /** A second tap on what was chosen neither chooses again nor reaches the list below. */
  isClosing: boolean;
  onClose(): void;
  children: ReactNode;
}

/** What an open tab lays over the list. It comes from the edge where it belongs, once its size is known. */
export function DropdownPanel({ position, progress, isClosing, onClose, children }: DropdownPanelProps) {
  const [size, setSize] = useState<LayoutRectangle>();
  const show = (measured: LayoutRectangle) => {
    setSize(measured);
    if (!size) slide(progress, 1);
  };
  useBackPress(!isClosing, onClose);
  const focus = useFocus(!isClosing, onClose);
  const { width, height } = size ?? { width: getWindowHeight(), height: getWindowHeight() };
  const from = (distance: number) => progress.interpolate({ inputRange: [0, 1], outputRange: [distance, 0] });
  const transform = {
    top: [{ translateY: from(-height) }],
    bottom: [{ translateY: from(height) }],
    left: [{ translateX: from(-width) }],
    right: [{ translateX: from(width) }],
    center: [],
  }[position];
  const opacity = progress.interpolate({ inputRange: [0, 1], outputRange: [0, 0.4] });
  return (
    <>
      <Animated.View style={[StyleSheet.absoluteFill, styles.mask, { opacity }]}>
        <Touchable
          accessibilityLabel="关闭"
          clickEnable={!isClosing}
          style={StyleSheet.absoluteFill}
          onPress={onClose}
        />
      </Animated.View>
      <Animated.View
        ref={focus}
        tabIndex={-1}
        pointerEvents={isClosing ? 'none' : 'auto'}
        style={[styles.panel, places[position], { transform }]}
        onLayout={({ nativeEvent }) => show(nativeEvent.layout)}
      >
        {children}
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  mask: { backgroundColor: 'black' },
  panel: { position: 'absolute' },
});

/** A long list scrolls within the panel, and leaves a strip of the mask to tap. */
const places = StyleSheet.create({
  top: { top: 0, left: 0, right: 0, maxHeight: '88%' },
  bottom: { bottom: 0, left: 0, right: 0, maxHeight: '88%' },
  left: { top: 0, bottom: 0, left: 0 },
  right: { top: 0, bottom: 0, right: 0 },
  center: { top: 0, bottom: 0, left: 0, right: 0 },
});
