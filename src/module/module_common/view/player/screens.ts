export { LivePlayScreen } from './LivePlayScreen';
export { PlayMiddleScreen } from './PlayMiddleScreen';
export { VideoScreen } from './VideoScreen';
