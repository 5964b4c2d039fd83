export { LibraryDetailScreenContainter } from './screen/LibraryDetailScreenContainter';
export { LibraryScreenContainter } from './screen/LibraryScreenContainter';
