import { EventListenerHelper } from '@common/event/EventListenerHelper';
import { AddressListRefresh, ChooseAddressEvent } from '@common/event/eventNames';
import { warn } from '@common/helper/failure/warn';
import { listOf } from '@common/helper/load/listOf';
import type { SendOnce } from '@common/helper/send/SendOnce';
import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { AddressApi } from '../api/AddressApi';
import { keepAddress, keptAddress } from '../store/chooseAddress';
import { SelectAddress } from './SelectAddress';

interface Exchange {
  /** Where to send it; 0: to the user's default address. */
  addressId: number;
  /** More than the address is missing: a page that was loaded anew has forgotten the password. */
  readonly isIncomplete?: boolean;
  exchange(): unknown;
  exchanging: SendOnce;
}

/** Whoever had no address has chosen the first one that he adds. */
async function takeFirst(store: Exchange) {
  const addresses = listOf(await AddressApi.getList());
  if (addresses.length === 1) store.addressId ||= addresses[0].id;
}

/** Opens the sheet that asks where to send an exchange. It opens again for each address chosen among the user's own. */
export function useAddressSheet(store: Exchange) {
  const navigation = useNavigation();
  const open = useCallback(() => {
    const exchange = (id: number) => {
      store.addressId = id;
      return store.exchange();
    };
    showBottomModal(<SelectAddress addressId={store.addressId} sending={store.exchanging} onExchange={exchange} />);
  }, [store]);
  useEffect(() => {
    const listener = EventListenerHelper.addEventListener<number>(ChooseAddressEvent, (id) => {
      // An order on a page above this one has its own address.
      if (!navigation.isFocused()) return;
      store.addressId = id;
      open();
    });
    const added = EventListenerHelper.addEventListener(AddressListRefresh, () => {
      if (!store.addressId) takeFirst(store).catch(warn('the new address is not chosen'));
    });
    return () => {
      listener.remove();
      added.remove();
    };
  }, [store, open, navigation]);
  useEffect(() => {
    const { id, isNews } = keptAddress();
    if (!id) return;
    store.addressId = id;
    if (!isNews) return;
    keepAddress({ id });
    if (!store.isIncomplete) open();
  }, [store, open]);
  return open;
}
