/*
 * Draws a bar with the app's logo, name and slogan and a button that opens the download. The
 * platform, the hosting app and `configStore` decide at mounting whether it shows. From then on
 * only the local state counts, and closing changes both that state and the store.
 */
import { openAppDownload } from '@common/helper/link/openAppDownload';
import { hostingApp } from '@common/host/hostingApp';
import { globalImages } from '@common/res/globalImages';
import { globalColors } from '@common/style/colors';
import { isWeb } from '@common/style/device';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { useState } from 'react';
import { View } from 'react-native';

/** Invites visitors of the web build to get the app, unless they are in it. Who closes it sees it again the next day. */
export function AppDownloadHeader() {
  const { configStore } = globalStore;
  // The function runs at the first render only, so a configuration that arrives later does not
  // bring the bar in by itself. The store is asked last, once the build and the host allow a bar.
  const [isShown, setShown] = useState(() => isWeb() && hostingApp.isApp !== 1 && configStore.isShowAppDownload());
  if (!isShown) return null;

  // Without an `app_download` entry both texts are undefined and their lines stay empty, instead
  // of the render failing.
  const { app_name, app_slogan } = configStore.configs.app_download ?? {};
  // Both steps are needed: the store keeps the closing for bars mounted later, the state takes
  // away this one, which does not ask the store again.
  const close = () => {
    configStore.closeAppDownload();
    setShown(false);
  };
  return (
    <View style={styles.bar}>
      <Touchable accessibilityLabel="关闭" hitSlop={10} onPress={close}>
        <Picture source={globalImages.module_common_ic_close} style={styles.close} />
      </Touchable>
      <Picture source={globalImages.module_main_Logo} style={styles.logo} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {app_name}
        </Text>
        <Text numberOfLines={1} style={styles.slogan}>
          {app_slogan}
        </Text>
      </View>
      <Touchable style={styles.button} onPress={openAppDownload}>
        <Text style={styles.buttonText}>前往app</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: 56, paddingHorizontal: 12, flexDirection: 'row', alignItems: 'center', backgroundColor: 'white' },
  close: { width: 14, height: 14 },
  logo: { width: 36, height: 36, marginLeft: 12, borderRadius: 8 },
  texts: { flex: 1, marginHorizontal: 10 },
  name: { fontSize: 15, color: globalColors.titleColor },
  slogan: { marginTop: 2, fontSize: 12, color: globalColors.supportColor },
  button: {
    height: 30,
    paddingHorizontal: 14,
    borderRadius: 15,
    justifyContent: 'center',
    backgroundColor: globalColors.mainColor,
  },
  buttonText: { fontSize: 13, color: 'white' },
});
