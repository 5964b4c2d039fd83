/** Phones start here, so its code is there from the start. */
export { LaunchScreen } from './screen/LaunchScreen';
