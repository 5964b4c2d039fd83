import { isWeb } from '@common/style/device';
import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** While active, the phone's back button does this and nothing else. */
export function useBackPress(active: boolean, onBack: () => void) {
  const goBack = useEffectEvent(onBack);
  useEffect(() => {
    // A browser's own back button leaves the page and what it opened.
    if (!active || isWeb()) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      goBack();
      return true;
    });
    return () => subscription.remove();
  }, [active]);
}
