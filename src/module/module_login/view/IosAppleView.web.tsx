import { nativeModules } from '@common/host/nativeModules';
import { View, type ViewProps } from 'react-native';

/** A page that stands in for a phone draws the button itself. */
export const IosAppleView = (props: ViewProps) => <View {...props} ref={nativeModules.WXCustomAppleView?.draw} />;
