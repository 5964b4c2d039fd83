export { AddressEditScreen } from './screen/AddressEditScreen';
export { AddressListScreen } from './screen/AddressListScreen';
