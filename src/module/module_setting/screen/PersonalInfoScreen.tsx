/*
 * Shows the user's profile row by row and saves each change at once. LoadDataContainerView has the
 * store loaded, and `Profile` draws what `store.profile` holds. A change goes back to the store,
 * through `changeInfo` for the fixed fields and `changeAnswer` for the attributes, and the rows
 * are redrawn from there. The nickname and the last row open other screens instead.
 */
import type { UserInfoBean } from '@common/account/UserInfoBean';
import { showFailure } from '@common/helper/failure/showFailure';
import { ImageExt, StyleSheet } from '@common/ui';
import { SettingItem } from '@common/view/bar/SettingItem';
import { today } from '@common/view/calendar/days';
import { AreaSelect } from '@common/view/form/AreaSelect';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { ImageAlertPicker } from '@common/view/upload/ImageAlertPicker';
import { observer } from 'mobx-react-lite';
import { ScrollView } from 'react-native';
import { SettingApi } from '../api/SettingApi';
import { Sex, sexOptions } from '../bean/SexKey';
import { PersonalInfoKey, personalInfoStore as store } from '../store/PersonalInfoStore';
import { profileEditors } from '../view/attribute/profileEditors';
import { chooseOne } from '../view/choicePopups';
import { DayRow } from '../view/DayRow';
import { ValueRow } from '../view/ValueRow';

/**
 * `fields` is what the store is told and `send` what the server is told, so both have to carry the
 * same values. `send` is handed over uncalled, which leaves it to the store when the request
 * starts. Failures end here, as no row waits for the result.
 */
const change = (fields: Partial<UserInfoBean>, send: () => Promise<unknown>) =>
  void store.changeInfo(fields, send).catch(showFailure);

/**
 * Uses the first uploaded picture, so the list must not be empty. The same path goes to the store
 * and to the server.
 */
const choosePicture = () =>
  void showBottomModal(
    <ImageAlertPicker uploaderSuccess={([{ path }]) => change({ avatar: path }, () => SettingApi.setAvatar(path))} />,
  );

/**
 * `birthday` has to have the format of `today()`, because the two are compared as text. It follows
 * that today cannot be saved as a birthday.
 */
function saveBirthday(birthday: string) {
  // Where the picker stands until a user without a birthday turns it.
  if (birthday !== today()) change({ birthday }, () => SettingApi.setBirthDay(birthday));
}

/** Everything that the school knows of the user, to be changed here. */
export const PersonalInfoScreen = () =>
  wrapWithBottomSafe(
    <>
      <HeaderView title={'personalInformation'.itn()} />
      <LoadDataContainerView refreshKeys={PersonalInfoKey} onFetch={() => store.load()}>
        <Profile />
      </LoadDataContainerView>
    </>,
  );

/**
 * Observes the store by itself, so a change redraws the rows but not the header and the container
 * around them.
 */
const Profile = observer(() => {
  // The row of the city joins three names. AreaSelect gives one full name, which is put into
  // `province_name` while the other two are emptied; left as they were, the old city and district
  // would follow the new place.
  const { info, attributes } = store.profile;
  return (
    <ScrollView showsVerticalScrollIndicator={false}>
      <SettingItem
        title="头像"
        rightView={<ImageExt source={{ uri: info.avatar }} accessibilityLabel="头像" style={styles.avatar} />}
        onPress={choosePicture}
      />
      <ValueRow
        title="昵称"
        value={info.nickname}
        hint=""
        onPress={() => globalRouter.push('setInfo', { type: 'nickname' })}
      />
      <ValueRow isShowRightArrow={false} title="手机号" value={info.mobile} hint="" />
      <ValueRow isShowRightArrow={false} title="所属校区" value={info.origin_school_name} hint="" />
      <ValueRow
        title="性别"
        value={Sex[info.sex]}
        onPress={() =>
          chooseOne({
            data: sexOptions,
            value: info.sex,
            // A choice of 1 is stored and sent as 1, and the row then shows `Sex[1]`, which is 女.
            onChoose: (sex) => change({ sex }, () => SettingApi.setSex(sex)),
          })
        }
      />
      <DayRow title="出生日期" day={info.birthday} last={today()} onChoose={saveBirthday} />
      <AreaSelect
        provinceId={info.province_id}
        cityId={info.city_id}
        districtId={info.district_id}
        onChange={({ provinceId: province_id, cityId: city_id, districtId: district_id, fullName }) =>
          change({ province_id, city_id, district_id, province_name: fullName, city_name: '', district_name: '' }, () =>
            SettingApi.setAddress(city_id, district_id, province_id),
          )
        }
      >
        <ValueRow title="所在城市" value={[info.province_name, info.city_name, info.district_name].join('')} />
      </AreaSelect>
      {attributes.map((attribute) => {
        // `profileEditors` needs an entry for each type that occurs, since React cannot render
        // undefined. The capital letter matters: JSX takes a lowercase name for a built-in
        // element.
        const Editor = profileEditors[attribute.type];
        return (
          <Editor
            key={attribute.id}
            attribute={attribute}
            onChange={(answer) => void store.changeAnswer(attribute.id, answer).catch(showFailure)}
          />
        );
      })}
      <SettingItem
        isShowSplitLine
        title="备考意向"
        onPress={() => globalRouter.push('tagScreen', { isshowHeader: true })}
      />
    </ScrollView>
  );
});

const styles = StyleSheet.create({ avatar: { width: 38, height: 38, borderRadius: 19 } });
