export { BigImageScreen } from './screen/BigImageScreen';
export { TipScreen } from './screen/TipScreen';
export { VideoPlayScreen } from './screen/VideoPlayScreen';
export { WebViewScreen } from './screen/WebViewScreen';
