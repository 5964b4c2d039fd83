import { AttrTypeEnum } from '@common/enum/CommonEnums';
import type { ScreenProps } from '@common/navigation/routes';
import { StyleSheet, TextInput } from '@common/ui';
import { FooterButton } from '@common/view/bar/FooterButton';
import { SettingItem } from '@common/view/bar/SettingItem';
import { AreaSelect } from '@common/view/form/AreaSelect';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { SettingApi } from '../api/SettingApi';
import type { Attribute } from '../store/attributeValue';
import { personalInfoStore as store } from '../store/PersonalInfoStore';

const leave = () => globalRouter.goBack();

/** Changes one text of the profile. */
export function SetInfoScreen(screen: ScreenProps<'setInfo'>) {
  const { type, id } = globalRouter.getParams(screen);
  return wrapWithSafe(
    <>
      <HeaderView title={'setInfo'.itn()} />
      <LoadDataContainerView onFetch={() => store.loadOnce()}>
        <Editor type={type} attribute={store.attrList.find((known) => known.id === id)} />
      </LoadDataContainerView>
    </>,
  );
}

function Editor({ type, attribute }: { type?: string; attribute?: Attribute }) {
  if (type === 'nickname') return <NicknameEditor />;
  if (!attribute) return null;
  return type === 'address' ? <AddressEditor attribute={attribute} /> : <TextEditor attribute={attribute} />;
}

const Form = ({ children, onSave }: { children: ReactNode; onSave(): void }) => (
  <>
    <View style={styles.form}>{children}</View>
    <FooterButton title="保存" style={styles.footer} onSubmit={onSave} />
  </>
);

function NicknameEditor() {
  const [name, setName] = useState(store.userInfo.nickname);
  return (
    <Form onSave={() => store.save(() => SettingApi.setNickName(name), leave)}>
      <TextInput
        accessibilityLabel="昵称"
        value={name}
        placeholder="请输入昵称"
        placeholderTextColor={globalColors.supportColor}
        style={styles.line}
        onChangeText={setName}
      />
    </Form>
  );
}

function TextEditor({ attribute }: { attribute: Attribute }) {
  const [text, setText] = useState(attribute.given.text);
  const isLong = attribute.type === AttrTypeEnum.MULTI_TEXT;
  return (
    <Form onSave={() => store.saveAttribute(attribute, { text }, leave)}>
      <TextInput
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

function AddressEditor({ attribute }: { attribute: Attribute }) {
  const [place, setPlace] = useState(attribute.given);
  return (
    <Form onSave={() => store.saveAttribute(attribute, place, leave)}>
      <AreaSelect
        provinceId={attribute.given.province_id}
        cityId={attribute.given.city_id}
        districtId={attribute.given.district_id}
        onChange={({ provinceId, cityId, districtId, fullName }) =>
          setPlace({ ...place, province_id: provinceId, city_id: cityId, district_id: districtId, areaName: fullName })
        }
      >
        <SettingItem clickEnable={false} title="地址" rightText={place.areaName || '请选择'} />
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

const styles = StyleSheet.create({
  form: { marginTop: 10, backgroundColor: 'white' },
  line: { height: 44, paddingHorizontal: 15, fontSize: 15, color: globalColors.titleColor },
  text: { height: 145, padding: 15, fontSize: 15, textAlignVertical: 'top', color: globalColors.titleColor },
  footer: { marginTop: 20, backgroundColor: 'transparent', boxShadow: 'none' },
});
