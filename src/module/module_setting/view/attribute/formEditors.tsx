/*
 * Gives each kind of attribute an editor that changes the answer where it stands. The editors draw
 * `attribute.given` and report partial changes through `onChange`; the parent has to merge each
 * change and pass the attribute down again, or the fields keep showing the old answer. Choices and
 * dates come from `sharedEditors`, and the other kinds are added here.
 */
import { AttrTypeEnum as Kind } from '@common/enum/CommonEnums';
import { MeantInput, type MeantInputProps, StyleSheet, TextInput } from '@common/ui';
import { SettingItem } from '@common/view/bar/SettingItem';
import { AreaSelect } from '@common/view/form/AreaSelect';
import { type ComponentType, useState } from 'react';
import { View } from 'react-native';
import { attributeKinds } from '../../store/attributeValue';
import { maxPictures, PictureUploader } from './PictureUploader';
import { Caption, type EditorProps, sharedEditors, TimeRows } from './sharedEditors';

interface InputRowProps extends Pick<MeantInputProps, 'meaning'> {
  title: string;
  value: string;
  onChange(text: string): void;
}

export const InputRow = ({ title, value, onChange, meaning }: InputRowProps) => (
  <SettingItem
    isShowSplitLine
    isShowRightArrow={false}
    title={title}
    rightView={
      <MeantInput
        meaning={meaning}
        accessibilityLabel={title}
        value={value}
        placeholder="请输入"
        placeholderTextColor="#b3b3b3"
        style={styles.input}
        onChangeText={onChange}
      />
    }
  />
);

/**
 * There is no visible title here: `title` only labels the field for a screen reader, so a caller
 * that needs one on the page puts a `Caption` above.
 */
const LongInput = ({ title, hint, value, onChange }: InputRowProps & { hint: string }) => (
  <View style={styles.block}>
    <TextInput
      multiline
      accessibilityLabel={title}
      value={value}
      placeholder={hint}
      placeholderTextColor="#b3b3b3"
      style={styles.long}
      onChangeText={onChange}
    />
  </View>
);

/**
 * Serves the single text and the identity number alike. The table of kinds gives a `meaning` to
 * the identity number alone, so a single text is taken just as it is typed.
 */
const LineEditor = ({ attribute, onChange }: EditorProps) => (
  <InputRow
    meaning={attributeKinds[attribute.type].meaning}
    title={attribute.attr}
    value={attribute.given.text}
    onChange={(text) => onChange({ text })}
  />
);

const TextEditor = ({ attribute, onChange }: EditorProps) => (
  <>
    <Caption title={attribute.attr} />
    <LongInput
      title={attribute.attr}
      hint="请输入"
      value={attribute.given.text}
      onChange={(text) => onChange({ text })}
    />
  </>
);

function AddressEditor({ attribute, onChange }: EditorProps) {
  // `place` takes whatever else the answer holds, not the three ids alone, so it should not be
  // passed on as a whole.
  const { areaName, address, ...place } = attribute.given;
  /** What the server has left out. */
  const [knownName, setKnownName] = useState('');
  // The name in the answer comes first, then the one that `AreaSelect` reports through
  // `initFullName`, and the prompt last. The reported name stays in local state and does not go to
  // `onChange`, so looking it up does not alter the answer.
  const area = areaName || knownName || '请选择';
  // Choosing an area reports its three ids and its name in one change, so that the name shown
  // belongs to the ids that are sent. The street is reported apart and leaves them as they are.
  return (
    <>
      <Caption title={attribute.attr} />
      <AreaSelect
        accessibilityLabel={`${attribute.attr} ${area}`}
        provinceId={place.province_id}
        cityId={place.city_id}
        districtId={place.district_id}
        initFullName={setKnownName}
        onChange={({ provinceId, cityId, districtId, fullName }) =>
          onChange({ province_id: provinceId, city_id: cityId, district_id: districtId, areaName: fullName })
        }
      >
        <SettingItem isShowSplitLine title={area} />
      </AreaSelect>
      <LongInput
        title={`${attribute.attr}的详情`}
        hint="请输入详情地址"
        value={address}
        onChange={(text) => onChange({ address: text })}
      />
    </>
  );
}

/**
 * The caption sets the pictures in the answer against the limit of the kind: two of several give
 * `2张/9`, a single one still missing gives `0张/1`. `upload` is the object from the answer itself,
 * so the holder of the attribute can reach the same one.
 */
const PicturesEditor = ({ attribute: { attr, type, given }, onChange }: EditorProps) => (
  <>
    <Caption title={attr} count={`${given.images.length}张/${maxPictures(type)}`} />
    <View style={styles.block}>
      <PictureUploader
        kind={type}
        images={given.images}
        upload={given.upload}
        onChange={(images) => onChange({ images })}
      />
    </View>
  </>
);

/** For a form whose answers are sent together: everything is filled in where it stands. */
export const formEditors: Record<Kind, ComponentType<EditorProps>> = {
  ...sharedEditors,
  [Kind.SINGLE_TEXT]: LineEditor,
  [Kind.ID_CARD]: LineEditor,
  [Kind.MULTI_TEXT]: TextEditor,
  [Kind.ADDRESS]: AddressEditor,
  [Kind.TIME_RANGE]: TimeRows,
  [Kind.SINGLE_IMAGE]: PicturesEditor,
  [Kind.MULTI_IMAGE]: PicturesEditor,
};

const styles = StyleSheet.create({
  input: { width: 200, textAlign: 'right', fontSize: 14, color: globalColors.titleColor },
  block: { paddingHorizontal: 15, paddingBottom: 15, backgroundColor: 'white' },
  long: {
    minHeight: 60,
    padding: 10,
    borderRadius: 6,
    fontSize: 14,
    textAlignVertical: 'top',
    color: globalColors.titleColor,
    backgroundColor: globalColors.backgroundColor,
  },
});
