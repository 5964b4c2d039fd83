import { useScreenOrientation } from '@common/host/useScreenOrientation';
import { useStatusBarHeight } from '@common/navigation/useStatusBarHeight';
import { useIsFocused } from '@react-navigation/native';
import { StatusBar, View } from 'react-native';

/** Black above the player, and out of the way while the phone lies on its side, unless the player is locked. */
export function PlayerStatusBar({ isLockScreen = false }: { isLockScreen?: boolean }) {
  const height = useStatusBarHeight();
  const isFocused = useIsFocused();
  const hidden = useScreenOrientation() && !isLockScreen;
  return (
    <>
      <StatusBar
        hidden={hidden}
        translucent
        backgroundColor={isFocused ? 'black' : 'transparent'}
        barStyle={isFocused ? 'light-content' : 'dark-content'}
      />
      <View style={{ height: hidden ? 0 : height, backgroundColor: 'black' }} />
    </>
  );
}
