import { getStatusBarHeight, isAndroid } from '@common/style/device';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** How far a view keeps from the top. Android's own number stays 0 when it is asked for before there is a window. */
export function useStatusBarHeight() {
  const { top } = useSafeAreaInsets();
  return isAndroid() ? top : getStatusBarHeight();
}
