/*
 * Draws the profile form from what the store has loaded. The fixed fields come first, in the order
 * of `rows` and only where `store.fixed` has their key; the school's own attributes follow, with
 * an editor chosen by their type. Edits go back through `setFixedAttr` and `setAttribute`, and the
 * button at the end calls `setUserAttr`. The load container stands around the form and fetches
 * through `store.load`.
 */
import { usePageStore } from '@common/helper/page/usePageStore';
import { ImageExt, StyleSheet } from '@common/ui';
import { FooterButton } from '@common/view/bar/FooterButton';
import { SettingItem } from '@common/view/bar/SettingItem';
import { today } from '@common/view/calendar/days';
import { AreaSelect } from '@common/view/form/AreaSelect';
import { type LoadDataContainerRef, LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { ImageAlertPicker } from '@common/view/upload/ImageAlertPicker';
import { sexOptions } from '@feature/setting/bean/SexKey';
import { formEditors, InputRow } from '@feature/setting/view/attribute/formEditors';
import { chooseOne } from '@feature/setting/view/choicePopups';
import { DayRow } from '@feature/setting/view/DayRow';
import { ValueRow } from '@feature/setting/view/ValueRow';
import { observer } from 'mobx-react-lite';
import { type ReactNode, useRef } from 'react';
import { ScrollView } from 'react-native';
import { CollectUserInfoStore, type LocalCity } from '../store/CollectUserInfoStore';
import { useReturnFromMemory } from '../view/useReturnFromMemory';

/**
 * A plain function and not a component: `Fixed` calls it while drawing, so that its observer notes
 * which values of the store it reads.
 */
type Row = (store: CollectUserInfoStore) => ReactNode;

/**
 * Meant for keys that are in `fixed`, as the entry is read without a check. Numbers become text,
 * so 1 gives '1'.
 */
const textOf = ({ fixed }: CollectUserInfoStore, key: string) => String(fixed[key].user_value);

/**
 * The picker reports a list, of which the first picture counts. Its path becomes the value that
 * the avatar row shows.
 */
const choosePicture = (store: CollectUserInfoStore) =>
  void showBottomModal(
    <ImageAlertPicker uploaderSuccess={([picture]) => store.setFixedAttr('avatar', picture.path)} />,
  );

/** The fields that every profile has, in their order. The school asks for some of them. */
const rows: Record<string, Row> = {
  avatar: (store) => (
    <SettingItem
      title="头像"
      rightView={<ImageExt source={{ uri: textOf(store, 'avatar') }} accessibilityLabel="头像" style={styles.avatar} />}
      onPress={() => choosePicture(store)}
    />
  ),
  nickname: (store) => (
    <InputRow
      title="昵称"
      value={textOf(store, 'nickname')}
      onChange={(text) => store.setFixedAttr('nickname', text)}
    />
  ),
  // Compared as text, so it does not matter whether the stored value is 1 or '1'. Without a match
  // the row has no label.
  sex: (store) => (
    <ValueRow
      title="性别"
      value={sexOptions.find(({ value }) => String(value) === textOf(store, 'sex'))?.label}
      hint=""
      onPress={() =>
        chooseOne({
          data: sexOptions,
          value: Number(textOf(store, 'sex')),
          onChoose: (sex) => store.setFixedAttr('sex', sex),
        })
      }
    />
  ),
  // `today()` is called when the row is drawn, so the last day is not fixed at the time the module
  // loads.
  birthday: (store) => (
    <DayRow
      title="出生日期"
      day={textOf(store, 'birthday')}
      start="2020-01-01"
      last={today()}
      onChoose={(day) => store.setFixedAttr('birthday', day)}
    />
  ),
  // `CityRow` is declared further down; that works because this function does not run before a row
  // is drawn.
  local_city: (store) => <CityRow store={store} />,
};

/**
 * A choice puts the full name into `province_name` and leaves out the names of city and district.
 * The row joins all three, so separate names and a fresh choice both read as one text, while
 * filling the other two as well would repeat them.
 */
const CityRow = observer(({ store }: { store: CollectUserInfoStore }) => {
  // An unset value, such as null or an empty text, becomes an empty object, so that the ids and
  // names below read as undefined.
  const city = (store.fixed.local_city.user_value || {}) as Partial<LocalCity>;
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
      <ValueRow title="所在城市" value={[city.province_name, city.city_name, city.district_name].join('')} />
    </AreaSelect>
  );
});

/**
 * Made outside the component, so the container gets the same object on every draw.
 */
const login = { title: '登录/注册', open: () => globalRouter.popToRoute('login') };

/** The profile that a school wants before a new login counts. */
export const CollectUserInfoScreen = () => {
  const store = usePageStore(() => new CollectUserInfoStore());
  // Gives access to the container's `loadData`, so that a page brought back from memory fetches
  // its data again. It is null until the container is mounted, hence the `?.` below.
  const container = useRef<LoadDataContainerRef>(null);
  useReturnFromMemory(() => container.current?.loadData());
  return wrapWithBottomSafe(
    <LoadDataContainerView ref={container} onFetch={() => store.load()} otherWay={login}>
      <Form store={store} />
    </LoadDataContainerView>,
  );
};

/**
 * The presence of the key decides, not its value, so a field that is still empty gets its row too.
 */
const Form = observer(({ store }: { store: CollectUserInfoStore }) => (
  <ScrollView showsVerticalScrollIndicator={false} keyboardShouldPersistTaps="handled">
    {Object.entries(rows).map(([key, Row]) => key in store.fixed && <Fixed key={key} draw={Row} store={store} />)}
    {store.attrList.map((attribute) => {
      // The capital letter matters: JSX would take a lower-case name for a built-in element and
      // not for this variable.
      const Editor = formEditors[attribute.type];
      return (
        <Editor
          key={attribute.id}
          attribute={attribute}
          onChange={(change) => store.setAttribute(attribute.id, change)}
        />
      );
    })}
    <FooterButton
      title="完成"
      isBusy={store.sending.isRunning}
      style={styles.footer}
      onSubmit={() => store.setUserAttr()}
    />
  </ScrollView>
));

/**
 * Calling `draw` inside an observer of its own lets a changed value redraw its row without the
 * whole form.
 */
const Fixed = observer(({ draw, store }: { draw: Row; store: CollectUserInfoStore }) => <>{draw(store)}</>);

const styles = StyleSheet.create({
  avatar: { width: 38, height: 38, borderRadius: 19 },
  footer: { marginVertical: 20, backgroundColor: 'transparent', boxShadow: 'none' },
});
