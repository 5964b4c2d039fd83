import { globalImages } from '@common/res/globalImages';
import { StyleSheet, Touchable } from '@common/ui';
import { ADVERT_KEY, closeModal } from '@common/ui/modal/modalEvents';
import { Image, useWindowDimensions, View } from 'react-native';

interface AdvertPopupProps {
  imageUrl: string;
  clickImg(): void;
}

/** An advertisement over the whole window, shown on the modal `ADVERT_KEY` of its page. */
export function AdvertPopup({ imageUrl, clickImg }: AdvertPopupProps) {
  const { width, height } = useWindowDimensions();
  const open = () => {
    clickImg();
    closeModal(ADVERT_KEY);
  };
  return (
    <View style={[styles.window, { width, height }]}>
      <Touchable accessibilityLabel="查看活动" activeOpacity={1} style={StyleSheet.absoluteFill} onPress={open} />
      <View pointerEvents="none" style={styles.picture}>
        <Image source={{ uri: imageUrl }} resizeMode="contain" style={StyleSheet.absoluteFill} />
      </View>
      <Touchable accessibilityLabel="关闭" activeOpacity={1} hitSlop={10} onPress={() => closeModal(ADVERT_KEY)}>
        <Image source={globalImages.module_study_public_ic_upgrade_close} style={styles.close} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { alignItems: 'center', justifyContent: 'center' },
  picture: { width: '70%', height: '75%' },
  close: { width: 25, height: 25 },
});
