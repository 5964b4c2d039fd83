/*
 * Draws a slider that is set by a tap, a drag or the `adjustable` actions. A layer over the whole
 * slider takes the touch first and notes in `room` where it began. Once the finger has moved more
 * than 5 sideways, the outer view takes the touch over and turns its moves into values. Tap, drag
 * and action all end in `finish`.
 */
import { useGiven } from '@common/helper/keep/useGiven';
import { globalImages } from '@common/res/globalImages';
import { globalColors } from '@common/style/colors';
import { adapterSize } from '@common/style/ScaledStyleSheet';
import { adjustable, Picture, StyleSheet } from '@common/ui';
import { useRef } from 'react';
import { type GestureResponderEvent, type ImageSourcePropType, View } from 'react-native';

interface QvnSliderProps {
  value?: number;
  min?: number;
  max?: number;
  step?: number;
  disabled?: boolean;
  maximumTrackTintColor?: string;
  minimumTrackTintColor?: string;
  /** A picture as large as the usual one. */
  thumb?: ImageSourcePropType;
  /** While the thumb moves. */
  onChange?(value: number): void;
  /** The thumb was let go. */
  onAfterChange?(value: number): void;
  accessibilityLabel: string;
}

export function QvnSlider({
  value: given,
  min = 0,
  max = 100,
  step = 1,
  disabled = false,
  maximumTrackTintColor = 'rgba(252,85,34,0.1)',
  minimumTrackTintColor = globalColors.mainColor,
  thumb = globalImages.module_common_slider_thumb_icon,
  onChange,
  onAfterChange,
  accessibilityLabel,
}: QvnSliderProps) {
  const [value, setValue] = useGiven(given ?? min);
  /** How far the thumb can move, and where on the screen its middle and the touch start. */
  const room = useRef({ width: 1, left: 0, touch: 0 }).current;

  const change = (wanted: number) => {
    // Steps count from `min`, and `max` caps the result last, so it can be reached off the steps.
    // With min 5, max 20 and step 10, a wish of 14 gives 5 + 1 * 10 = 15; one of 20 gives 25, cut
    // to 20. `step` must not be 0.
    const next = Math.max(min, Math.min(min + Math.round((wanted - min) / step) * step, max));
    // Moves within one step stay silent.
    if (next !== value) {
      setValue(next);
      onChange?.(next);
    }
    // `value` keeps the old number until the next render, so `finish` takes the new one from here.
    return next;
  };
  const finish = (wanted: number) => {
    const next = change(wanted);
    // Runs even when the value is the same as before.
    onAfterChange?.(next);
  };
  // With a room 200 wide that starts at 30 and a range of 0 to 100, a touch at 130 gives 50.
  // Touches outside the room give values out of range, which `change` cuts.
  const valueAt = ({ nativeEvent }: GestureResponderEvent) =>
    min + ((nativeEvent.pageX - room.left) / room.width) * (max - min);

  // A range without width would divide by zero, so the thumb then stays at the start.
  const share = max > min ? Math.max(0, Math.min((value - min) / (max - min), 1)) : 0;
  const place = `${share * 100}%` as const;
  return (
    <View
      {...adjustable((by) => !disabled && finish(value + by * step))}
      accessibilityLabel={accessibilityLabel}
      aria-disabled={disabled}
      aria-valuemin={min}
      aria-valuemax={max}
      aria-valuenow={value}
      style={[styles.slider, disabled && styles.disabled]}
      // A finger that moves up or down scrolls the page.
      onMoveShouldSetResponder={({ nativeEvent }) => !disabled && Math.abs(nativeEvent.pageX - room.touch) > 5}
      // One that moves the thumb does not: with true, Android's page stands still too.
      onResponderGrant={() => true}
      onResponderTerminationRequest={() => false}
      onResponderMove={(event) => change(valueAt(event))}
      onResponderRelease={(event) => finish(valueAt(event))}
    >
      <View pointerEvents="none" style={[styles.track, { backgroundColor: maximumTrackTintColor }]}>
        <View style={{ height: '100%', width: place, backgroundColor: minimumTrackTintColor }} />
      </View>
      <View
        pointerEvents="none"
        style={styles.room}
        onLayout={({ nativeEvent }) => {
          // A width of 0 would make `valueAt` divide by zero.
          room.width = nativeEvent.layout.width || 1;
        }}
      >
        <Picture source={thumb} style={[styles.thumb, value / max > 0.7 && styles.nearEnd, { left: place }]} />
      </View>
      <View
        style={StyleSheet.absoluteFill}
        onStartShouldSetResponder={() => !disabled}
        onResponderGrant={({ nativeEvent: { pageX, locationX } }) => {
          // `pageX - locationX` is the slider's left edge on the screen, and half a thumb further
          // counts as `min`. It is measured at each touch because the page may have scrolled since
          // the last one.
          Object.assign(room, { left: pageX - locationX + adapterSize(THUMB) / 2, touch: pageX });
        }}
        onResponderRelease={(event) => finish(valueAt(event))}
      />
    </View>
  );
}

/**
 * The room ends this far before the slider's right edge: the thumb is placed by its left edge and
 * would stand outside at 100%.
 */
const THUMB = 26;

const styles = StyleSheet.create({
  slider: {
    flex: 1,
    minHeight: THUMB,
    maxHeight: THUMB,
    marginLeft: 6,
    marginRight: 3,
    justifyContent: 'center',
    // Browsers keep scrolling the page up and down.
    web: { cursor: 'pointer', touchAction: 'pan-y', userSelect: 'none' } as object,
  },
  disabled: { opacity: 0.5 },
  track: { height: 4, borderRadius: 2, overflow: 'hidden' },
  room: { position: 'absolute', left: 0, right: THUMB },
  thumb: { width: THUMB, height: THUMB, transform: [{ translateX: -6 }] },
  nearEnd: { transform: [{ translateX: 3 }] },
});
