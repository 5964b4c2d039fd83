export { GoldDetailedScreen } from './screen/GoldDetailedScreen';
export { MygoldScreen } from './screen/MygoldScreen';
