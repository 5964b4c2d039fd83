/*
 * Shows the logo, name and version of the app, and leaves rating and updating to the native host.
 * The logo has two sources: the web config in storage, read after mounting, and the one in the
 * config store. The first render can use only the store; a config found in storage then takes its
 * place.
 */
import type { Configs } from '@common/config/Configs';
import { NativeAction } from '@common/host/NativeAction';
import { StorageHelper } from '@common/storage/StorageHelper';
import { StorageKeyConstant } from '@common/storage/StorageKeyConstant';
import { isAndroid } from '@common/style/device';
import { ImageExt, StyleSheet, Text } from '@common/ui';
import { SettingItem } from '@common/view/bar/SettingItem';
import { HeaderView } from '@common/view/header/HeaderView';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { View } from 'react-native';

/** Which app this is. */
export const CurrentVersionScreen = observer(() => {
  // `null` stands both for "not read yet" and for "nothing in storage"; the store's config is used
  // in either case.
  const [kept, setKept] = useState<Configs['system_webConfig'] | null>(null);
  // With its empty list, the effect does not run again on later renders, so a config stored while
  // the screen is open is not noticed.
  useEffect(() => {
    // Where the school could not be asked, its last logo counts.
    StorageHelper.get<Configs['system_webConfig']>(StorageKeyConstant.CONFIG_SYSTEM_WEB_CONFIG).then((config) =>
      setKept(config ?? null),
    );
  }, []);
  // One whole config is chosen, not field by field: a kept config without `mobile_logo` does not
  // fall back to the logo in the store. Where there is neither, the empty object keeps the
  // destructuring from throwing.
  const { mobile_logo } = kept ?? globalStore.configStore.configs.system_webConfig ?? {};
  return wrapWithSafe(
    <>
      <HeaderView title={'currentVersion'.itn()} />
      <View style={styles.head}>
        <ImageExt
          source={{ uri: mobile_logo }}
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
  );
});

const styles = StyleSheet.create({
  page: { backgroundColor: 'white' },
  head: { paddingTop: 20, alignItems: 'center' },
  logo: { width: 100, height: 100 },
  name: { marginTop: 10, fontSize: 16, fontWeight: '600', color: globalColors.titleColor },
  versions: { marginVertical: 20, alignItems: 'center' },
  version: { fontSize: 14, color: '#bbb' },
});
