import type { Ref } from 'react';
import type { View } from 'react-native';

/** Only browsers have a keyboard's focus to take. */
export const followKeys = () => {};
export const useFocus = (_isOpen: boolean, _onEscape: () => void): Ref<View> => null;
