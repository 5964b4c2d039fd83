/*
 * Asks for a picture's real size, shows a spinner until it is known, and a text if it can't be
 * had. The size fitted to the screen is then told to the stage and used for drawing. The stage's
 * shift and scale move just the current picture, while its neighbours lie as they opened.
 */
import { StyleSheet, Text } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { useEffect, useLayoutEffect, useState } from 'react';
import { ActivityIndicator, Animated, Image, View } from 'react-native';
import type { PictureStage } from './PictureStage';
import { fitInto, type Size } from './zoom';

interface StagePictureProps {
  url: string;
  index: number;
  stage: PictureStage;
  screen: Size;
}

/** One picture at its place in the row. */
export const StagePicture = observer(({ url, index, stage, screen }: StagePictureProps) => {
  const [picture, setPicture] = useState<Size>();
  const [isMissing, setMissing] = useState(false);
  useEffect(() => {
    const measured = (width: number, height: number) => setPicture({ width, height });
    Image.getSize(url, measured, () => setMissing(true));
  }, [url]);
  // A layout effect runs before the browser or phone paints, so the stage has the size by the time
  // the picture is seen. A changed screen size reports it anew.
  useLayoutEffect(() => {
    if (picture) stage.setSize(index, fitInto(picture, screen), screen);
  }, [picture, screen, stage, index]);

  const size = picture && fitInto(picture, screen);
  const { scale, shift } = stage;
  // The row centres pictures, so one higher than the screen is moved down to show its top: 2000
  // high on a screen of 800 gives 600.
  const asOpened = size && [{ translateY: Math.max(0, (size.height - screen.height) / 2) }];
  return (
    <View style={[styles.place, screen, { left: index * screen.width }]}>
      {isMissing && <Text style={styles.text}>图片加载失败</Text>}
      {!size && !isMissing && <ActivityIndicator color="white" accessibilityLabel="加载中" />}
      {size && (
        <Animated.Image
          source={{ uri: url }}
          style={[
            size,
            { transform: index === stage.index ? [...shift.getTranslateTransform(), { scale }] : asOpened },
          ]}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  place: { position: 'absolute', justifyContent: 'center', alignItems: 'center' },
  text: { fontSize: 14, color: 'white' },
});
