import { type ReactNode, useEffect, useState } from 'react';
import { Keyboard, type KeyboardEvent, type ScrollView, TextInput, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

/** Both phones and browsers know a view's place and its parents; a list also how to scroll. */
function showField() {
  const field = TextInput.State.currentlyFocusedInput() as unknown as HTMLElement | null;
  let list = field?.parentElement;
  while (list && !('getScrollResponder' in list)) list = list.parentElement;
  if (!field || !list) return;
  const [place, room] = [field.getBoundingClientRect(), list.getBoundingClientRect()];
  const hidden = Math.min(place.bottom - room.bottom, place.top - room.top);
  if (hidden > 0) (list as unknown as ScrollView).scrollTo({ y: list.scrollTop + hidden });
}

/** Ends what it holds above the keyboard. Some phones shrink the app by themselves: only what is still covered counts. */
export function AboveKeyboard({ children }: { children: ReactNode }) {
  const insets = useSafeAreaInsets();
  const [height, setHeight] = useState(0);
  const [keyboard, setKeyboard] = useState(() => (Keyboard.isVisible() ? Keyboard.metrics() : undefined));
  useEffect(() => {
    const show = ({ endCoordinates }: KeyboardEvent) => setKeyboard(endCoordinates);
    const hide = () => setKeyboard(undefined);
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', show),
      // iPhones only: the page is whole again before the keyboard bares it.
      Keyboard.addListener('keyboardWillHide', hide),
      Keyboard.addListener('keyboardDidHide', hide),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);
  const covered = keyboard?.height ? Math.max(0, height - keyboard.screenY) : 0;
  useEffect(() => {
    if (covered) showField();
  }, [covered]);
  return (
    <View
      pointerEvents="box-none"
      style={{ flex: 1, paddingBottom: covered }}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    >
      {/* The phone's lower edge is the keyboard's now. */}
      <SafeAreaInsetsContext.Provider value={covered ? { ...insets, bottom: 0 } : insets}>
        {children}
      </SafeAreaInsetsContext.Provider>
    </View>
  );
}
