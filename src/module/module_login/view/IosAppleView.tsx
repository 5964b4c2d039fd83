import { nativeView } from '@common/host/nativeView';
import type { ViewProps } from 'react-native';

/** The phone's own button. What follows a press arrives as the event "appleLogin". */
export const IosAppleView = nativeView<ViewProps>('WXCustomAppleView');
