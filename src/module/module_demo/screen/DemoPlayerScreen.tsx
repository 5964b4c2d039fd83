import { OrientationHelper } from '@common/host/OrientationHelper';
import { useScreenOrientation } from '@common/host/useScreenOrientation';
import { settings } from '@common/settings';
import { StyleSheet } from '@common/ui';
import { useBackPress } from '@common/ui/modal/useBackPress';
import type { VideoCommands } from '@common/view/player/VideoCommands';
import { VideoView } from '@common/view/player/VideoView';
import { useRef, useState } from 'react';
import { Animated, PanResponder, View } from 'react-native';
import { PlayerStatusBar } from '../view/PlayerStatusBar';
import { TextButton } from '../view/TextButton';

/** Moves with the finger, from where the last drag left it. */
function makeDraggable() {
  const offset = new Animated.ValueXY();
  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder: () => true,
    onPanResponderGrant: () => offset.extractOffset(),
    onPanResponderMove: (_, { dx, dy }) => offset.setValue({ x: dx, y: dy }),
    onPanResponderRelease: () => offset.flattenOffset(),
  });
  return { offset, panHandlers };
}

/** The player's view without its own controls, to be dragged about. */
export function DemoPlayerScreen() {
  const video = useRef<VideoCommands>(null);
  const [{ offset, panHandlers }] = useState(makeDraggable);
  useBackPress(useScreenOrientation(), OrientationHelper.switchScreen);
  return (
    <View style={globalStyles.flex}>
      <PlayerStatusBar />
      <Animated.View style={{ transform: offset.getTranslateTransform() }} {...panHandlers}>
        <VideoView
          ref={video}
          address={settings.TEST_VIDEO_URL}
          needDefaultUi={false}
          videoAspectRatio="AspectRatio_4_3"
          hideBackIcon
          onToggleScreen={() => console.log('onToggleScreen')}
          style={styles.video}
        />
      </Animated.View>
      <View style={styles.text}>
        <TextButton
          text="666"
          onPress={() => video.current?.setupOnlineVideoWithId(settings.TEST_VIDEO_ID, settings.TEST_VIDEO_TOKEN)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ video: { width: 250, height: 150 }, text: { marginTop: 100 } });
