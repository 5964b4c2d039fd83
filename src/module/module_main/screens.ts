export { BookScreen } from './screen/BookScreen';
export { MyApplyScreen } from './screen/MyApplyScreen';
