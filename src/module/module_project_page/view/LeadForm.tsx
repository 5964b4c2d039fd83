/*
 * Collects name, subject, exam year and mobile number, and the consent to the privacy policy, for
 * a request for advice. Every input writes straight into the LeadStore, and as an observer the
 * form redraws from there, so it holds no state of its own. Sending is left to the store, which is
 * handed onSent for what comes after.
 */
import { settings } from '@common/settings';
import { MeantInput, type MeantInputProps, StyleSheet, Text, Touchable } from '@common/ui';
import { PickerView } from '@common/ui/picker';
import { PopupView } from '@common/view/form/PopupView';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import type { LeadStore } from '../store/LeadStore';
import { CampaignPicture, PictureButton } from './CampaignPicture';

/**
 * The place in this list is the value that is stored: 0 for 今年, 1 for 明年.
 */
const years = ['今年', '明年'].map((label, value) => ({ label, value }));

/**
 * The placeholder doubles as the spoken label. Label and colour stand before the spread, so a
 * field may replace them; the style comes after it, so a field adds to the common look and does
 * not lose it.
 */
const Field = (input: MeantInputProps) => (
  <MeantInput
    accessibilityLabel={input.placeholder}
    placeholderTextColor={globalColors.supportColor}
    {...input}
    style={[styles.field, input.style]}
  />
);

/** Asks for what the school must know to give advice. `onSent`: what follows then. */
export const LeadForm = observer(({ store, onSent }: { store: LeadStore; onSent(): void }) => {
  // The picker starts from the year stored at the time of the press. Each turn of the wheel is
  // stored at once, so the confirm button only has to close the sheet, and closing it otherwise
  // does not bring the former year back.
  const chooseYear = () =>
    showBottomModal(
      <PopupView
        content={
          <PickerView
            data={years}
            value={[store.isThisYear]}
            onChange={([year]) => {
              // A place in years and no flag, as the label is looked up with it; hence a number.
              store.isThisYear = Number(year);
            }}
          />
        }
        confirmOnPress={() => closeModal()}
      />,
    );
  const agree = () => {
    store.isAgreed = !store.isAgreed;
  };
  // The store keeps what it has before the link opens, since that may lead away from the form.
  const readPolicy = () => {
    store.keep();
    openLink(settings.PRIVACY_URL);
  };
  // The form checks none of the fields before it calls store.send. While sending.isRunning is
  // true, the button is told that it is busy.
  return (
    <View style={styles.form}>
      <View style={styles.line}>
        <Field
          placeholder="姓名"
          value={store.name}
          style={styles.name}
          onChangeText={(name) => {
            store.name = name;
          }}
        />
        <Field
          placeholder="专业"
          value={store.marjor}
          style={globalStyles.flex}
          onChangeText={(subject) => {
            store.marjor = subject;
          }}
        />
        <Touchable accessibilityHint="选择考研年份" style={[styles.field, styles.year]} onPress={chooseYear}>
          <Text style={styles.text}>{years[store.isThisYear].label}</Text>
        </Touchable>
      </View>
      <View style={styles.line}>
        <Field
          meaning="mobile"
          placeholder="手机号"
          keyboardType="numeric"
          value={store.phone}
          style={globalStyles.flex}
          onChangeText={(mobile) => {
            store.phone = mobile;
          }}
        />
        <PictureButton
          source={globalImages.module_Project_NewYear_ServerBtn}
          name="免费领取规划"
          isBusy={store.sending.isRunning}
          style={styles.send}
          onPress={() => store.send(onSent)}
        />
      </View>
      <View style={styles.consent}>
        <Touchable
          accessibilityRole="checkbox"
          accessibilityLabel="我已接受并阅读隐私政策"
          aria-checked={store.isAgreed}
          hitSlop={8}
          onPress={agree}
        >
          <CampaignPicture
            source={
              store.isAgreed
                ? globalImages.module_Project_NewYear_adv3Sel
                : globalImages.module_Project_NewYear_adv3NoSel
            }
            style={styles.check}
          />
        </Touchable>
        <Text style={styles.note}>我已接受并阅读</Text>
        <Touchable accessibilityRole="link" hitSlop={8} onPress={readPolicy}>
          <Text style={[styles.note, styles.link]}>《Tolvery隐私政策说明》</Text>
        </Touchable>
      </View>
    </View>
  );
});

/**
 * In the first line the subject gets what the others leave: 290 less 80, 70 and two gaps of 8 is
 * 124. Without minWidth 0 browsers would not let an input shrink below its own default width, and
 * the line could run over.
 */
const styles = StyleSheet.create({
  form: { width: 290, gap: 12 },
  line: { flexDirection: 'row', gap: 8 },
  field: { height: 32, minWidth: 0, paddingHorizontal: 10, borderRadius: 6, fontSize: 13, backgroundColor: 'white' },
  name: { width: 80 },
  year: { width: 70, justifyContent: 'center', alignItems: 'center' },
  text: { fontSize: 13, color: globalColors.titleColor },
  send: { width: 160 },
  consent: { flexDirection: 'row', alignItems: 'center' },
  check: { width: 14, height: 14, marginRight: 6 },
  note: { fontSize: 11, color: 'white' },
  link: { color: '#FFD98A' },
});
