/*
 * Shows the prizes passed in and, below them, a form for one delivery address. The form has no
 * state of its own: each input reads its value from a PrizeAddressStore and writes changes back
 * through a setter, and the observer draws the new value. The save button submits the same store
 * and is busy while saving runs.
 */
import { MeantInput, Picture, StyleSheet, Text, TextInput } from '@common/ui';
import { AreaSelect } from '@common/view/form/AreaSelect';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';
import { type MyPrize, PrizeKind } from '../api/LuckApi';
import { PrizeAddressStore } from '../store/PrizeAddressStore';
import { CampaignPicture, PictureButton } from './CampaignPicture';

/** Only the last of the things that were won is sent. */
const toSend = (prizes: MyPrize[]) => prizes.filter(({ price_type }) => price_type === PrizeKind.GOODS).at(-1)?.id ?? 0;

/** What the user has won, and where to send it. */
export const StudyBeginMyPrizesModal = observer(({ data }: { data: MyPrize[] }) => {
  // The address belongs to a single prize, chosen once when the modal mounts. With goods of the
  // ids 4 and 9, in this order, it is 9; coupons and other kinds are passed over. Without goods,
  // or with an empty list, the id is 0, and the form is shown all the same.
  const [store] = useState(() => new PrizeAddressStore(toSend(data), '保存成功'));
  // Read during the render, so that the observer notices changes. An empty areaFullname brings up
  // the hint in the paler colour of a placeholder, since the area is a plain Text and has none
  // itself.
  const { bean, areaFullname } = store;
  return (
    <CampaignPicture source={globalImages.module_Project_StudyBegin2023_MypriceBG} style={styles.card}>
      <View style={styles.prizes}>
        {data.map(({ id, price_image, price_name }) => (
          <View key={id} style={styles.prize}>
            <Picture source={{ uri: price_image }} style={styles.picture} />
            <Text numberOfLines={1} style={styles.text}>
              {price_name}
            </Text>
          </View>
        ))}
      </View>
      <Text style={[styles.text, styles.heading]}>填写地址</Text>
      <View style={styles.line}>
        <Text style={[styles.text, styles.label]}>姓名</Text>
        <MeantInput
          meaning="name"
          accessibilityLabel="姓名"
          placeholder="收件人"
          style={[styles.field, styles.name]}
          value={bean.user_name}
          onChangeText={(name) => store.setUserName(name)}
        />
        <Text style={[styles.text, styles.mobileLabel]}>手机号</Text>
        <MeantInput
          meaning="mobileOrOther"
          accessibilityLabel="手机号"
          keyboardType="numeric"
          placeholder="输入手机号"
          style={[styles.field, styles.mobile]}
          value={bean.mobile}
          onChangeText={(mobile) => store.setMobile(mobile)}
        />
      </View>
      <View style={styles.line}>
        <Text style={[styles.text, styles.label]}>地址</Text>
        <View style={styles.wide}>
          <AreaSelect onChange={(area) => store.setArea(area)}>
            <Text numberOfLines={1} style={[styles.field, styles.area, !areaFullname && styles.missing]}>
              {areaFullname || '请选择省/市/区/街道'}
            </Text>
          </AreaSelect>
        </View>
      </View>
      <View style={styles.line}>
        <View style={styles.label} />
        <TextInput
          accessibilityLabel="详细地址"
          placeholder="详细收件地址"
          style={[styles.field, styles.wide]}
          value={bean.address}
          onChangeText={(address) => store.setAddress(address)}
        />
      </View>
      <PictureButton
        source={globalImages.module_Project_StudyBegin2023_SaveAddressBtn}
        name="保存地址"
        isBusy={store.saving.isRunning}
        style={styles.save}
        onPress={() => store.submit()}
      />
    </CampaignPicture>
  );
});

/**
 * The widths line up the form: the name of 62, the label of 50 and the mobile of 130 make 242, the
 * same as wide, and each line begins with a label column of 26, even where it is empty. Change one
 * and the right edges part. The prizes take a third of their row each and do not wrap, so three
 * fit. The line height of area equals the field height of 26, which centres its text.
 */
const styles = StyleSheet.create({
  card: { width: 304, paddingTop: 56, alignSelf: 'center', alignItems: 'center' },
  prizes: { width: 264, height: 106, flexDirection: 'row', borderBottomWidth: 1, borderColor: globalColors.splitLine },
  prize: { width: '33.3%', alignItems: 'center', justifyContent: 'center' },
  picture: { width: 66, height: 66, marginBottom: 4 },
  text: { fontSize: 10, color: globalColors.titleColor },
  heading: { marginVertical: 3 },
  line: { height: 28, flexDirection: 'row', alignItems: 'center' },
  label: { width: 26 },
  field: {
    height: 26,
    paddingHorizontal: 6,
    paddingVertical: 0,
    borderRadius: 4,
    fontSize: 11,
    color: globalColors.titleColor,
    backgroundColor: '#F4F3FB',
  },
  name: { width: 62 },
  mobileLabel: { width: 50, textAlign: 'center' },
  mobile: { width: 130 },
  wide: { width: 242 },
  area: { lineHeight: 26 },
  missing: { color: '#BBBBBB' },
  save: { width: 156, marginTop: 8 },
});
