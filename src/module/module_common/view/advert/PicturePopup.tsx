/*
 * Lays a picture and a close mark over a press area that fills the window. The picture is first
 * given the room it may take, and its real size once it has loaded, from which each render works
 * out the scale. Closing is left to the owner through `onClose`.
 */
import { globalImages } from '@common/res/globalImages';
import { Picture, StyleSheet, Touchable } from '@common/ui';
import { useState } from 'react';
import { Image, type ImageLoadEvent, type ImageSourcePropType, useWindowDimensions, View } from 'react-native';

interface PicturePopupProps {
  source: ImageSourcePropType;
  /** What a press does. */
  name: string;
  onPress(): void;
  onClose(): void;
}

/** Browsers tell the picture's own size in another place. */
function sizeOf({ nativeEvent }: ImageLoadEvent) {
  const { source, target } = nativeEvent as { source?: { width: number; height: number }; target?: unknown };
  // With neither `source` nor a target that tells its size, the picture counts as 1 by 1 and is
  // drawn as a square.
  const { naturalWidth = 1, naturalHeight = 1 } = (target ?? {}) as Partial<HTMLImageElement>;
  return source ?? { width: naturalWidth, height: naturalHeight };
}

/** A picture over the whole window. Every press closes it, and all but those on the close mark follow it. */
export function PicturePopup({ source, name, onPress, onClose }: PicturePopupProps) {
  const { width, height } = useWindowDimensions();
  const space = { width: 0.7 * width, height: 0.75 * height };
  const [picture, setPicture] = useState(space);
  // The smaller ratio keeps both sides within the room. In a window of 400 by 800 the room is 280
  // by 600; a picture of 1000 by 1000 gets min(0.28, 0.6) and is drawn 280 by 280. Before loading
  // the scale is 1.
  const scale = Math.min(space.width / picture.width, space.height / picture.height);
  // The popup closes first, so that whatever `onPress` opens comes after it.
  const follow = () => {
    onClose();
    onPress();
  };
  // The press area comes first and so lies beneath. The picture takes no presses and lets them
  // through to it, while the close mark lies above and keeps its own.
  return (
    <View style={[styles.window, { width, height }]}>
      <Touchable accessibilityLabel={name} activeOpacity={1} style={StyleSheet.absoluteFill} onPress={follow} />
      <View pointerEvents="none">
        <Image
          source={source}
          resizeMode="contain"
          style={{ width: scale * picture.width, height: scale * picture.height }}
          onLoad={(event) => setPicture(sizeOf(event))}
        />
      </View>
      <Touchable accessibilityLabel="关闭" activeOpacity={1} hitSlop={10} onPress={onClose}>
        <Picture source={globalImages.module_study_public_ic_upgrade_close} style={styles.close} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { alignItems: 'center', justifyContent: 'center' },
  close: { width: 25, height: 25, marginTop: 12 },
});
