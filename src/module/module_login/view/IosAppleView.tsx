import { requireNativeComponent, type ViewProps } from 'react-native';

/** The phone's own button. What follows a press arrives as the event "appleLogin". */
export const IosAppleView = requireNativeComponent<ViewProps>('WXCustomAppleView');
