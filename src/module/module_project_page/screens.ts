export { BookPageNewScreen } from './screen/BookPageNewScreen';
export { BookPageScreen } from './screen/BookPageScreen';
export { BookPageSuccessScreen } from './screen/BookPageSuccessScreen';
export { GotoNavScreen } from './screen/GotoNavScreen';
