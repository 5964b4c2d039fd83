/*
 * Draws a dialog that shows a captcha picture, takes a four-character answer and hands it, with
 * that picture's key, to the caller through `onConfirm`. The caller also gets `refresh`, so that a
 * refused answer can bring a new picture and a message without the dialog being closed. Loading a
 * picture replaces image and key together, which keeps the answer tied to the picture on display.
 * Text, message and error flag live in the component's own state, and `Once` holds the state of a
 * running confirmation.
 */
import { mapRecord } from '@common/helper/load/mapRecord';
import { Once } from '@common/helper/send/Once';
import { itnFormat } from '@common/i18n/translations';
import { globalImages } from '@common/res/globalImages';
import { globalColors } from '@common/style/colors';
import { Button, Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { closeModal } from '@common/ui/modal/dialogs';
import { hideKeyboard } from '@common/ui/modal/keyboard';
import { glide } from '@common/ui/motion';
import { UnderlineInputView } from '@common/view/form/UnderlineInputView';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { Animated, View } from 'react-native';
import { CaptchaBean } from './CaptchaBean';
import { LoginApi } from './LoginApi';

/**
 * Both the input's limit and the least that `confirm` accepts, so only an answer of exactly this
 * length goes out. The error text in the panel names the number as well and has to change with it.
 */
const LENGTH = 4;
const SPIN = 300;

/** Loads another picture, after a turn of the icon when `isSpinning`; a message shows below the input. */
type Refresh = (isSpinning?: boolean, message?: string) => void;

interface SmsCodeVerifyProps {
  close(): void;
  /** The dialog stays open until its caller closes it, and shows while a promise runs that the press has arrived. */
  onConfirm(refresh: Refresh, answer: { captcha: string; key: string }): unknown;
}

/** Asks for the text in a picture before a code is sent. */
export const SmsCodeVerify = observer(({ close, onConfirm }: SmsCodeVerifyProps) => {
  // Created through the initializer, so one instance lasts for the dialog's life; a new one at
  // each drawing would forget the confirmation in progress.
  const [sending] = useState(() => new Once());
  const [captcha, setCaptcha] = useState(new CaptchaBean());
  const [text, setText] = useState('');
  const [message, setMessage] = useState('');
  const [isWrong, setWrong] = useState(false);
  const turn = useRef(new Animated.Value(0)).current;

  // A failed load puts in a fresh bean, so neither the old picture nor its key stays behind. The
  // failure ends here, and the user can ask again with the refresh button.
  const load = () =>
    LoginApi.getCaptcha().then(
      (reply) => setCaptcha(mapRecord(CaptchaBean, reply)),
      () => setCaptcha(new CaptchaBean()),
    );
  // biome-ignore lint/correctness/useExhaustiveDependencies: the first picture
  useEffect(() => void load(), []);

  // The caller's `refresh(false, message)` clears the input, loads at once and shows the message;
  // the button's `refresh(true)` turns the icon first and removes any message.
  const refresh: Refresh = (isSpinning = false, next = '') => {
    setMessage(next);
    setWrong(next !== '');
    if (!isSpinning) {
      // The answer was refused with its picture.
      setText('');
      return void load();
    }
    // The last turn left the value at 1, so without this reset a second press would have nothing
    // to animate. The jump can't be seen, as 360 and 0 degrees look the same.
    turn.setValue(0);
    // `load` is handed over as the callback of the animation's end, so the request follows the
    // turn.
    glide(turn, { toValue: 1, duration: SPIN }).start(load);
  };

  const type = (typed: string) => {
    setText(typed);
    // An error on display stays while the answer is still short, and goes with the fourth
    // character.
    if (typed.length < LENGTH) return;
    setWrong(false);
    // On a small phone it covers the button that confirms, and a keyboard for numbers has no key to go away.
    hideKeyboard();
  };

  const confirm = () => {
    // With three characters and no message from the caller, the panel falls back to its own text
    // about the length, and nothing is sent. The async wrapper in the other branch turns a plain
    // return value or a throw of `onConfirm` into a promise for `sending`.
    if (text.length < LENGTH) setWrong(true);
    else sending.run(async () => onConfirm(refresh, { captcha: text, key: captcha.key }));
  };

  // Maps progress to an angle: halfway, at 0.5, the icon stands at 180 degrees.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  const picture = (
    <>
      <View style={styles.picture}>
        {captcha.img !== '' && (
          <Picture source={{ uri: captcha.img }} style={styles.picture} accessibilityLabel="图形验证码" />
        )}
      </View>
      <Touchable style={styles.refresh} onPress={() => refresh(true)}>
        <Animated.Image source={globalImages.module_common_img} style={[styles.icon, { transform: [{ rotate }] }]} />
        <Text style={styles.refreshText}>刷新</Text>
      </Touchable>
    </>
  );

  return (
    <View style={styles.panel}>
      <View style={styles.head}>
        <Text accessibilityRole="header" style={styles.title}>
          请输入图形验证码
        </Text>
        <Touchable accessibilityLabel="关闭" hitSlop={10} onPress={close}>
          <Picture source={globalImages.module_common_ic_close} style={styles.close} />
        </Touchable>
      </View>
      <UnderlineInputView
        inputType="smsCode"
        inputProps={{
          value: text,
          onChangeText: type,
          maxLength: LENGTH,
          placeholder: '',
          accessibilityLabel: '请输入图形验证码',
        }}
        rightView={picture}
      />
      <Text style={styles.error} accessibilityLiveRegion="polite">
        {isWrong && (message || '图形验证码不足4位，请重新输入')}
      </Text>
      <Button type="primary" isBusy={sending.isRunning} onPress={confirm}>
        {itnFormat('confirm')}
      </Button>
    </View>
  );
});

/** The dialog as `showModal` takes it, with the same key. */
export const smsCodeVerify = (onConfirm: SmsCodeVerifyProps['onConfirm'], modalKey?: string) => (
  <SmsCodeVerify close={() => closeModal(modalKey)} onConfirm={onConfirm} />
);

const styles = StyleSheet.create({
  panel: { width: 310, padding: 15, borderRadius: 5, alignSelf: 'center', backgroundColor: 'white' },
  head: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', marginBottom: 15 },
  title: { fontSize: 16, color: globalColors.titleColor },
  close: { width: 19, height: 19 },
  picture: { width: 113, height: 34 },
  refresh: { flexDirection: 'row', alignItems: 'center', marginLeft: 8 },
  icon: { width: 16, height: 16, marginRight: 3 },
  refreshText: { fontSize: 13, color: globalColors.mainColor },
  error: { minHeight: 20, lineHeight: 20, marginVertical: 5, fontSize: 12, color: '#ff2d28' },
});
