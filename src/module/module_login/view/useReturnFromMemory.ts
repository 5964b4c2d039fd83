import { isBrowser } from '@common/style/device';
import { useEffect } from 'react';

/** A browser may show a page that was left for another address as it was. By now anybody may sit before it. */
export function useReturnFromMemory(comeBack: () => void) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: what it does stays the same
  useEffect(() => {
    if (!isBrowser) return;
    const listen = ({ persisted }: PageTransitionEvent) => persisted && comeBack();
    window.addEventListener('pageshow', listen);
    return () => window.removeEventListener('pageshow', listen);
  }, []);
}
