import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ErrorBoundary } from './ErrorBoundary';

/** Only the page in front takes taps: of two quick ones, the second would open the next page once more. */
function Frame({ children }: { children: ReactNode }) {
  const isInFront = useIsFocused();
  return <View style={[styles.page, !isInFront && styles.covered]}>{children}</View>;
}

/** Around every page, so that one which fails leaves the others alone. */
export const screenLayout = ({ children }: { children: ReactNode }) => (
  <Frame>
    <ErrorBoundary>{children}</ErrorBoundary>
  </Frame>
);

const styles = StyleSheet.create({ page: { flex: 1 }, covered: { pointerEvents: 'none' } });
