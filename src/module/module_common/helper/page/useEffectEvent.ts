import { useCallback, useInsertionEffect, useRef } from 'react';

/** React's own knows only the first drawing of an observer, and of anything in a `memo` (React 19.2). */
export function useEffectEvent<Values extends unknown[], Result>(event: (...values: Values) => Result) {
  const latest = useRef(event);
  useInsertionEffect(() => {
    latest.current = event;
  });
  return useCallback((...values: Values) => latest.current(...values), []);
}
