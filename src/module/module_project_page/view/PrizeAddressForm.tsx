/*
 * Shows a bottom sheet whose address fields and button share one PrizeAddressStore, which the
 * button submits.
 */
import { BottomSheet, StyleSheet } from '@common/ui';
import { AddressFields } from '@feature/address/view/AddressFields';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';
import { PrizeAddressStore } from '../store/PrizeAddressStore';

/** Asks where a prize should be sent. */
export const PrizeAddressForm = observer(({ activeAwardId }: { activeAwardId: number }) => {
  // Made for the first activeAwardId and kept over renders, so entries are not lost; a changed id
  // needs a new mount.
  const [store] = useState(() => new PrizeAddressStore(activeAwardId));
  return (
    <BottomSheet
      title="收货地址"
      onClose={() => closeModal()}
      button={{ text: '立即领取', isBusy: store.saving.isRunning, onPress: () => store.submit() }}
    >
      <View style={styles.fields}>
        <AddressFields store={store} />
      </View>
    </BottomSheet>
  );
});

const styles = StyleSheet.create({ fields: { height: 260 } });
