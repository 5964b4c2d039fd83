import { formatDate } from '@common/helper/date';
import { ImageExt, StyleSheet } from '@common/ui';
import { SettingItem } from '@common/view/bar/SettingItem';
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
import { DayRow, dayOf } from '../view/DayRow';

const choosePicture = () =>
  void showBottomModal(
    <ImageAlertPicker uploaderSuccess={([picture]) => void store.save(() => SettingApi.setAvatar(picture.path))} />,
  );

/** Everything that the school knows of the user, to be changed here. */
export const PersonalInfoScreen = () =>
  wrapWithSafe(
    <>
      <HeaderView title={'personalInformation'.itn()} />
      <LoadDataContainerView refreshKeys={PersonalInfoKey} onFetch={() => store.load()}>
        <Profile />
      </LoadDataContainerView>
    </>,
  );

const Profile = observer(() => {
  const { avatar, nickname, mobile, origin_school_name, sex, birthday, ...info } = store.userInfo;
  return (
    <ScrollView showsVerticalScrollIndicator={false}>
      <SettingItem
        title="头像"
        rightView={<ImageExt source={{ uri: avatar }} accessibilityLabel="头像" style={styles.avatar} />}
        onPress={choosePicture}
      />
      <SettingItem
        isShowSplitLine
        title="昵称"
        rightText={nickname}
        onPress={() => globalRouter.push('setInfo', { type: 'nickname' })}
      />
      <SettingItem isShowSplitLine isShowRightArrow={false} title="手机号" rightText={mobile} />
      <SettingItem isShowSplitLine isShowRightArrow={false} title="所属校区" rightText={origin_school_name} />
      <SettingItem
        isShowSplitLine
        title="性别"
        rightText={Sex[sex]}
        onPress={() =>
          chooseOne({ data: sexOptions, value: sex, onChoose: (chosen) => store.save(() => SettingApi.setSex(chosen)) })
        }
      />
      <DayRow
        title="出生日期"
        day={dayOf(birthday)}
        maxDate={new Date()}
        onChoose={(day) => store.save(() => SettingApi.setBirthDay(formatDate(day * 1000, 'yyyy-MM-dd')))}
      />
      <AreaSelect
        provinceId={info.province_id}
        cityId={info.city_id}
        districtId={info.district_id}
        onChange={({ provinceId, cityId, districtId }) =>
          store.save(() => SettingApi.setAddress(cityId, districtId, provinceId))
        }
      >
        <SettingItem
          isShowSplitLine
          clickEnable={false}
          title="所在城市"
          rightText={[info.province_name, info.city_name, info.district_name].join('') || '请选择'}
        />
      </AreaSelect>
      {store.attrList.map((attribute) => {
        const Editor = profileEditors[attribute.type];
        return (
          <Editor
            key={attribute.id}
            attribute={attribute}
            onChange={(change) => store.saveAttribute(attribute, change)}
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
