import { formatDate } from '@common/helper/date';
import { usePageStore } from '@common/helper/usePageStore';
import { ImageExt, StyleSheet } from '@common/ui';
import { FooterButton } from '@common/view/bar/FooterButton';
import { SettingItem } from '@common/view/bar/SettingItem';
import { AreaSelect } from '@common/view/form/AreaSelect';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { ImageAlertPicker } from '@common/view/upload/ImageAlertPicker';
import { Sex, sexOptions } from '@feature/setting/bean/SexKey';
import { formEditors, InputRow } from '@feature/setting/view/attribute/formEditors';
import { chooseOne } from '@feature/setting/view/choicePopups';
import { DayRow, dayOf } from '@feature/setting/view/DayRow';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { CollectUserInfoStore, type LocalCity } from '../store/CollectUserInfoStore';

type Row = (store: CollectUserInfoStore) => ReactNode;

const userValue = ({ fixed }: CollectUserInfoStore, key: string) => fixed[key].user_value;

/** The fields that every profile has, in their order. The school asks for some of them. */
const rows: Record<string, Row> = {
  avatar: (store) => (
    <SettingItem
      title="头像"
      rightView={
        <ImageExt
          source={{ uri: String(userValue(store, 'avatar')) }}
          accessibilityLabel="头像"
          style={styles.avatar}
        />
      }
      onPress={() =>
        void showBottomModal(
          <ImageAlertPicker uploaderSuccess={([picture]) => store.setFixedAttr('avatar', picture.path)} />,
        )
      }
    />
  ),
  nickname: (store) => (
    <InputRow
      title="昵称"
      value={String(userValue(store, 'nickname'))}
      onChange={(text) => store.setFixedAttr('nickname', text)}
    />
  ),
  sex: (store) => (
    <SettingItem
      isShowSplitLine
      title="性别"
      rightText={userValue(store, 'sex') === '' ? '' : Sex[Number(userValue(store, 'sex'))]}
      onPress={() =>
        chooseOne({
          data: sexOptions,
          value: Number(userValue(store, 'sex')),
          onChoose: (sex) => store.setFixedAttr('sex', sex),
        })
      }
    />
  ),
  birthday: (store) => (
    <DayRow
      title="出生日期"
      day={dayOf(String(userValue(store, 'birthday')))}
      maxDate={new Date()}
      onChoose={(day) => store.setFixedAttr('birthday', formatDate(day * 1000, 'yyyy-MM-dd'))}
    />
  ),
  local_city: (store) => <CityRow store={store} />,
};

const CityRow = ({ store }: { store: CollectUserInfoStore }) => {
  const city = (userValue(store, 'local_city') || {}) as Partial<LocalCity>;
  return (
    <AreaSelect
      provinceId={city.province_id}
      cityId={city.city_id}
      districtId={city.district_id}
      onChange={({ provinceId, cityId, districtId, fullName }) =>
        store.setFixedAttr('local_city', {
          province_id: provinceId,
          city_id: cityId,
          district_id: districtId,
          province_name: fullName,
        })
      }
    >
      <SettingItem
        isShowSplitLine
        clickEnable={false}
        title="所在城市"
        rightText={[city.province_name, city.city_name, city.district_name].join('') || '请选择'}
      />
    </AreaSelect>
  );
};

/** The profile that a school wants before a new login counts. */
export const CollectUserInfoScreen = () => {
  const store = usePageStore(() => new CollectUserInfoStore());
  return wrapWithSafe(
    <LoadDataContainerView onFetch={() => store.load()}>
      <Form store={store} />
    </LoadDataContainerView>,
  );
};

const Form = observer(({ store }: { store: CollectUserInfoStore }) => (
  <ScrollView showsVerticalScrollIndicator={false} keyboardShouldPersistTaps="handled">
    {Object.entries(rows).map(([key, Row]) => key in store.fixed && <Fixed key={key} draw={Row} store={store} />)}
    {store.attrList.map((attribute) => {
      const Editor = formEditors[attribute.type];
      return (
        <Editor
          key={attribute.id}
          attribute={attribute}
          onChange={(change) => store.setAttribute(attribute.id, change)}
        />
      );
    })}
    <FooterButton title="完成" style={styles.footer} onSubmit={() => store.setUserAttr()} />
  </ScrollView>
));

const Fixed = observer(({ draw, store }: { draw: Row; store: CollectUserInfoStore }) => <>{draw(store)}</>);

const styles = StyleSheet.create({
  avatar: { width: 38, height: 38, borderRadius: 19 },
  footer: { marginVertical: 20, backgroundColor: 'transparent', boxShadow: 'none' },
});
