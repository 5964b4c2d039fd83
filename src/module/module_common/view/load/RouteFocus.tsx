import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

interface RouteFocusProps {
  callback(): void;
  ignoreFirstFocus?: boolean;
}

/** Draws nothing; tells a page that the user came back to it. */
export function RouteFocus({ callback, ignoreFirstFocus = true }: RouteFocusProps) {
  const first = useRef({ callback, isIgnored: ignoreFirstFocus });
  useFocusEffect(
    useCallback(() => {
      if (first.current.isIgnored) first.current.isIgnored = false;
      else first.current.callback();
    }, []),
  );
  return null;
}
