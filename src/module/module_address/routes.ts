import { lazyScreens } from '@common/navigation/lazyScreens';
import { number, text } from '@common/navigation/params';
import type { RouteTable } from '@common/navigation/routes';

declare module '@common/navigation/routes' {
  interface RouteParams {
    /** The user's own addresses. From "study_card", and with `needback` 1, one is chosen: see `ChooseAddressEvent`. */
    addressList: { from?: string; needback?: number };
    /** Without `id` a new address; with `orderId` the one that this order is sent to. */
    addressEdit: { id?: number; orderId?: number };
  }
}

const screen = lazyScreens(() => import('./screens'));

export const AddressRoutes: RouteTable = {
  addressList: {
    screen: screen('AddressListScreen'),
    path: 'address_list',
    title: 'address'.itn(),
    params: { from: text, needback: number },
  },
  addressEdit: {
    screen: screen('AddressEditScreen'),
    path: 'address_edit',
    title: 'addressEdit'.itn(),
    params: { id: number, orderId: number },
  },
};
