import { isBrowser } from '@common/style/device';
import { StyleSheet } from '@common/style/ScaledStyleSheet';
import { type ReactNode, useEffect } from 'react';
import { View } from 'react-native';
import { readAgain } from './useRenewal';

/** Two taps of the same finger: in milliseconds, and in points between them. */
const DOUBLE_TAP = 300;
const FINGER = 30;

let last = { page: '', x: 0, y: 0, time: 0 };

/** Whether a press is the second of a double tap, whose first has opened the page under the finger. */
function isStray(x: number, y: number) {
  const { page, ...former } = last;
  last = { page: globalRouter.getCurrentRoute()?.key ?? '', x, y, time: Date.now() };
  const isDouble = last.time - former.time < DOUBLE_TAP && Math.hypot(x - former.x, y - former.y) < FINGER;
  return isDouble && page !== last.page;
}

/** In a browser keys press too, and sheets lie beside the pages. */
function watchClicks() {
  if (!isBrowser) return;
  const watch = (click: MouseEvent) => {
    readAgain();
    // A key has no place.
    if (!click.detail || !isStray(click.clientX, click.clientY)) return;
    click.preventDefault();
    click.stopPropagation();
  };
  document.addEventListener('click', watch, true);
  return () => document.removeEventListener('click', watch, true);
}

/** Around all pages: hears of each press before it does anything. */
export function PressGuard({ children }: { children: ReactNode }) {
  useEffect(watchClicks, []);
  if (isBrowser) return children;
  return (
    <View
      style={styles.pages}
      onStartShouldSetResponderCapture={({ nativeEvent: { pageX, pageY } }) => {
        readAgain();
        return isStray(pageX, pageY);
      }}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ pages: { flex: 1 } });
