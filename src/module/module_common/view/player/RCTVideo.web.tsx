/*
 * Gives browsers the same component and `sendCommand` as the phone has. Both choose by
 * `nativeModules.QvnVideoView`: if it is there, it draws the video and takes the commands,
 * otherwise `BrowserVideo` does. The two choices must agree, since each side expects its own kind
 * of `view`.
 */
import { nativeModules } from '@common/host/nativeModules';
import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { BrowserVideo } from './BrowserVideo';
import type { RCTVideoProps } from './RCTVideo';

/** A page that stands in for a phone draws the phone's player itself. */
function PreviewVideo({ ref, style, ...props }: RCTVideoProps) {
  const element = useRef<View>(null);
  // `draw` runs once but gets this ref, so it can read the props of the latest render without
  // drawing anew.
  const latest = useRef(props);
  latest.current = props;
  useImperativeHandle(ref, () => element.current, []);
  useEffect(() => nativeModules.QvnVideoView.draw(element.current, latest), []);
  return <View ref={element} style={style} />;
}

export const RCTVideo = ({ style, ...props }: RCTVideoProps) =>
  nativeModules.QvnVideoView ? (
    <PreviewVideo {...props} style={style} />
  ) : (
    <View style={style}>
      <BrowserVideo {...props} />
    </View>
  );

type Player = Record<string, (...values: unknown[]) => void>;

export function sendCommand(view: Player, command: string, values: unknown[]) {
  const preview: Player | undefined = nativeModules.QvnVideoView;
  if (preview) preview[command]?.(view, ...values);
  else view[command]?.(...values);
}
