export { TipScreen } from './screen/TipScreen';
