import { globalColors } from '@common/style/colors';
import { StyleSheet } from '@common/ui';
import { isStill } from '@common/ui/motion';
import { memo, type ReactNode, useEffect, useRef, useState } from 'react';
import { ActivityIndicator, type StyleProp, View, type ViewStyle } from 'react-native';

interface RefreshControlProps {
  refreshing: boolean;
  onRefresh?(): void;
  /** Style and scroll view come from the scroll view that carries the control. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const TRIGGER = 56;
const FURTHEST = 96;

/** A browser has no pull-to-refresh of its own for a part of the page. */
export function RefreshControl({ refreshing, onRefresh, style, children }: RefreshControlProps) {
  const frame = useRef<View>(null);
  const latest = useRef(onRefresh);
  latest.current = onRefresh;
  const [pulled, setPulled] = useState(0);

  useEffect(() => {
    const node = frame.current as unknown as HTMLElement;
    const isAtTop = () => (node.lastElementChild?.scrollTop ?? 0) <= 0;
    let start: { x: number; y: number } | undefined;
    let distance = 0;
    const pull = (to: number) => {
      distance = to;
      setPulled(to);
    };
    const onStart = ({ touches: [{ clientX: x, clientY: y }] }: TouchEvent) => {
      start = isAtTop() ? { x, y } : undefined;
    };
    const onMove = (event: TouchEvent) => {
      if (start === undefined) return;
      const [{ clientX, clientY }] = event.touches;
      const way = clientY - start.y;
      // A move upwards or to the side is a scroll, until the finger is lifted.
      if (way < Math.abs(clientX - start.x) && distance === 0) start = undefined;
      else {
        event.preventDefault();
        // Taken for a scroll by the toolkit, it no longer presses the row under the finger.
        if (distance === 0) node.dispatchEvent(new Event('scroll'));
        pull(Math.max(0, Math.min(FURTHEST, way / 2)));
      }
    };
    const onEnd = () => {
      if (distance >= TRIGGER) latest.current?.();
      if (distance > 0) pull(0);
    };
    node.addEventListener('touchstart', onStart, { passive: true });
    node.addEventListener('touchmove', onMove, { passive: false });
    node.addEventListener('touchend', onEnd);
    node.addEventListener('touchcancel', onEnd);
    return () => {
      node.removeEventListener('touchstart', onStart);
      node.removeEventListener('touchmove', onMove);
      node.removeEventListener('touchend', onEnd);
      node.removeEventListener('touchcancel', onEnd);
    };
  }, []);

  return (
    <View ref={frame} style={[style, { overflow: 'hidden' }]}>
      <PullSign refreshing={refreshing} pulled={pulled} />
      {children}
    </View>
  );
}

/** Apart from the rows, which change with every step of a scroll. */
const PullSign = memo(({ refreshing, pulled }: { refreshing: boolean; pulled: number }) => {
  const height = refreshing ? TRIGGER : pulled;
  return (
    <View style={[styles.sign, { height }, pulled === 0 && !isStill() && styles.back]}>
      {height > 0 && (
        <ActivityIndicator
          animating={refreshing}
          hidesWhenStopped={false}
          color={globalColors.mainColor}
          accessibilityLabel={refreshing ? '正在刷新' : '下拉刷新'}
          style={{ opacity: refreshing ? 1 : pulled / TRIGGER }}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  sign: { justifyContent: 'center', overflow: 'hidden' },
  // The rows glide back once the finger has let go.
  back: { transitionProperty: 'height', transitionDuration: '200ms' } as ViewStyle,
});
