/*
 * Form that takes a card's number and password and redeems the card. The fields write into a
 * `StudyCardExchangeStore`, and the button calls its `submit`, which either redeems at once or
 * calls `askAddress` when something has to be posted. The button shows as busy during both the
 * check and the exchange, and its label gives way to the notice of `exchanging` while there is
 * one.
 */
import { usePageStore } from '@common/helper/page/usePageStore';
import type { ScreenProps } from '@common/navigation/routes';
import { Button, MeantInput, type MeantInputProps, StyleSheet, Text } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { useAddressSheet } from '@feature/address/view/useAddressSheet';
import { observer } from 'mobx-react-lite';
import { ScrollView, View } from 'react-native';
import { StudyCardExchangeStore } from '../store/StudyCardExchangeStore';

/** Redeems a study card by its number and password. */
export const SudtyCardExchangeScreen = observer((screen: ScreenProps<'studyCardExchange'>) => {
  // The store is made from the route's parameters, so a link with `card` and `psw` opens the form
  // already filled in.
  const store = usePageStore(() => new StudyCardExchangeStore(screen));
  // The sheet gets the same store as the form, so the address chosen there goes out with the card
  // typed here.
  const askAddress = useAddressSheet(store);
  return wrapWithBottomSafe(
    <>
      <HeaderView title={'studyCardExchange'.itn()} />
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.page} contentContainerStyle={styles.content}>
        <Field
          label="卡号："
          placeholder="请输入学习卡号"
          value={store.cardNumber}
          onChangeText={(number) => store.setCardNumber(number)}
        />
        <Field
          secureTextEntry
          label="密码："
          placeholder="请输入学习卡密码"
          value={store.cardPwd}
          onChangeText={(password) => store.setCardPwd(password)}
        />
        <Button
          type="primary"
          isBusy={store.submitting.isRunning || store.exchanging.isRunning}
          style={styles.button}
          onPress={() => store.submit(askAddress)}
        >
          {store.exchanging.notice ?? '立即兑换'}
        </Button>
      </ScrollView>
    </>,
  );
});

/**
 * A labelled input for either part of the card. `input` is spread last, so what a caller passes
 * wins over the defaults above it. The placeholder doubles as the accessibility label, by which
 * the tests find the password field. Autofill is turned off on each platform by its own property.
 */
const Field = ({ label, ...input }: { label: string } & MeantInputProps) => (
  <View style={styles.field}>
    <Text style={globalStyles.titleText}>{label}</Text>
    <MeantInput
      meaning="card"
      accessibilityLabel={input.placeholder}
      autoComplete="off"
      importantForAutofill="no"
      textContentType="none"
      placeholderTextColor={globalColors.supportColor}
      style={styles.input}
      {...input}
    />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  content: { padding: 15 },
  field: {
    height: 52,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 0.5,
    borderColor: globalColors.splitLine,
  },
  input: { flex: 1, minWidth: 0, height: 44, padding: 0, fontSize: 15, color: globalColors.titleColor },
  button: { marginTop: 40 },
});
