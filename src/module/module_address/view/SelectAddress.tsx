import type { AddressItemBean } from '@common/bean/AddressItemBean';
import { YesOrNoEnum } from '@common/enum/CommonEnums';
import { Latest } from '@common/helper/Latest';
import { BottomSheet, Button, StyleSheet } from '@common/ui';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { AddressApi } from '../api/AddressApi';
import { AddressBlock } from './AddressBlock';

interface SelectAddressProps {
  /** Without it the user's default address. */
  addressId?: number;
  onExchange(addressId: number): void;
}

const load = async (id?: number) =>
  id ? AddressApi.getDetail(id) : (await AddressApi.getList()).find(({ is_default }) => is_default === YesOrNoEnum.YES);

/** Asks on a sheet where to send what is exchanged. Whoever opens it closes it when the exchange is done. */
export function SelectAddress({ addressId, onExchange }: SelectAddressProps) {
  const [address, setAddress] = useState<AddressItemBean>();
  useEffect(() => {
    const requests = new Latest();
    requests.run(() => load(addressId), setAddress);
    return () => requests.drop();
  }, [addressId]);

  const choose = () => {
    globalRouter.push('addressList', { from: 'study_card' });
    closeModal();
  };
  return (
    <BottomSheet title="收货地址">
      <AddressBlock address={address} onPress={choose} />
      <View style={styles.buttons}>
        <Button style={styles.button} onPress={() => closeModal()}>
          取消
        </Button>
        <Button type="primary" style={styles.button} onPress={() => address && onExchange(address.id)}>
          立即兑换
        </Button>
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  buttons: { paddingHorizontal: 15, paddingVertical: 10, flexDirection: 'row', columnGap: 12 },
  button: { flex: 1 },
});
