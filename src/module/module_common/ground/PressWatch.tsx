import { speakUp } from '@common/network/quietly';
import { isBrowser } from '@common/style/device';
import { StyleSheet } from '@common/style/ScaledStyleSheet';
import { type ReactNode, useEffect } from 'react';
import { View } from 'react-native';
import { renewStale } from './useRenewal';

/** Two taps of the same finger: in milliseconds, and in points between them. */
const DOUBLE_TAP = 300;
const FINGER = 30;

let last = { page: '', x: 0, y: 0, time: 0 };

/**
 * Whether a press is the second of a double tap, whose first has opened the page under the finger. `time`: when it was made,
 * as it has waited for that page to be drawn.
 */
function isStray(x: number, y: number, time: number) {
  const { page, ...former } = last;
  last = { page: globalRouter.getCurrentRoute()?.key ?? '', x, y, time };
  const isDouble = last.time - former.time < DOUBLE_TAP && Math.hypot(x - former.x, y - former.y) < FINGER;
  return isDouble && page !== last.page;
}

/** Before the press does anything. */
function prepare() {
  speakUp();
  renewStale();
}

/** In a browser keys press too, and sheets lie beside the pages. */
function watchClicks() {
  if (!isBrowser) return;
  const watch = (click: MouseEvent) => {
    prepare();
    // A key has no place.
    if (!click.detail || !isStray(click.clientX, click.clientY, click.timeStamp)) return;
    click.preventDefault();
    click.stopPropagation();
  };
  document.addEventListener('click', watch, true);
  return () => document.removeEventListener('click', watch, true);
}

/** Around all pages: a press has what is stale load again, and the second of a double tap does nothing on the next page. */
export function PressWatch({ children }: { children: ReactNode }) {
  useEffect(watchClicks, []);
  if (isBrowser) return children;
  return (
    <View
      style={styles.pages}
      onStartShouldSetResponderCapture={({ nativeEvent: { pageX, pageY, timestamp } }) => {
        prepare();
        return isStray(pageX, pageY, timestamp);
      }}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ pages: { flex: 1 } });
