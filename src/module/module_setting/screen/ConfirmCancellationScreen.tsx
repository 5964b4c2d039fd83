/*
 * Ends the deletion of an account by sending the code that MobileVerifyScreen has passed on. The
 * first button gives `remove` to `sending.run`; `remove` makes the request within `sending.send`
 * and then reloads `deletion`. MobileVerifyScreen builds its own SendOnce on the same `deletion`.
 * The other button opens the `person` tab and sends nothing.
 */
import { showFailure } from '@common/helper/failure/showFailure';
import { SendOnce } from '@common/helper/send/SendOnce';
import { openTab } from '@common/login/wayBack';
import type { ScreenProps } from '@common/navigation/routes';
import { Button, Picture, StyleSheet, Text } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { SettingApi } from '../api/SettingApi';
import { deletion } from '../store/deletion';

/** The last question before an account is deleted. */
export const ConfirmCancellationScreen = observer((screen: ScreenProps<'confirmCancellation'>) => {
  const { code } = globalRouter.getParams(screen);
  // The function makes one SendOnce for as long as the screen is mounted. Created straight in the
  // body, each render would have a new one that knows nothing of a running request.
  const [sending] = useState(() => new SendOnce(deletion));
  useEffect(() => {
    // No address keeps the code: after a reload only a new one helps.
    if (!code) globalRouter.replace('mobileVerify');
  }, [code]);
  // A failed deletion throws at the first line, so `deletion` is reloaded only after a success.
  const remove = async () => {
    await sending.send(() => SettingApi.ConfirmCancellation(code ?? ''));
    deletion.reload();
  };
  // `isRunning` and `notice` are read while rendering, which is why the component is an observer.
  // During a deletion the first button is busy and the second one disabled, so it cannot be used
  // to walk away halfway.
  return wrapWithBottomSafe(
    <>
      <HeaderView title={'confirmCancellation'.itn()} />
      <View style={styles.page}>
        <Picture source={globalImages.module_setting_remove} style={styles.picture} />
        <Text style={styles.text}>
          为防止误操作，请再次确认是否注销账号，并确认注销后的影响。我们对您的注销决定深表遗憾，最后善意地提醒您，注销账号为不可恢复的操作。
        </Text>
        <View style={styles.buttons}>
          <Button
            type="ghost"
            isBusy={sending.isRunning}
            style={styles.button}
            onPress={() => sending.run(remove).catch(showFailure)}
          >
            确认注销
          </Button>
          <Button type="primary" disabled={sending.isRunning} style={styles.button} onPress={() => openTab('person')}>
            放弃
          </Button>
        </View>
        <Text style={styles.notice}>{sending.notice}</Text>
      </View>
    </>,
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: 30, alignItems: 'center', backgroundColor: 'white' },
  picture: { width: 206, height: 140 },
  text: { marginTop: -10, marginHorizontal: 30, fontSize: 14, lineHeight: 22, color: globalColors.contentColor },
  buttons: { marginTop: 40, flexDirection: 'row', columnGap: 15 },
  button: { width: 155 },
  notice: { marginTop: 20, fontSize: 14, color: globalColors.titleColor },
});
