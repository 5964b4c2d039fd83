import { getWindowScale, isBrowser, isIOS } from '@common/style/device';
import { DeviceEventEmitter, Keyboard } from 'react-native';

interface Subscription {
  remove(): void;
}

/** Browsers do so by themselves, and tell of a press on a field also what lies around it. */
export const hideKeyboard = () => {
  if (!isBrowser) Keyboard.dismiss();
};

/** Tells how much of the screen the keyboard covers, each time that changes. */
export function addKeyboardListener(onHeight: (height: number) => void): Subscription[] {
  const fromHost = DeviceEventEmitter.addListener('KeyBordHeightChange', ({ height }: { height: number }) =>
    onHeight(height / getWindowScale()),
  );
  if (!isIOS()) return [fromHost];
  return [
    fromHost,
    Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => onHeight(endCoordinates.height)),
    Keyboard.addListener('keyboardDidHide', () => onHeight(0)),
  ];
}

export const removeKeyboardListener = (subscriptions: Subscription[]) =>
  subscriptions.forEach((subscription) => subscription.remove());
