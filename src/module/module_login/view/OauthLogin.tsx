/*
 * Shows the logins through other services and passes their results to one OauthLoginHandler. A
 * press on WeChat or QQ first asks onCheckPass and then calls authorLogin. Apple's button reports
 * through the native event 'appleLogin', and a return from WeChat's page in the browser is picked
 * up once after mounting.
 */
import { EventListenerHelper } from '@common/event/EventListenerHelper';
import { NativeAction } from '@common/host/NativeAction';
import { OauthLoginType } from '@common/login/LoginType';
import { isWeb } from '@common/style/device';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { OauthLoginHandler } from '../store/OauthLoginHandler';
import { IosAppleView } from './IosAppleView';

/** The accounts that this device can log in with. */
function offeredAccounts() {
  const { configStore } = globalStore;
  // Each entry is either an account or false, and the filter drops the false ones. In a browser
  // outside WeChat both are false, so the list is empty.
  return [
    configStore.isShowWeChatLogin() &&
      (!isWeb() || NativeAction.isWeiXin()) && {
        type: OauthLoginType.weChat,
        name: '微信登录',
        icon: globalImages.module_common_ic_wechat,
      },
    configStore.isShowQqLogin() &&
      !isWeb() && { type: OauthLoginType.qq, name: 'QQ登录', icon: globalImages.module_common_ic_qq },
  ].filter((account) => account !== false);
}

interface OauthLoginProps {
  /** Whether the user has agreed to the contract; tells them when not. */
  onCheckPass(): boolean;
}

export const OauthLogin = observer(({ onCheckPass }: OauthLoginProps) => {
  // The initialiser makes one handler for the life of the component, so the effect below
  // subscribes once and not at every redraw.
  const [handler] = useState(() => new OauthLoginHandler());
  useEffect(() => {
    const apple = EventListenerHelper.addNativeEventListener<string>('appleLogin', (text) => handler.appleLogin(text));
    // The first page is drawn before the navigator can take WeChat's code off its address.
    const timer = setTimeout(() => handler.webWxLogin());
    // Leaving before the timer fires cancels the WeChat step, and removing the listener keeps a
    // later Apple event from reaching a handler whose page is gone.
    return () => {
      clearTimeout(timer);
      apple.remove();
    };
  }, [handler]);

  const accounts = offeredAccounts();
  const hasApple = NativeAction.isNeedAppleView();
  // This return has to stay below the hooks, which React must meet in the same order at each
  // drawing. The effect therefore also runs when there is nothing to show.
  if (!accounts.length && !hasApple) return null;
  return (
    <View style={styles.row}>
      <View style={styles.heading}>
        <View style={styles.line} />
        <Text style={styles.title}>第三方登录</Text>
        <View style={styles.line} />
      </View>
      <View style={styles.accounts}>
        {accounts.map(({ type, name, icon }) =>
          // While the App Store looks at the app, other companies' logins only keep their place.
          NativeAction.isAppCompareStatus() ? (
            <Touchable key={type} accessibilityLabel={name} onPress={() => onCheckPass() && handler.authorLogin(type)}>
              <Picture source={icon} style={styles.icon} />
            </Touchable>
          ) : (
            <View key={type} style={styles.icon} />
          ),
        )}
        {hasApple && <IosAppleView style={styles.apple} />}
      </View>
    </View>
  );
});

/**
 * The empty places use the same icon style as the pictures, so the row looks equally wide with and
 * without them.
 */
const styles = StyleSheet.create({
  row: { marginTop: 30, marginBottom: 20 },
  heading: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  line: { width: 100, height: 0.5, backgroundColor: '#ccc' },
  title: { marginHorizontal: 12, fontSize: 14, color: globalColors.supportColor },
  accounts: { marginTop: 28, flexDirection: 'row', justifyContent: 'center', gap: 40 },
  icon: { width: 35, height: 35 },
  apple: { width: 135, height: 35 },
});
