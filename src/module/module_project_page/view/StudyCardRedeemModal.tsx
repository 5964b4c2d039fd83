/*
 * Trades the number and password of a printed card for the course of a book. The two fields write
 * to local state, and the button hands the exchange to one `SendOnce`, whose notice and running
 * state the observer shows as the hint and the busy button. After the exchange the shared store
 * reloads and the modal closes. Then the success page takes the place of the current one, provided
 * the user is still there.
 */
import { showFailure } from '@common/helper/failure/showFailure';
import { notePage } from '@common/helper/page/notePage';
import { SendOnce } from '@common/helper/send/SendOnce';
import { hostingApp } from '@common/host/hostingApp';
import { MeantInput, type MeantInputProps, StyleSheet, Text } from '@common/ui';
import { StudyCardApi } from '@feature/study_card/api/StudyCardApi';
import { cardExchange } from '@feature/study_card/store/StudyCardExchangeStore';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';
import type { BookCourse } from '../store/bookCourses';
import { CampaignPicture, PictureButton } from './CampaignPicture';

interface StudyCardRedeemModalProps {
  book: BookCourse;
  close(): void;
}

/** Asks for the number and the password of the card in a book, which give its course. */
export const StudyCardRedeemModal = observer(({ book, close }: StudyCardRedeemModalProps) => {
  const [card_number, setNumber] = useState('');
  const [card_pwd, setPassword] = useState('');
  // The initialiser runs on the first render only, so one `SendOnce` serves the modal for its
  // whole life and keeps the first `close` it was given. `reload` stands after the spread and so
  // replaces the store's own, adding the closing of the modal to it.
  const [redeeming] = useState(() => {
    const reload = () => {
      close();
      cardExchange.reload();
    };
    return new SendOnce({ ...cardExchange, reload });
  });

  const redeem = async () => {
    // Taken before the request, so that the check further down refers to the page on which the
    // user pressed the button.
    const isHere = notePage();
    // If this throws, nothing below runs: the modal stays open with what was typed, and no success
    // page appears.
    await redeeming.send(() => StudyCardApi.exchange({ card_number, card_pwd }), card_number);
    cardExchange.reload();
    close();
    const { isApp } = hostingApp;
    // The user may have left while the request ran, and must not be pulled to another page then.
    // `replace` keeps the way back from leading to the page with the modal.
    if (isHere()) globalRouter.replace('bookPageSuccess', { isApp, course_id: book.cid, title: book.title });
  };
  const submit = () => {
    // Stops before any request when either field is empty. Nothing else is checked here, so a
    // wrong pair is left to the server.
    if (!card_number || !card_pwd) return showToast('请输入正确的卡号密码！');
    redeeming.run(redeem).catch(showFailure);
  };

  return (
    <View style={styles.modal}>
      <CampaignPicture source={globalImages.module_Project_Next} style={styles.present} />
      <View style={styles.panel}>
        <Field placeholder="请输入卡号" value={card_number} onChangeText={setNumber} />
        <Field secureTextEntry placeholder="请输入密码" value={card_pwd} onChangeText={setPassword} />
        <Text style={styles.hint}>{redeeming.notice ?? '*刮开图书封面二维码涂层获取卡号和密码'}</Text>
        <PictureButton
          source={globalImages.module_Project_GetBtn}
          name="立即领取"
          isBusy={redeeming.isRunning}
          style={styles.button}
          onPress={submit}
        />
      </View>
      <PictureButton source={globalImages.module_Project_Close} name="关闭" style={styles.close} onPress={close} />
    </View>
  );
});

/**
 * The spread comes last, so what a caller passes wins over the defaults above it. The placeholder
 * doubles as the accessibility label, since the field has no visible one.
 */
const Field = (input: MeantInputProps) => (
  <MeantInput
    meaning="card"
    accessibilityLabel={input.placeholder}
    autoComplete="off"
    placeholderTextColor={globalColors.supportColor}
    style={styles.input}
    {...input}
  />
);

const styles = StyleSheet.create({
  modal: { alignItems: 'center' },
  present: { width: 130, height: 113, marginBottom: -30, zIndex: 1 },
  panel: { width: 335, height: 250, paddingTop: 48, borderRadius: 12, alignItems: 'center', backgroundColor: 'white' },
  input: {
    width: 275,
    height: 42,
    marginBottom: 12,
    paddingHorizontal: 15,
    borderRadius: 21,
    fontSize: 14,
    color: globalColors.titleColor,
    backgroundColor: globalColors.backgroundColor,
  },
  hint: { fontSize: 12, color: globalColors.supportColor },
  button: { width: 114, height: 33, marginTop: 18 },
  close: { width: 30, height: 30, marginTop: 16 },
});
