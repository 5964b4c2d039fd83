/*
 * Draws the form that gives an account a new password, either the user's own or one known by a
 * mobile number. A SetPwdStore built from the route's parameters holds what is typed and settles
 * through isSetPwd which of the two it is. The fields write each change back to the store, and the
 * button hands over to its changePwd, which checks the input, sends it and leaves the page.
 */
import { usePageStore } from '@common/helper/page/usePageStore';
import type { ScreenProps } from '@common/navigation/routes';
import { Button, StyleSheet, Text } from '@common/ui';
import { TIP_PWD } from '@common/view/form/inputTypes';
import { MobileInput } from '@common/view/form/MobileInput';
import { SmsCodeInput } from '@common/view/form/SmsCodeInput';
import { UnderlineInputView } from '@common/view/form/UnderlineInputView';
import { HeaderView } from '@common/view/header/HeaderView';
import { observer } from 'mobx-react-lite';
import { ScrollView } from 'react-native';
import { hideMobile, SetPwdStore } from '../store/SetPwdStore';

const Label = ({ text }: { text: string }) => <Text style={styles.label}>{text}</Text>;

export const SetPasswordScreen = observer((screen: ScreenProps<'passWord'>) => {
  // The parameter setPwd alone does not make isSetPwd true: the store also wants a login. A
  // visitor who comes with it still gets the field for a number, filled from the mobile parameter
  // or empty.
  const store = usePageStore(() => new SetPwdStore(globalRouter.getParams(screen)));
  return wrapWithBottomSafe(
    <>
      <HeaderView title={'passWord'.itn()} />
      <ScrollView style={styles.page} contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        {store.isSetPwd ? (
          <Text style={styles.own}>{`当前绑定手机号:  ${hideMobile(store.mobile)}`}</Text>
        ) : (
          <MobileInput value={store.mobile} onChangeText={(text) => store.setMobile(text)} />
        )}
        <SmsCodeInput
          leftView={<Label text="验证码" />}
          mobile={store.mobile}
          smsType="getPassword"
          value={store.smsCode}
          onChangeText={(text) => store.setSmsCode(text)}
        />
        <UnderlineInputView
          inputType={store.isSetPwd ? 'newPassWord' : 'password'}
          leftView={<Label text={store.isSetPwd ? '新密码' : '密码'} />}
          inputProps={{
            value: store.passWord,
            // The store gets the text at its full length, so that changePwd can refuse 17
            // characters or more with a toast before anything is sent.
            onChangeText: (text) => store.setPassWord(text),
            // Cut in silence, it would not be the one that the user keeps.
            maxLength: undefined,
          }}
        />
        <Text style={styles.rule}>{TIP_PWD}</Text>
        <Button type="primary" isBusy={store.sending.isRunning} style={styles.button} onPress={() => store.changePwd()}>
          确认
        </Button>
      </ScrollView>
    </>,
  );
});

const styles = StyleSheet.create({
  page: { backgroundColor: 'white' },
  content: { padding: 17, rowGap: 24 },
  own: { height: 40, lineHeight: 40, fontSize: 15, color: globalColors.titleColor },
  label: { width: 62, fontSize: 15, color: globalColors.titleColor },
  rule: { fontSize: 12, color: globalColors.supportColor },
  button: { height: 44, marginHorizontal: 13, borderRadius: 22 },
});
