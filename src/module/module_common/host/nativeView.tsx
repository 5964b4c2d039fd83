import { requireNativeComponent, UIManager, View, type ViewProps } from 'react-native';

/** A view that the phone's host draws. With a host that lacks it, its place on the page stays empty. */
export function nativeView<Props extends ViewProps>(name: string) {
  const HostView = requireNativeComponent<Props>(name);
  return (props: Props) =>
    UIManager.getViewManagerConfig(name) ? <HostView {...props} /> : <View style={props.style} />;
}
