/*
 * Lists the settings from the store's menuList and lets the user log out below them. Each row
 * brings its own text, press or sign, and a sign picks from signs what stands at the right. The
 * user is loaded when the page opens, and again when REAL_NAME_REFRESH tells of a saved
 * verification, which is how the row for the real name changes while the page stays open.
 */
import { COURSE_LIST_KEY } from '@common/event/eventNames';
import { RefreshListenerDelegate, refreshList } from '@common/event/refresh';
import { warn } from '@common/helper/failure/warn';
import { usePageStore } from '@common/helper/page/usePageStore';
import { openTab } from '@common/login/wayBack';
import { Button, Picture, StyleSheet, Switch, Text } from '@common/ui';
import { SettingItem } from '@common/view/bar/SettingItem';
import { HeaderView } from '@common/view/header/HeaderView';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import { REAL_NAME_REFRESH, SettingStore } from '../store/SettingStore';

function logOut() {
  // A second tap, while the page leaves, would go back twice.
  if (globalRouter.getCurrentRoute()?.name !== 'setting') return;
  globalStore.accountStore.leave();
  refreshList(COURSE_LIST_KEY);
  // A page that was opened by itself has none below it to go back to, so the tab takes its place.
  if (globalRouter.canGoBack()) globalRouter.goBack();
  else openTab('person');
}

export const SettingsScreen = observer(() => {
  const store = usePageStore(() => new SettingStore());
  useEffect(() => {
    // When this fails, userInfo is not assigned, and the rows keep the user that the store had
    // before.
    const load = () => store.getUserInfo().catch(warn('the user is not known yet'));
    const listener = new RefreshListenerDelegate();
    // A refresh that comes with false does not load anything: only a saved verification can change
    // the row.
    listener.registerListeners(REAL_NAME_REFRESH, (isSaved) => isSaved && load());
    load();
    // Otherwise a page that has gone would go on loading the user at later verifications.
    return () => listener.unRegisterListeners();
  }, [store]);
  return wrapWithSafe(
    <>
      <HeaderView title={'setting'.itn()} />
      <ScrollView style={styles.page}>
        {store.menuList.map(({ title, text, press, sign }) => (
          <SettingItem
            key={title}
            isShowSplitLine
            title={title}
            rightText={text?.(store)}
            isShowRightArrow={sign !== 'eyeProtect'}
            rightView={sign && signs[sign](store)}
            onPress={press && (() => press(store))}
          />
        ))}
        <Button type="primary" style={styles.button} onPress={logOut}>
          退出登录
        </Button>
      </ScrollView>
    </>,
  );
});

/**
 * It reads eyeProtect in an observer of its own, so a flip redraws the switch and not the whole
 * list.
 */
const EyeSwitch = observer(() => {
  const { personStore } = globalStore;
  return (
    <Switch
      accessibilityLabel="护眼模式"
      checked={personStore.eyeProtect}
      onChange={(isOn) => personStore.switchProtectEye(isOn)}
    />
  );
});

/**
 * Keyed by the sign of a SettingRow: a new sign there needs its entry here. They are called while
 * SettingsScreen renders, so what they read from the store is tracked by that observer.
 */
const signs = {
  eyeProtect: () => <EyeSwitch />,
  // isRealName wants both the name and the number; with one of them the row still asks for the
  // verification.
  realName: ({ isRealName }: SettingStore) =>
    isRealName ? (
      <>
        <Picture source={globalImages.module_setting_certified} style={styles.certified} />
        <Text style={styles.verified}>已认证</Text>
      </>
    ) : (
      <Text style={styles.unverified}>去认证</Text>
    ),
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#f7f7f7' },
  button: { marginVertical: 30, marginHorizontal: 15 },
  certified: { width: 21, height: 16, marginRight: 4 },
  verified: { fontSize: 14, color: globalColors.contentColor },
  unverified: { fontSize: 14, color: globalColors.mainColor },
});
