/*
 * Edits a single value of the profile: the nickname, a text attribute or an address attribute. The
 * store is loaded through `loadOnce`, then `Editor` picks one of three forms by `type` and `id`.
 * Each of them keeps a draft in its own state and hands `Form` a `save` that passes the draft to
 * the store. `Form` does what they share: it shows the running save, leaves after a success and
 * reports a failure.
 */
import { AttrTypeEnum } from '@common/enum/CommonEnums';
import { showFailure } from '@common/helper/failure/showFailure';
import { notePage } from '@common/helper/page/notePage';
import { Once } from '@common/helper/send/Once';
import type { RouteParams, ScreenProps } from '@common/navigation/routes';
import { MeantInput, StyleSheet, TextInput } from '@common/ui';
import { FooterButton } from '@common/view/bar/FooterButton';
import { AreaSelect } from '@common/view/form/AreaSelect';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { EmptyStateView } from '@common/view/state/EmptyStateView';
import { observer } from 'mobx-react-lite';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { SettingApi } from '../api/SettingApi';
import { type Attribute, attributeKinds } from '../store/attributeValue';
import { personalInfoStore as store } from '../store/PersonalInfoStore';
import { ValueRow } from '../view/ValueRow';

/** Changes one text of the profile. */
export const SetInfoScreen = (screen: ScreenProps<'setInfo'>) =>
  wrapWithSafe(
    <>
      <HeaderView title={'setInfo'.itn()} />
      <LoadDataContainerView onFetch={() => store.loadOnce()}>
        <Editor {...globalRouter.getParams(screen)} />
      </LoadDataContainerView>
    </>,
  );

/**
 * Both parameters can be missing, hence `Partial`. The order of the checks matters: a nickname
 * comes without an attribute, so it has to be dealt with before a missing attribute leads to the
 * empty state.
 */
const Editor = observer(({ type, id }: Partial<RouteParams['setInfo']>) => {
  const { info, attributes } = store.profile;
  const attribute = attributes.find((known) => known.id === id);
  // Of another user nothing stays in the form.
  if (type === 'nickname') return <NicknameEditor key={info.id} saved={info.nickname} />;
  // Covers a missing `id` as well as one that the profile does not know.
  if (!attribute) return <EmptyStateView />;
  // Only `address` gets the form with an area; a missing `type` with a known attribute ends up in
  // the text form.
  return type === 'address' ? (
    <AddressEditor key={info.id} attribute={attribute} />
  ) : (
    <TextEditor key={info.id} attribute={attribute} />
  );
});

/**
 * `save` has to return a promise that rejects on failure, because only then does the screen stay
 * open with the draft. It comes new with each render of the form around it, so a press sends what
 * has been typed by then.
 */
const Form = observer(({ children, save }: { children: ReactNode; save(): Promise<unknown> }) => {
  const [sending] = useState(() => new Once());
  const saveAndLeave = async () => {
    // Asked again once the save is over: a user who went elsewhere meanwhile is not sent back from
    // there.
    const isHere = notePage();
    await save();
    if (isHere()) globalRouter.goBack();
  };
  return (
    <>
      <View style={styles.form}>{children}</View>
      <FooterButton
        title="保存"
        isBusy={sending.isRunning}
        style={styles.footer}
        onSubmit={() => void sending.run(saveAndLeave).catch(showFailure)}
      />
    </>
  );
});

function NicknameEditor({ saved }: { saved: string }) {
  // `saved` counts for the first render only, so a later change in the store does not overwrite
  // what is being typed. Another user's name gets in through the `key`, which mounts a new form.
  const [nickname, setNickname] = useState(saved);
  return (
    <Form save={() => store.changeInfo({ nickname }, () => SettingApi.setNickName(nickname))}>
      <TextInput
        accessibilityLabel="昵称"
        value={nickname}
        placeholder="请输入昵称"
        placeholderTextColor={globalColors.supportColor}
        style={styles.line}
        onChangeText={setNickname}
      />
    </Form>
  );
}

/**
 * Serves short and long texts alike. `MULTI_TEXT` gets several lines and the higher box, but the
 * limit of 300 characters holds for both, and both are saved as `{ text }`.
 */
function TextEditor({ attribute }: { attribute: Attribute }) {
  const [text, setText] = useState(attribute.given.text);
  const isLong = attribute.type === AttrTypeEnum.MULTI_TEXT;
  return (
    <Form save={() => store.changeAnswer(attribute.id, { text })}>
      <MeantInput
        meaning={attributeKinds[attribute.type].meaning}
        accessibilityLabel={attribute.attr}
        multiline={isLong}
        maxLength={300}
        value={text}
        placeholder={`请输入${attribute.attr}`}
        placeholderTextColor={globalColors.supportColor}
        style={isLong ? styles.text : styles.line}
        onChangeText={setText}
      />
    </Form>
  );
}

/**
 * Keeps the whole answer as its draft, not just a text, because the area and the details are saved
 * together. Each input spreads `place` before setting its own fields: choosing another district
 * changes the three ids and `areaName`, while the typed `address` stays.
 */
function AddressEditor({ attribute }: { attribute: Attribute }) {
  const [place, setPlace] = useState(attribute.given);
  return (
    <Form save={() => store.changeAnswer(attribute.id, place)}>
      <AreaSelect
        provinceId={place.province_id}
        cityId={place.city_id}
        districtId={place.district_id}
        onChange={({ provinceId, cityId, districtId, fullName }) =>
          setPlace({ ...place, province_id: provinceId, city_id: cityId, district_id: districtId, areaName: fullName })
        }
      >
        <ValueRow title="地址" value={place.areaName} />
      </AreaSelect>
      <TextInput
        multiline
        accessibilityLabel="地址详情"
        value={place.address}
        placeholder="请输入地址详情"
        placeholderTextColor={globalColors.supportColor}
        style={styles.text}
        onChangeText={(address) => setPlace({ ...place, address })}
      />
    </Form>
  );
}

/**
 * `line` is for inputs of one line and `text` for those of several. Android centres the content of
 * a high input, so `textAlignVertical` moves it to the top.
 */
const styles = StyleSheet.create({
  form: { marginTop: 10, backgroundColor: 'white' },
  line: { height: 44, paddingHorizontal: 15, fontSize: 15, color: globalColors.titleColor },
  text: { height: 145, padding: 15, fontSize: 15, textAlignVertical: 'top', color: globalColors.titleColor },
  footer: { marginTop: 20, backgroundColor: 'transparent', boxShadow: 'none' },
});
