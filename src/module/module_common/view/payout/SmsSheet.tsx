import type { SmsProof } from '@common/bean/commonBeans';
import { Once } from '@common/helper/send/Once';
import { hideCode } from '@common/helper/value/format';
import { itnFormat } from '@common/i18n/translations';
import { globalColors } from '@common/style/colors';
import { BottomSheet, MeantInput, pressedByEnter, StyleSheet, Text, Touchable } from '@common/ui';
import { showToast } from '@common/ui/modal/dialogs';
import { CountDown } from '@common/view/form/CountDown';
import { sendSmsCode } from '@common/view/form/sendSmsCode';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';

interface SmsSheetProps {
  /** What the school sends the code for. */
  type?: string;
  /** Stands in the empty field, and answers a press without a code. */
  hint?: string;
  /** Leaves a code standing that was confirmed, to be corrected. */
  keepsCode?: boolean;
  /** The sheet stays open until its caller closes it, and shows while a promise runs that the press has arrived. */
  onOk(proof: SmsProof): unknown;
}

/** For `showBottomModal`: proves by a code that the user asks for the money. */
export const SmsSheet = observer(({ type = 'login', hint, keepsCode, onOk }: SmsSheetProps) => {
  const [code, setCode] = useState('');
  const [sending] = useState(() => new Once());
  const { mobile } = globalStore.accountStore.userInfo;
  const confirm = () => {
    if (!code) return hint && showToast(hint);
    sending.run(async () => onOk({ code, mobile }));
    if (!keepsCode) setCode('');
  };
  const button = (
    <Touchable {...pressedByEnter} hitSlop={10} style={styles.confirm} onPress={confirm}>
      <Text style={[styles.confirmText, code !== '' && !sending.isRunning && styles.ready]}>
        {itnFormat('confirm')}
      </Text>
    </Touchable>
  );
  return (
    <BottomSheet title="短信验证" right={button}>
      <View style={styles.body}>
        <Text style={styles.text}>为了保障您的账户安全，我们将通过您的登录手机号：</Text>
        <Text style={styles.text}>{`+86${hideCode(mobile, 3, 4)}进行短信验证`}</Text>
        <View style={styles.field}>
          <MeantInput
            meaning="code"
            accessibilityLabel="验证码"
            autoComplete="one-time-code"
            keyboardType="numeric"
            value={code}
            placeholder={hint}
            placeholderTextColor={globalColors.supportColor}
            style={styles.input}
            onChangeText={setCode}
          />
          <CountDown
            duration={60}
            countDownFmt="verifyCodeCount"
            onClick={(start) => void sendSmsCode(mobile, type).then(() => start(true))}
          />
        </View>
      </View>
    </BottomSheet>
  );
});

const styles = StyleSheet.create({
  confirm: { marginRight: 15 },
  confirmText: { fontSize: 15, color: globalColors.supportColor },
  ready: { color: globalColors.mainColor },
  body: { paddingHorizontal: 15, paddingTop: 20, paddingBottom: 30 },
  text: { fontSize: 13, lineHeight: 22, textAlign: 'center', color: globalColors.contentColor },
  field: {
    height: 48,
    marginTop: 20,
    paddingHorizontal: 15,
    borderRadius: 6,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: globalColors.backgroundColor,
  },
  input: { flex: 1, minWidth: 0, height: 48, padding: 0, fontSize: 16, color: globalColors.titleColor },
});
