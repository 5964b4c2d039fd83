import { NativeAction } from '@common/host/NativeAction';
import { isAndroid } from '@common/style/device';
import { ImageExt, StyleSheet, Text } from '@common/ui';
import { SettingItem } from '@common/view/bar/SettingItem';
import { HeaderView } from '@common/view/header/HeaderView';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

/** Which app this is. */
export const CurrentVersionScreen = observer(() =>
  wrapWithSafe(
    <>
      <HeaderView title={'currentVersion'.itn()} />
      <View style={styles.head}>
        <ImageExt
          source={{ uri: globalStore.configStore.configs.system_webConfig?.mobile_logo }}
          errorSource={globalImages.module_setting_default_logo_icon}
          resizeMode="contain"
          style={styles.logo}
        />
        <Text style={styles.name}>{NativeAction.getAppName()}</Text>
        <View style={styles.versions}>
          <Text style={styles.version}>{`版本号:V${NativeAction.getVersionName()}`}</Text>
          {isAndroid() && <Text style={styles.version}>{`code:${NativeAction.getVersionCode()}`}</Text>}
        </View>
      </View>
      <SettingItem isShowSplitLine title="去评分" onPress={() => NativeAction.goToAppScore()} />
      <SettingItem isShowSplitLine title="版本更新" onPress={() => NativeAction.checkAppUpdate()} />
    </>,
    undefined,
    styles.page,
  ),
);

const styles = StyleSheet.create({
  page: { backgroundColor: 'white' },
  head: { paddingTop: 20, alignItems: 'center' },
  logo: { width: 100, height: 100 },
  name: { marginTop: 10, fontSize: 16, fontWeight: '600', color: globalColors.titleColor },
  versions: { marginVertical: 20, alignItems: 'center' },
  version: { fontSize: 14, color: '#bbb' },
});
