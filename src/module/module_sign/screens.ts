export { SignScreen } from './screen/SignScreen';
