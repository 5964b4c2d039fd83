/*
 * Draws the login form, while the typed values and the login itself belong to the shared
 * loginStore. Its flag isPwdPage chooses between a password field and the SMS code with an
 * optional picture code. Each keystroke goes to the store through a setter and comes back as the
 * field's value, so the form keeps no copy of its own. The main button and the keyboard's submit
 * key both end in store.login(). OauthLogin's handler runs its requests through the same
 * store.sending, so the main button shows those as busy too.
 */
import { waitingLogin } from '@common/login/waitingLogin';
import { Button, Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { MobileInput } from '@common/view/form/MobileInput';
import { SmsCodeInput } from '@common/view/form/SmsCodeInput';
import { UnderlineInputView } from '@common/view/form/UnderlineInputView';
import { RouteFocus } from '@common/view/load/RouteFocus';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { AgreementView } from '../view/AgreementView';
import { CaptchaView } from '../view/CaptchaView';
import { GuestEntry } from '../view/GuestEntry';
import { OauthLogin } from '../view/OauthLogin';
import { useSteadyHeight } from '../view/useSteadyHeight';

export const LoginScreen = observer(() => {
  // This takes the store objects and not their values. The fields are read while the markup below
  // is built, which is where observer can notice them and redraw.
  const { loginStore: store, configStore } = globalStore;
  // Before the first drawing, so that nothing typed on an earlier visit shows.
  useState(() => store.initLogin());
  // Not before the page below has come to the front: what it asks then leads nobody back here.
  useEffect(() => () => void setTimeout(() => store.setLoginShow(false)), []);
  useSteadyHeight();
  // The wrapper keeps login bound to its store and drops the event that onPress and
  // onSubmitEditing would hand over as an argument.
  const login = () => store.login();

  // With "handled", a tap on a button counts at once while the keyboard is open; by default the
  // first tap would only close the keyboard.
  return wrapWithBottomSafe(
    <ScrollView style={styles.page} contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
      <RouteFocus ignoreFirstFocus={false} callback={waitingLogin.end} />
      <View style={styles.form}>
        <GuestEntry />
        <Picture source={{ uri: configStore.loginLogo() }} style={styles.logo} resizeMode="contain" />
        <MobileInput
          value={store.mobile}
          onChangeText={(text) => store.setMobile(text)}
          autoComplete={store.isPwdPage ? 'username' : 'tel'}
        />
        {store.isPwdPage ? (
          <>
            <UnderlineInputView
              inputType="password"
              inputProps={{
                value: store.passWord,
                // A password manager recognises the pair of "username" on the mobile field and
                // "current-password" here, which is why the mobile field changes its autoComplete
                // with the mode.
                onChangeText: (text) => store.setPassWord(text),
                autoComplete: 'current-password',
                onSubmitEditing: login,
              }}
            />
            <Touchable style={styles.forgotten} hitSlop={10} onPress={() => store.forgetPwd()}>
              <Text style={styles.link}>{'forgetPwd'.itn()}</Text>
            </Touchable>
          </>
        ) : (
          <>
            <CaptchaView
              isShow={store.isShowCaptcha()}
              image={store.captcha.img}
              onPress={() => store.getCaptcha()}
              value={store.captchaText}
              onChangeText={(text) => store.setCaptchaText(text)}
            />
            <SmsCodeInput
              value={store.smsCode}
              onChangeText={(text) => store.setSmsCode(text)}
              onSubmitEditing={login}
              mobile={store.mobile}
              smsType="login"
              onSendFailure={() => store.codeErrorCount()}
            />
            <Text style={styles.hint}>{'registerHint'.itn()}</Text>
          </>
        )}
        <Button type="primary" isBusy={store.sending.isRunning} onPress={login}>
          {(store.isPwdPage ? 'login' : 'loginOrRegister').itn()}
        </Button>
        <Button type="ghost" onPress={() => store.switchLoginPage()}>
          {(store.isPwdPage ? 'codeLoginOrRegister' : 'loginByPwd').itn()}
        </Button>
      </View>
      <OauthLogin onCheckPass={() => store.checkProtocolPass()} />
      <AgreementView />
    </ScrollView>,
  );
});

/**
 * Both content and form grow. On a tall screen the form takes the spare height and pushes the
 * other logins and the agreement to the bottom; on a short one the page scrolls.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  content: { flexGrow: 1 },
  form: { flexGrow: 1, paddingHorizontal: 30, gap: 15 },
  logo: { width: 180, height: 47, marginTop: 60, marginBottom: 20, alignSelf: 'center' },
  forgotten: { alignSelf: 'flex-end' },
  link: { fontSize: 14, lineHeight: 20, color: globalColors.mainColor },
  hint: { fontSize: 12, lineHeight: 20, color: globalColors.supportColor },
});
