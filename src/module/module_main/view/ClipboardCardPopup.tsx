import { StyleSheet, Touchable } from '@common/ui';
import { setStringAsync } from 'expo-clipboard';
import { Image, useWindowDimensions, View } from 'react-native';

/** Shown once for each copied study card: every press closes it and empties the clipboard. */
export function ClipboardCardPopup({ clickImg }: { clickImg(): void }) {
  const { width, height } = useWindowDimensions();
  const close = () => {
    setStringAsync('').catch(() => undefined);
    closeModal();
  };
  const open = () => {
    clickImg();
    close();
  };
  return (
    <View style={[styles.window, { width, height }]}>
      <Touchable accessibilityLabel="兑换学习卡" activeOpacity={1} style={StyleSheet.absoluteFill} onPress={open} />
      <Image source={globalImages.module_main_addClipboard} resizeMode="contain" style={styles.picture} />
      <Touchable accessibilityLabel="关闭" activeOpacity={1} hitSlop={10} onPress={close}>
        <Image source={globalImages.module_study_public_ic_upgrade_close} style={styles.close} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { alignItems: 'center', justifyContent: 'center' },
  picture: { width: '70%', height: '75%', pointerEvents: 'none' },
  close: { width: 25, height: 25 },
});
