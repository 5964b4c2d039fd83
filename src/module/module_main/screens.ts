export { BookScreen } from './screen/BookScreen';
export { MyApplyScreen } from './screen/MyApplyScreen';
export { PersonScreen } from './screen/PersonScreen';
export { TagScreen } from './screen/TagScreen';
export { TagScreen2 } from './screen/TagScreen2';
