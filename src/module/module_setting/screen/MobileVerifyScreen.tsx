/*
 * Continues the deletion of an account: the user enters the code from an SMS, it is sent with
 * `CancellationAccount`, and after a success it travels on to `confirmCancellation`, which needs
 * it again. The number comes from the account store; the screen shows it through `hideMobile`,
 * while SmsCodeInput gets it in full.
 */
import { showFailure } from '@common/helper/failure/showFailure';
import { notePage } from '@common/helper/page/notePage';
import { SendOnce } from '@common/helper/send/SendOnce';
import { Button, StyleSheet, Text } from '@common/ui';
import { SmsCodeInput } from '@common/view/form/SmsCodeInput';
import { HeaderView } from '@common/view/header/HeaderView';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { SettingApi } from '../api/SettingApi';
import { deletion } from '../store/deletion';
import { hideMobile } from '../store/SetPwdStore';

/** Makes sure that the account is deleted by its owner. */
export const MobileVerifyScreen = observer(() => {
  const { mobile } = globalStore.accountStore.userInfo;
  const [code, setCode] = useState('');
  // Built on the same `deletion` as in ConfirmCancellationScreen. Where it has a `notice`, that
  // replaces the text of the button.
  const [sending] = useState(() => new SendOnce(deletion));
  // Asks for the user again, so that the number shown follows the account store. `void` drops the
  // promise, which React would otherwise take for a cleanup function.
  useEffect(() => void globalStore.accountStore.loadUseInfo(), []);
  const check = async () => {
    // Without a code the press ends quietly, with neither a request nor a message.
    if (!code) return;
    const isHere = notePage();
    await SettingApi.CancellationAccount(code);
    // A refused code has thrown by now, so the next screen is not reached. Nor is it opened for
    // somebody who has left this page in the meantime.
    if (isHere()) globalRouter.push('confirmCancellation', { code });
  };
  return wrapWithBottomSafe(
    <>
      <HeaderView title={'mobileVerify'.itn()} />
      <ScrollView style={styles.page} contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <Text style={styles.mobile}>{`当前绑定手机号:${hideMobile(mobile)}`}</Text>
        <SmsCodeInput mobile={mobile} smsType="cancelAccount" value={code} onChangeText={setCode} />
        <Button
          type="primary"
          isBusy={sending.isRunning}
          style={styles.button}
          onPress={() => sending.run(check).catch(showFailure)}
        >
          {sending.notice ?? '确认'}
        </Button>
      </ScrollView>
    </>,
  );
});

const styles = StyleSheet.create({
  page: { backgroundColor: 'white' },
  content: { padding: 17 },
  mobile: { marginVertical: 24, fontSize: 15, textAlign: 'center', color: globalColors.titleColor },
  button: { marginTop: 40 },
});
