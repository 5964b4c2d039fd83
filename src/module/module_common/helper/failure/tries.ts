import { useCallback, useReducer } from 'react';

const waiting = new Set<() => void>();

/** Asks again for what did not come as soon as a page or a list has loaded: then it may come too. */
export const askLater = (ask: () => void) => void waiting.add(ask);

/** A page or a list has loaded. */
export function noteLoad() {
  const asks = [...waiting];
  waiting.clear();
  for (const ask of asks) ask();
}

/** Numbers the tries to get what a view shows; `tryLater` leads to the next one. */
export function useTries() {
  const [number, count] = useReducer((last: number) => last + 1, 1);
  const tryLater = useCallback(() => askLater(count), []);
  return [number, tryLater] as const;
}
