/*
 * Offers the guest login where the host app asks for it. A press first shows the warning, and only
 * its confirmation starts the login.
 */
import { NativeAction } from '@common/host/NativeAction';
import { isIphoneX } from '@common/style/device';
import { StyleSheet, Text, Touchable } from '@common/ui';
import { OauthLoginHandler } from '../store/OauthLoginHandler';

const WARNING = [
  '1.游客模式只限于本设备使用;',
  '2.游客模式下的数据将在删除本应用,更换设备后清除;',
  '3.对此造成的损失,平台不承担任何责任;',
  '4.我们强烈建议您登录后购买!',
].join('\n');

const warn = () =>
  showConfirm({
    title: '',
    message: WARNING,
    confirmText: '确认',
    // A new handler is enough here: a guest's login uses none of its ids, and the busy state is
    // shared through loginStore.
    onConfirm: () => new OauthLoginHandler().touristLogin(),
  });

export const GuestEntry = () =>
  NativeAction.isNeedGuestView() ? (
    <Touchable style={[styles.entry, isIphoneX() && styles.belowNotch]} hitSlop={10} onPress={warn}>
      <Text style={styles.text}>游客登录</Text>
    </Touchable>
  ) : null;

const styles = StyleSheet.create({
  entry: { position: 'absolute', top: 20, right: 30 },
  belowNotch: { top: 25 },
  text: { fontSize: 14, color: globalColors.contentColor },
});
