import { EventListenerHelper } from '@common/event/EventListenerHelper';
import { ChooseAddressEvent } from '@common/event/eventNames';
import type { Spending } from '@common/helper/Spending';
import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { SelectAddress } from './SelectAddress';

interface Exchange {
  /** Where to send it; 0: to the user's default address. */
  addressId: number;
  exchange(): unknown;
  exchanging: Spending;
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
    return () => listener.remove();
  }, [store, open, navigation]);
  return open;
}
