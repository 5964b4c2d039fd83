/*
 * Shows a popup whose address fields and confirm button share one PrizeAddressStore: the fields
 * work on it, the button calls its submit and is busy while saving runs.
 */
import { StyleSheet } from '@common/ui';
import { AddressFields } from '@feature/address/view/AddressFields';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';
import { PrizeAddressStore } from '../store/PrizeAddressStore';
import { CampaignPicture, PictureButton } from './CampaignPicture';
import { CrossBelow } from './CrossBelow';

/**
 * Kept outside the component, so that each render hands the fields the same object.
 */
const texts = { name: '收货人', nameHint: '姓名', area: '所在地', streetHint: '小区楼栋/乡村名称' };

/** Asks where a prize from the grid should be sent. */
export const Lucky202309AddressForm = observer(({ activeAwardId }: { activeAwardId: number }) => {
  // Made once per mounted form, so that what was entered survives a render. A later change of
  // activeAwardId does not reach the store; another prize needs a newly mounted form.
  const [store] = useState(() => new PrizeAddressStore(activeAwardId));
  return (
    <View style={styles.popup}>
      <CampaignPicture source={globalImages.module_Project_lucky_luckyTipBG} name="填写收货地址" style={styles.sheet}>
        <View style={styles.fields}>
          <AddressFields store={store} texts={texts} />
        </View>
        <PictureButton
          source={globalImages.module_Project_lucky_addressSure}
          name="确认"
          isBusy={store.saving.isRunning}
          style={styles.sure}
          onPress={() => store.submit()}
        />
      </CampaignPicture>
      <CrossBelow />
    </View>
  );
});

const styles = StyleSheet.create({
  popup: { paddingVertical: 15, alignItems: 'center' },
  sheet: { width: 340, alignItems: 'center' },
  fields: { width: 300, height: 238, marginTop: 100, borderRadius: 10, overflow: 'hidden', backgroundColor: 'white' },
  sure: { width: 83, marginTop: 24 },
});
