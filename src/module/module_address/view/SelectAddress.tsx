/*
 * Shows on a sheet where an exchange will be sent, and starts it with the id of that address. The
 * address is loaded when the sheet appears and whenever `addressId` changes. To choose another one
 * the sheet closes and the address list opens; the choice does not return here but is announced by
 * `ChooseAddressEvent`. How the exchange goes on is told from outside, through `sending`.
 */
import { AddressItemBean } from '@common/bean/AddressItemBean';
import { YesOrNoEnum } from '@common/enum/CommonEnums';
import { Latest } from '@common/helper/load/Latest';
import { mapRecords } from '@common/helper/load/mapRecord';
import type { SendOnce } from '@common/helper/send/SendOnce';
import { BottomSheet, Button, StyleSheet } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { AddressApi } from '../api/AddressApi';
import { askForAddress } from '../store/chooseAddress';
import { AddressBlock } from './AddressBlock';

interface SelectAddressProps {
  /** Without it the user's default address. */
  addressId?: number;
  /** The exchange, once it is under way. */
  sending: Pick<SendOnce, 'isRunning' | 'notice'>;
  /**
   * Called only with the id of an address that has been found.
   */
  onExchange(addressId: number): unknown;
}

/**
 * An id of 0 counts as none. If no address is marked as the default, the result is undefined, and
 * the first of the list is not taken instead.
 */
async function load(id?: number) {
  if (id) return AddressApi.getDetail(id);
  const addresses = mapRecords(AddressItemBean, await AddressApi.getList());
  return addresses.find(({ is_default }) => is_default === YesOrNoEnum.YES);
}

/** Asks on a sheet where to send what is exchanged. Whoever opens it closes it when the exchange is done. */
export const SelectAddress = observer(({ addressId, sending, onExchange }: SelectAddressProps) => {
  /** Nothing until it is known whether there is an address. */
  const [found, setFound] = useState<{ address?: AddressItemBean }>();
  // A failed load ends like one that found nothing, with `{}`, so the sheet offers to add an
  // address. Before that `found` is undefined and the place stays blank.
  useEffect(() => {
    const requests = new Latest();
    requests.run(
      () => load(addressId),
      (address) => setFound({ address }),
      () => setFound({}),
    );
    // Drops the request when the sheet goes away or another address is wanted, so a late answer
    // does not replace a newer one.
    return () => requests.drop();
  }, [addressId]);

  // The sheet is closed first, so that it does not lie over the list. `study_card` makes a press
  // there choose an address.
  const choose = () => {
    closeModal();
    askForAddress({ from: 'study_card' });
  };
  // Does nothing while the address is still loading or when there is none.
  const exchange = () => {
    const { address } = found ?? {};
    if (address) onExchange(address.id);
  };
  return (
    <BottomSheet title="收货地址">
      <View style={styles.address}>{found && <AddressBlock address={found.address} onPress={choose} />}</View>
      <View style={styles.buttons}>
        <Button style={styles.button} onPress={() => closeModal()}>
          取消
        </Button>
        <Button type="primary" isBusy={sending.isRunning} style={styles.button} onPress={exchange}>
          {sending.notice ?? '立即兑换'}
        </Button>
      </View>
    </BottomSheet>
  );
});

/**
 * The height is kept free while loading, so the buttons do not jump when the picture, 94 high with
 * its padding, appears. A longer address can still make the sheet grow.
 */
const styles = StyleSheet.create({
  address: { minHeight: 98 },
  buttons: { paddingHorizontal: 15, paddingVertical: 10, flexDirection: 'row', columnGap: 12 },
  button: { flex: 1 },
});
