export { BookScreen } from './screen/BookScreen';
