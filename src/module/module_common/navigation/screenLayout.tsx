import { isBrowser } from '@common/style/device';
import { outOfSight } from '@common/ui/outOfSight';
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ErrorBoundary } from './ErrorBoundary';

/** Whoever walks through the app by keys comes back to the button that led away. */
function useReturn(isInFront: boolean) {
  const left = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    if (!isBrowser || !isInFront) return;
    left.current?.focus({ preventScroll: true });
    return () => {
      // An input would open a phone's keyboard.
      left.current = document.querySelector<HTMLElement>(':focus-visible:not(input, textarea)');
    };
  }, [isInFront]);
}

/** Only the page in front takes taps: of two quick ones, the second would open the next page once more. */
function Frame({ children }: { children: ReactNode }) {
  const isInFront = useIsFocused();
  useReturn(isInFront);
  return (
    <View {...outOfSight(!isInFront)} style={[styles.page, !isInFront && styles.covered]}>
      {children}
    </View>
  );
}

/** Around every page, so that one which fails leaves the others alone. */
export const screenLayout = ({ children }: { children: ReactNode }) => (
  <Frame>
    <ErrorBoundary>{children}</ErrorBoundary>
  </Frame>
);

const styles = StyleSheet.create({ page: { flex: 1 }, covered: { pointerEvents: 'none' } });
