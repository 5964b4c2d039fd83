/*
 * Draws the form of a landing page from the fields that `LandingStore` has loaded. Each field is
 * paired with its value, and typing writes straight into that value, so the store holds the input
 * and closing the sheet loses nothing. The button calls `store.submit`, which checks the fields in
 * order and sends the values. While that runs, the button shows as busy.
 */
import { itnFormat } from '@common/i18n/translations';
import { BottomSheet, Picture, StyleSheet, Text, TextInput, Touchable } from '@common/ui';
import { UnderlineInputView } from '@common/view/form/UnderlineInputView';
import { observer } from 'mobx-react-lite';
import { ScrollView, View } from 'react-native';
import { type FieldValue, type LandingField, LandingTypeEnum } from '../api/LandingApi';
import type { LandingStore } from '../store/LandingStore';

interface FieldProps {
  store: LandingStore;
  field: LandingField;
  value: FieldValue;
}

/**
 * Two inputs for one field: the number goes into `content` and the code into `code` of the same
 * value, and both are submitted together.
 */
const MobileField = observer(({ store, field: { title }, value }: FieldProps) => {
  const { secondsLeft } = store;
  // The store counts down from 60 to 0. Above 0 the button is grey and shows the seconds left, and
  // `sendCode` refuses as well.
  const isWaiting = secondsLeft > 0;
  return (
    <>
      <UnderlineInputView
        inputType="mobile"
        leftView={<Picture source={globalImages.module_h5_mobile} style={styles.icon} />}
        inputProps={{
          placeholder: title,
          accessibilityLabel: title,
          value: value.content,
          // Changes the observable object in the store, not a copy. Replacing it by a new object
          // here would leave `store.values` without the text.
          onChangeText: (mobile) => {
            value.content = mobile;
          },
        }}
        rightView={
          <Touchable clickEnable={!isWaiting} hitSlop={10} onPress={() => store.sendCode(value.content)}>
            <Text style={[styles.send, isWaiting && globalStyles.color9]}>
              {isWaiting ? itnFormat('verifyCodeFmt', { num: secondsLeft }) : itnFormat('getVerifyCode')}
            </Text>
          </Touchable>
        }
      />
      <UnderlineInputView
        inputType="smsCode"
        leftView={<Picture source={globalImages.module_h5_code} style={styles.icon} />}
        inputProps={{
          placeholder: '请输入手机验证码',
          accessibilityLabel: '手机验证码',
          autoComplete: 'one-time-code',
          value: value.code,
          // `emptyValue` creates `code` as an empty string for mobile fields only, so the input
          // has a value from the start.
          onChangeText: (code) => {
            value.code = code;
          },
        }}
      />
    </>
  );
});

/**
 * Serves `Input` and `Textarea`. A short text stands beside its label in one row, a long one below
 * it.
 */
const TextField = observer(({ field: { title, type }, value }: FieldProps) => {
  const isLong = type === LandingTypeEnum.Textarea;
  return (
    <View style={[styles.field, !isLong && globalStyles.rowItemCenter]}>
      <Text style={styles.label}>{title}</Text>
      <TextInput
        multiline={isLong}
        accessibilityLabel={title}
        placeholder="请输入"
        placeholderTextColor={globalColors.supportColor}
        value={value.content}
        style={isLong ? styles.area : styles.input}
        onChangeText={(text) => {
          value.content = text;
        }}
      />
    </View>
  );
});

/** Slides up over a landing page: what the school wants to know of its visitor. */
export const LandingForm = observer(({ store }: { store: LandingStore }) => (
  <BottomSheet
    onClose={() => closeModal()}
    button={{ text: store.button, isBusy: store.sending.isRunning, onPress: () => store.submit() }}
  >
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.fields}>
      {store.fields.map((field, index) => {
        // The variable needs its capital letter: JSX takes a lower-case name for a built-in
        // element. Types outside the enum do not get here, as `load` filters them out.
        const Field = field.type === LandingTypeEnum.Mobile ? MobileField : TextField;
        // Fields and values belong together by index, and `faultIn` relies on that too. Sorting or
        // filtering one list alone would put an answer under the wrong question.
        return <Field key={field.id} store={store} field={field} value={store.values[index]} />;
      })}
    </ScrollView>
  </BottomSheet>
));

const styles = StyleSheet.create({
  fields: { paddingHorizontal: 17, paddingBottom: 20, gap: 12 },
  icon: { width: 18, height: 18, marginRight: 10 },
  send: { fontSize: 14, color: globalColors.mainColor },
  field: { borderBottomWidth: 1, borderColor: '#ccc' },
  label: { minWidth: 70, lineHeight: 40, fontSize: 15, color: globalColors.titleColor },
  input: { flex: 1, minWidth: 0, height: 40, fontSize: 15, color: globalColors.titleColor },
  area: { height: 69, marginBottom: 8, fontSize: 15, textAlignVertical: 'top', color: globalColors.titleColor },
});
