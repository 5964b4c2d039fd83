/*
 * Shows a row of pictures across the whole screen and turns touches, wheel turns and keys into
 * calls on one stage object. What the stage holds comes back on render: its index picks the label
 * and the pictures to mount, its position slides the row. The screen's size is known after the
 * first layout, and until then no picture is drawn, since each is placed by that width. The
 * current picture and its direct neighbours are mounted, so a long list doesn't load at once.
 */
import { usePageStore } from '@common/helper/page/usePageStore';
import { StyleSheet, Text } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Animated, type GestureResponderEvent, View } from 'react-native';
import { PictureStage } from './PictureStage';
import { StagePicture } from './StagePicture';
import type { Size } from './zoom';

interface PictureViewerProps {
  /** Their addresses. */
  pictures: string[];
  /** The one to begin with. */
  index: number;
  onClose(): void;
}

/**
 * One point for every finger still down, so a pinch gives two. Page coordinates don't depend on
 * which view was touched.
 */
const fingersOf = ({ nativeEvent }: GestureResponderEvent) =>
  nativeEvent.touches.map(({ pageX, pageY }) => ({ x: pageX, y: pageY }));

/** Pictures on the whole screen, to zoom into and to leaf through. */
export const PictureViewer = observer(({ pictures, index, onClose }: PictureViewerProps) => {
  const stage = usePageStore(() => new PictureStage(pictures.length, index, onClose));
  const [screen, setScreen] = useState<Size>();

  const onKeyDown = ({ key }: { key: string }) => {
    if (key === 'ArrowLeft') stage.turn(-1);
    if (key === 'ArrowRight') stage.turn(1);
    // On many keyboards plus is Shift with the equals key, so '=' zooms in without Shift. The
    // factors cancel out: 1.5 times 1 / 1.5 is 1.
    if (key === '+' || key === '=') stage.zoom(1.5);
    if (key === '-') stage.zoom(1 / 1.5);
    if (key === 'Escape' || key === 'Enter') onClose();
  };
  const width = screen?.width ?? 0;
  // The position counts pictures, not pixels. Interpolation goes on past its range, so on a screen
  // 400 wide position 2 gives -800.
  const translateX = stage.position.interpolate({ inputRange: [0, 1], outputRange: [0, -width] });
  const name = `${stage.index + 1}/${pictures.length}`;
  return (
    <View
      // In a browser the keys still belong to the picture that was pressed.
      ref={(view) => view?.focus()}
      accessible
      accessibilityRole="button"
      accessibilityLabel={`图片 ${name}，点按关闭`}
      style={styles.page}
      onLayout={({ nativeEvent: { layout } }) => setScreen({ width: layout.width, height: layout.height })}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={(event) => stage.grab(fingersOf(event))}
      onResponderMove={(event) => stage.move(fingersOf(event))}
      onResponderRelease={() => stage.release()}
      onResponderTerminate={() => stage.turn(0)}
      {...{ onKeyDown, onWheel: (event: WheelEvent) => stage.wheel(event) }}
    >
      {screen && (
        <Animated.View pointerEvents="none" style={{ transform: [{ translateX }] }}>
          {pictures.map(
            (url, i) =>
              Math.abs(i - stage.index) < 2 && (
                <StagePicture key={i} url={url} index={i} stage={stage} screen={screen} />
              ),
          )}
        </Animated.View>
      )}
      {pictures.length > 1 && <Text style={styles.count}>{name}</Text>}
    </View>
  );
});

/** What only browsers know, also those that show a phone. */
const browserStyle = { touchAction: 'none', userSelect: 'none', outlineStyle: 'none' } as object;

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: 'black', ...browserStyle },
  count: { position: 'absolute', top: 50, alignSelf: 'center', fontSize: 15, color: 'white' },
});
