export { CustomScreen } from './screen/CustomScreen';
export { LandingScreen } from './screen/LandingScreen';
