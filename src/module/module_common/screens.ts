export { TipScreen } from './screen/TipScreen';
export { VideoPlayScreen } from './screen/VideoPlayScreen';
