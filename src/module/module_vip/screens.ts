export { VipScreen } from './screen/VipScreen';
