import { useEffectEvent } from '@common/helper/page/useEffectEvent';
import { globalColors } from '@common/style/colors';
import { adapterSize, StyleSheet } from '@common/style/ScaledStyleSheet';
import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, type GestureResponderEvent, View } from 'react-native';
import { adjustable } from '../adjustable';
import { glide } from '../motion';
import { Text } from '../Text';

const ROW = 44;
const ROWS_ABOVE = 2;
/** How long a flick goes on turning the wheel, in milliseconds of its speed. */
const MOMENTUM = 250;
/** Turning row by row past many of them reports only the one where the wheel stops. */
const REPORT_DELAY = 150;

interface WheelProps {
  /** What is chosen here, for screen readers. */
  name: string;
  labels: string[];
  index: number;
  onChange(index: number): void;
}

/** Chrome takes a quick turn for a scroll and ignores the tap that follows, unless the wheel claims the moves. */
function claimMoves(view: View | null) {
  const element = view as Partial<HTMLElement> | null;
  element?.addEventListener?.('touchmove', (event) => event.preventDefault(), { passive: false });
}

/** Turned by finger, mouse, mouse wheel or arrow keys; a press on a row brings it to the middle. */
export function Wheel({ name, labels, index, onChange }: WheelProps) {
  const row = adapterSize(ROW);
  const [position] = useState(() => new Animated.Value(index));
  const [goal, setGoal] = useState(index);
  const drag = useRef({ start: 0, from: 0, at: 0, time: 0, speed: 0, scrolled: 0 }).current;

  const turnTo = (target: number) => {
    const next = Math.max(0, Math.min(Math.round(target), labels.length - 1));
    const duration = 200 + 40 * Math.min(Math.abs(next - goal), 15);
    setGoal(next);
    glide(position, { toValue: next, duration, easing: Easing.out(Easing.cubic) }).start();
    return next;
  };

  const report = () => void (goal !== index && goal < labels.length && onChange(goal));
  const reportLate = useEffectEvent(report);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another goal is the occasion
  useEffect(() => {
    const timer = setTimeout(() => reportLate(), REPORT_DELAY);
    return () => clearTimeout(timer);
  }, [goal]);

  const follow = useEffectEvent(() => {
    if (index === goal) return;
    setGoal(index);
    position.setValue(index);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new index from outside is the occasion
  useEffect(() => follow(), [index]);

  const grab = ({ nativeEvent }: GestureResponderEvent) => {
    Object.assign(drag, { start: nativeEvent.pageY, at: nativeEvent.pageY, from: goal, time: Date.now(), speed: 0 });
    position.stopAnimation((stopped) => {
      drag.from = stopped;
    });
    // Keeps a page around the wheel from scrolling on Android.
    return true;
  };
  const move = ({ nativeEvent: { pageY } }: GestureResponderEvent) => {
    const now = Date.now();
    drag.speed = (drag.at - pageY) / Math.max(now - drag.time, 1);
    Object.assign(drag, { at: pageY, time: now });
    position.setValue(Math.max(-1, Math.min(drag.from + (drag.start - pageY) / row, labels.length)));
  };
  const release = ({ nativeEvent }: GestureResponderEvent) => {
    const moved = drag.start - drag.at;
    const isFlick = Date.now() - drag.time < 50;
    const rows =
      Math.abs(moved) < 4
        ? Math.floor(nativeEvent.locationY / row) - ROWS_ABOVE
        : (moved + (isFlick ? drag.speed * MOMENTUM : 0)) / row;
    const next = turnTo(drag.from + rows);
    // At once: the other thumb may already be on the button that confirms.
    if (next !== index) onChange(next);
  };
  /** A notch of a mouse wheel is one row, however far it would scroll a page. */
  const onWheel = ({ deltaY }: { deltaY: number }) => {
    drag.scrolled += Math.max(-row, Math.min(deltaY, row));
    const rows = Math.trunc(drag.scrolled / row);
    drag.scrolled -= rows * row;
    if (rows !== 0) turnTo(goal + rows);
  };

  // In browsers the wheel also tells where it stands before the user goes elsewhere, or agrees by Enter.
  const leaving = {
    onBlur: report,
    onMouseLeave: report,
    onKeyDownCapture: ({ key }: { key: string }) => key === 'Enter' && report(),
  };
  const translateY = position.interpolate({ inputRange: [0, 1], outputRange: [0, -row] });
  return (
    <View
      ref={claimMoves}
      {...adjustable((by) => turnTo(goal + by), 'ArrowUp', 'ArrowDown')}
      {...{ onWheel, ...leaving }}
      accessibilityLabel={name}
      aria-valuemin={0}
      aria-valuemax={labels.length - 1}
      aria-valuenow={goal}
      aria-valuetext={labels[goal]}
      style={styles.wheel}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={grab}
      onResponderMove={move}
      onResponderRelease={release}
      onResponderTerminate={release}
    >
      <Animated.View pointerEvents="none" style={[styles.rows, { transform: [{ translateY }] }]}>
        {labels.map((label, i) => (
          <Text key={i} numberOfLines={1} style={styles.row}>
            {label}
          </Text>
        ))}
      </Animated.View>
    </View>
  );
}

/** Side by side, with the chosen row between two lines. */
export const Wheels = ({ wheels }: { wheels: (WheelProps & { key: string | number })[] }) => (
  <View style={styles.wheels}>
    {wheels.map(({ key, ...wheel }) => (
      <Wheel key={key} {...wheel} />
    ))}
    <View pointerEvents="none" style={[styles.veil, styles.above]} />
    <View pointerEvents="none" style={[styles.veil, styles.below]} />
  </View>
);

const styles = StyleSheet.create({
  wheels: { height: ROW * (2 * ROWS_ABOVE + 1), flexDirection: 'row', paddingHorizontal: 10, backgroundColor: 'white' },
  wheel: { flex: 1, overflow: 'hidden', web: { cursor: 'grab', touchAction: 'none', userSelect: 'none' } as object },
  rows: { paddingTop: ROW * ROWS_ABOVE },
  row: {
    height: ROW,
    lineHeight: ROW,
    paddingHorizontal: 4,
    fontSize: 17,
    textAlign: 'center',
    color: globalColors.titleColor,
  },
  veil: { position: 'absolute', left: 0, right: 0, height: ROW * ROWS_ABOVE, backgroundColor: 'rgba(255,255,255,0.6)' },
  above: { top: 0, borderBottomWidth: 1, borderColor: globalColors.splitLine },
  below: { bottom: 0, borderTopWidth: 1, borderColor: globalColors.splitLine },
});
