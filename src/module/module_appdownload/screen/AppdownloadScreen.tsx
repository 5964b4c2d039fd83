/*
 * Shows the app's logo, name and slogan from the store's configs, with a button that leads to the
 * download. The browser is looked at when the button is pressed, and the press ends in one of
 * three ways: the iOS link, a hint on how to leave WeChat's browser, or the Android link.
 */
import { openLink } from '@common/helper/link/openLink';
import { getWindowHeight } from '@common/style/device';
import { getWebUAInfo } from '@common/style/userAgent';
import { Button, Picture, StyleSheet, Text } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

/** Where the phone app is to be had. */
export const AppdownloadScreen = observer(() => {
  // Without app_download the empty object leaves each of these undefined, so the page is drawn
  // without its texts instead of failing.
  const { app_logo, app_name, app_slogan, ios_url, android_url } = globalStore.configStore.configs.app_download ?? {};
  const download = () => {
    const browser = getWebUAInfo();
    // iOS has to be asked about first: WeChat on an iPhone is both, and gets the iOS link. In the
    // other order it would be shown the hint. If nothing is known of the browser, both tests fail
    // and the Android link is opened, as for a Mac.
    if (browser?.ios) openLink(ios_url);
    // On Android, WeChat's browser downloads no apps.
    else if (browser?.weiXin) showModal(<WxPoint />);
    else openLink(android_url);
  };
  return wrapWithBottomSafe(
    <View style={styles.page}>
      <Picture source={{ uri: app_logo }} style={styles.logo} />
      <Text style={styles.name}>{app_name}</Text>
      <Button type="primary" style={styles.button} fontStyle={styles.label} onPress={download}>
        立即下载
      </Button>
      <Text style={styles.slogan}>{app_slogan}</Text>
    </View>,
  );
});

/** How WeChat's users open the page in a browser that can download. */
const WxPoint = () => (
  <View pointerEvents="none" style={[styles.hint, { height: getWindowHeight() }]}>
    <Picture source={globalImages.module_appdownload_point} style={styles.point} />
    <View style={styles.step}>
      <Text style={styles.hintText}>1. 请点击右上角</Text>
      <Picture source={globalImages.module_appdownload_right} style={styles.right} />
    </View>
    <View style={styles.step}>
      <Text style={styles.hintText}>2. 选择“在浏览器打开“</Text>
      <Picture source={globalImages.module_appdownload_browser} style={styles.browser} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', alignItems: 'center', backgroundColor: 'white' },
  logo: { width: 85, height: 85 },
  name: { marginTop: 15, fontSize: 19, fontWeight: 'bold', color: globalColors.titleColor },
  button: { width: 313, height: 42, marginVertical: 30 },
  label: { fontSize: 14 },
  slogan: { fontSize: 12, color: globalColors.supportColor },
  hint: { width: 375, paddingTop: 10, paddingHorizontal: 20, rowGap: 15 },
  point: { width: 58, height: 72, alignSelf: 'flex-end' },
  step: { flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  hintText: { fontSize: 18, color: 'white' },
  right: { width: 34, height: 20 },
  browser: { width: 34, height: 34 },
});
