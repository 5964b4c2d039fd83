import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { isBrowser } from './device';

/** On a desk the app is a column in a phone's proportions: see `public/index.html`. While in front, this page is wider. */
export function useWideWindow(width = '100%') {
  const isInFront = useIsFocused();
  useLayoutEffect(() => {
    if (!isBrowser || !isInFront) return;
    const { style } = document.documentElement;
    style.setProperty('--wide', width);
    return () => void style.removeProperty('--wide');
  }, [isInFront, width]);
}
