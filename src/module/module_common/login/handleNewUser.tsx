import { itnFormat } from '@common/i18n/translations';
import { globalColors } from '@common/style/colors';
import { Button, StyleSheet, Text } from '@common/ui';
import { closeModal, showModal } from '@common/ui/modal/dialogs';
import { useEffect } from 'react';
import { View } from 'react-native';
import type { LoginReply } from './LoginReply';
import { LoginType } from './LoginType';

/** Shows the initial password to a user whom a code login has just registered, and waits until it is read. */
export async function handleNewUser({ first_login, default_pass }: LoginReply, type: LoginType) {
  if (type !== LoginType.SMS_CODE || first_login !== 1) return;
  await new Promise<void>((resolve) =>
    showModal(<InitialPassword password={default_pass} onRead={resolve} />, { maskClosable: false }),
  );
}

function InitialPassword({ password, onRead }: { password?: string; onRead(): void }) {
  // A browser's way back takes the dialog along with the page; the login still counts.
  useEffect(() => onRead, [onRead]);
  const close = () => {
    closeModal();
    onRead();
  };
  return (
    <View style={styles.panel}>
      <Text style={styles.text}>您已注册成功，初始密码为：</Text>
      <Text style={[styles.text, styles.password]}>{password}</Text>
      <Text style={styles.text}>请及时前往个人中心更换密码</Text>
      <Button type="primary" style={styles.button} onPress={close}>
        {itnFormat('confirm')}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { width: 320, padding: 20, borderRadius: 5, alignSelf: 'center', backgroundColor: 'white' },
  text: { fontSize: 15, lineHeight: 26, textAlign: 'center', color: globalColors.titleColor },
  password: { fontWeight: 'bold' },
  button: { height: 36, borderRadius: 18, marginTop: 15 },
});
