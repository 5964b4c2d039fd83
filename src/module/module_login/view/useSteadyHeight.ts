import { isWeb } from '@common/style/device';
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

/** Some browsers shrink the window for their keyboard. The page then keeps its height and scrolls, so nothing in it moves. */
export function useSteadyHeight() {
  const isInFront = useIsFocused();
  useEffect(() => {
    if (!isWeb() || !isInFront) return;
    const { body, documentElement: view } = document;
    let height = 0;
    const grow = () => {
      height = Math.max(height, view.clientHeight);
      body.style.height = `${height}px`;
    };
    grow();
    // A page that slides away lies beside it for a moment.
    body.style.overflow = 'hidden auto';
    window.addEventListener('resize', grow);
    return () => {
      window.removeEventListener('resize', grow);
      Object.assign(body.style, { height: '100%', overflow: '' });
    };
  }, [isInFront]);
}
