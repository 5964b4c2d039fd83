import { globalImages } from '@common/res/globalImages';
import { StyleSheet, Touchable } from '@common/ui';
import { Image, type ImageSourcePropType, useWindowDimensions, View } from 'react-native';

interface PicturePopupProps {
  source: ImageSourcePropType;
  /** What a press does. */
  name: string;
  onPress(): void;
  onClose(): void;
}

/** A picture over the whole window. Every press closes it, and all but those on the close mark follow it. */
export function PicturePopup({ source, name, onPress, onClose }: PicturePopupProps) {
  const { width, height } = useWindowDimensions();
  const follow = () => {
    onPress();
    onClose();
  };
  return (
    <View style={[styles.window, { width, height }]}>
      <Touchable accessibilityLabel={name} activeOpacity={1} style={StyleSheet.absoluteFill} onPress={follow} />
      <View style={styles.space}>
        <Image source={source} resizeMode="contain" style={styles.picture} />
      </View>
      <Touchable accessibilityLabel="关闭" activeOpacity={1} hitSlop={10} onPress={onClose}>
        <Image source={globalImages.module_study_public_ic_upgrade_close} style={styles.close} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { alignItems: 'center', justifyContent: 'center' },
  space: { width: '70%', height: '75%', pointerEvents: 'none' },
  picture: { width: '100%', height: '100%' },
  close: { width: 25, height: 25 },
});
