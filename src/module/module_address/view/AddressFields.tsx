/*
 * Draws the fields for a recipient and a place, and passes each change straight to the store. The
 * values shown come back from the store, so a field changes on screen only once its setter has
 * run. The component neither loads nor saves; further fields come in as `children` and scroll
 * along with the rest.
 */
import { MeantInput, StyleSheet, Text, TextInput } from '@common/ui';
import { AreaSelect } from '@common/view/form/AreaSelect';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import type { AddressInputStore } from '../store/AddressInputStore';

/**
 * A row with a label before any kind of input. It is exported so that further fields look like the
 * ones here.
 */
export const Field = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.field}>
    <Text style={styles.label}>{label}</Text>
    {children}
  </View>
);

/** What stands before the fields, and in them while they are empty. */
const usualTexts = {
  name: '姓名',
  nameHint: '必填，最多输入25个汉字',
  area: '地址信息',
  streetHint: '请输入详细地址，如道路、门牌号、校区、楼栋数、单元等',
};

interface AddressFieldsProps {
  /**
   * The base store is enough, so the fields also work for a form that does not save as
   * `AddressEditStore` does.
   */
  store: AddressInputStore;
  /**
   * Replaces the usual texts as a whole: other texts have to bring all four.
   */
  texts?: typeof usualTexts;
  /** Further fields. */
  children?: ReactNode;
}

/** Who gets something, and where. */
export const AddressFields = observer(({ store, texts = usualTexts, children }: AddressFieldsProps) => {
  // `areaFullname` is read inside the observer, as are the fields of `bean` below; that is what
  // draws the form again when they change.
  const { bean, areaFullname } = store;
  // With `handled`, a press on something inside the list works at once while the keyboard is open,
  // instead of only closing it. While no area is chosen, the hint stands in its place in the paler
  // colour.
  return (
    <ScrollView style={globalStyles.flex} keyboardShouldPersistTaps="handled">
      <Field label={texts.name}>
        <MeantInput
          meaning="name"
          accessibilityLabel={texts.name}
          placeholder={texts.nameHint}
          style={styles.input}
          value={bean.user_name}
          onChangeText={(name) => store.setUserName(name)}
        />
      </Field>
      <Field label="手机号">
        <MeantInput
          meaning="mobileOrOther"
          accessibilityLabel="手机号"
          keyboardType="numeric"
          placeholder="请输入手机号"
          style={styles.input}
          value={bean.mobile}
          onChangeText={(mobile) => store.setMobile(mobile)}
        />
      </Field>
      <Field label={texts.area}>
        <View style={globalStyles.flex}>
          <AreaSelect onChange={(area) => store.setArea(area)}>
            <Text style={[styles.area, !areaFullname && styles.missing]}>{areaFullname || '请选择省/市/区/街道'}</Text>
          </AreaSelect>
        </View>
      </Field>
      <Field label="详细地址">
        <TextInput
          accessibilityLabel="详细地址"
          multiline
          numberOfLines={3}
          placeholder={texts.streetHint}
          style={[styles.input, styles.street]}
          value={bean.address}
          onChangeText={(address) => store.setAddress(address)}
        />
      </Field>
      {children}
    </ScrollView>
  );
});

/**
 * The label stays at the top, beside the first line, when the input next to it is tall. `street`
 * has room for its three lines: 3 × 21 plus a padding of 12 above and below makes 87 of the 88.
 * `minWidth: 0` lets an input become narrower than its content, so that it does not push out of
 * the row.
 */
const styles = StyleSheet.create({
  field: {
    minHeight: 50,
    paddingHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 0.5,
    borderColor: globalColors.splitLine,
    backgroundColor: 'white',
  },
  label: {
    minWidth: 75,
    marginTop: 14,
    marginRight: 10,
    alignSelf: 'flex-start',
    fontSize: 15,
    color: globalColors.titleColor,
  },
  input: { flex: 1, minWidth: 0, paddingVertical: 12, fontSize: 15, color: globalColors.titleColor },
  area: { paddingVertical: 14, fontSize: 15, color: globalColors.titleColor },
  missing: { color: '#BBBBBB' },
  street: { height: 88, lineHeight: 21, textAlignVertical: 'top' },
});
