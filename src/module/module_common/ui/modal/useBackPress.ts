import { useEffectEvent } from '@common/helper/page/useEffectEvent';
import { isWeb } from '@common/style/device';
import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { BackHandler } from 'react-native';

/** While active, and its page in front, the phone's back button does this and nothing else. */
export function useBackPress(active: boolean, onBack: () => void) {
  const page = useContext(NavigationContext);
  const goBack = useEffectEvent(() => {
    if (page && !page.isFocused()) return false;
    onBack();
    return true;
  });
  useEffect(() => {
    // A browser's own back button leaves the page and what it opened.
    if (!active || isWeb()) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => goBack());
    return () => subscription.remove();
  }, [active]);
}
