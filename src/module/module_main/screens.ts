export { BookScreen } from './screen/BookScreen';
export { MainScreen } from './screen/MainScreen';
