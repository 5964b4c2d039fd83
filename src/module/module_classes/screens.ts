export { ClassesDetailScreen } from './screen/ClassesDetailScreen';
export { ClassesScreen } from './screen/ClassesScreen';
export { ClassesSearchScreen } from './screen/ClassesSearchScreen';
