export { StartScreen } from './screen/StartScreen';
