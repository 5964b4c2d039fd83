export { AppdownloadScreen } from './screen/AppdownloadScreen';
