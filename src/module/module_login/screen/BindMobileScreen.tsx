/*
 * Asks for a mobile number and the code sent to it, to bind them to an account of another service.
 * The store is made from the route's parameters and holds what is typed: the inputs write through
 * its setters, and the button calls `bindMobile`. Without an `openid` there is nothing to bind,
 * and the page gives way to the login.
 */
import { usePageStore } from '@common/helper/page/usePageStore';
import type { ScreenProps } from '@common/navigation/routes';
import { Button, StyleSheet, Text } from '@common/ui';
import { TIP_BIND_PHONE } from '@common/view/form/inputTypes';
import { MobileInput } from '@common/view/form/MobileInput';
import { SmsCodeInput } from '@common/view/form/SmsCodeInput';
import { HeaderView } from '@common/view/header/HeaderView';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import { BindMobileStore } from '../store/BindMobileStore';
import { useReturnFromMemory } from '../view/useReturnFromMemory';

/**
 * The number goes to both inputs, as `SmsCodeInput` has to know which mobile the code is for.
 */
export const BindMobileScreen = observer((screen: ScreenProps<'bindMobile'>) => {
  const store = usePageStore(() => new BindMobileStore(screen));
  const isAccountKnown = store.bindMobileBean.openid !== '';
  // An effect, because navigating while React is still drawing is not allowed. `replace` keeps
  // this page out of the way back, which would otherwise lead to it and on to the login again.
  useEffect(() => {
    // No address keeps the account: after a reload only a new login brings it back.
    if (!isAccountKnown) globalRouter.replace('login');
  }, [isAccountKnown]);
  // Unlike the effect above, this goes to the login even if the store still holds an account.
  useReturnFromMemory(() => globalRouter.replace('login'));

  // With taps set to `handled`, a press on the button counts while the keyboard is open; by
  // default the first tap would just close the keyboard.
  return wrapWithBottomSafe(
    <>
      <HeaderView title={'bindMobile'.itn()} />
      <ScrollView style={styles.page} contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <Text style={styles.note}>{TIP_BIND_PHONE}</Text>
        <MobileInput value={store.mobile} onChangeText={(text) => store.setMobile(text)} />
        <SmsCodeInput
          leftView={<Text style={styles.label}>验证码</Text>}
          value={store.smsCode}
          onChangeText={(text) => store.setSmsCode(text)}
          mobile={store.mobile}
          smsType="loginOauth"
        />
        <Button
          type="primary"
          isBusy={store.sending.isRunning}
          style={styles.button}
          onPress={() => store.bindMobile()}
        >
          {'confirm'.itn()}
        </Button>
      </ScrollView>
    </>,
  );
});

/**
 * The button's own margin adds to the gap, which leaves 30 above it and 15 between the others.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  content: { padding: 15, gap: 15 },
  note: { fontSize: 13, lineHeight: 20, color: globalColors.supportColor },
  label: { marginRight: 15, fontSize: 15, color: globalColors.titleColor },
  button: { marginTop: 15 },
});
