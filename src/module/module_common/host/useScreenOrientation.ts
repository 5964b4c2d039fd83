import { useEffect, useState } from 'react';
import { AppState, Dimensions } from 'react-native';
import { type Orientation, OrientationHelper } from './OrientationHelper';

function isLandscape() {
  const { width, height } = Dimensions.get('window');
  return width > height;
}

/** Whether the device is held sideways. */
export function useScreenOrientation(initial = isLandscape()) {
  const [landscape, setLandscape] = useState(initial);
  useEffect(() => {
    const turn = (orientation: Orientation) => setLandscape(orientation === 'LANDSCAPE');
    // In the background a phone tells how it is held, not how the app is drawn.
    const listener = (orientation: Orientation) =>
      AppState.currentState === 'active' ? turn(orientation) : setLandscape(isLandscape());
    OrientationHelper.getOrientation((_, orientation) => turn(orientation));
    OrientationHelper.addOrientationListener(listener);
    return () => OrientationHelper.removeOrientationListener(listener);
  }, []);
  return landscape;
}
