import { useRef } from 'react';

/** For a loading that also begins a run: a page that loads again meanwhile, after news or a login, waits for the same one. */
export function useOneStart<Result>(start: () => Promise<Result>) {
  const running = useRef<Promise<Result>>(undefined);
  return () => {
    running.current ??= start().finally(() => {
      running.current = undefined;
    });
    return running.current;
  };
}
