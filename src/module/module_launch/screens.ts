export { LaunchScreen } from './screen/LaunchScreen';
