import { SharePlatForm } from '@common/host/constants';
import { NativeAction } from '@common/host/NativeAction';
import { settings } from '@common/settings';
import { StyleSheet } from '@common/ui';
import { View } from 'react-native';
import { samplePicture } from '../store/samplePicture';
import { TextButton } from '../view/TextButton';

const { WX, QQ } = SharePlatForm;

const note = (answer: unknown) => console.log(answer);

const share = (scene: SharePlatForm, title: string, desc: string) => () =>
  NativeAction.shareUrl(
    { scene, thumbImage: samplePicture('courses/math').uri, url: 'https://www.example.com/', title, desc },
    note,
  );

/** Whoever reads the console must not be able to log in with it. */
const noteLogin = (login: object | string) =>
  note((typeof login === 'string' ? login : JSON.stringify(login)).replace(/("access_token":")[^"]*/, '$1…'));

const actions: Record<string, () => unknown> = {
  微信分享: share(WX, 'AA', 'BBBB'),
  QQ分享: share(QQ, 'CC', 'DDd'),
  微信支付: () => NativeAction.weChatPay(settings.TEST_WECHAT_PAY_REQUEST).then(note, note),
  支付宝支付: () => NativeAction.aliPay(settings.TEST_ALI_PAY_ORDER).then(note, note),
  微信登陆: () => NativeAction.authorLogin(WX).then(noteLogin, note),
  微信登陆退出: () => NativeAction.exitAuthorLogin(WX).then(note, note),
  QQ登陆: () => NativeAction.authorLogin(QQ).then(noteLogin, note),
  QQ登陆退出: () => NativeAction.exitAuthorLogin(QQ).then(note, note),
};

export const ShareAndPayDemoScreen = () =>
  wrapWithSafe(
    <View style={styles.column}>
      {Object.entries(actions).map(([text, run]) => (
        <View key={text} style={styles.text}>
          <TextButton text={text} onPress={run} />
        </View>
      ))}
    </View>,
  );

const styles = StyleSheet.create({ column: { flex: 1 }, text: { margin: 10 } });
