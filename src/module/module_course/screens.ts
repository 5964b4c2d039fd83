export { CourseDetailScreen } from './screen/CourseDetailScreen';
export { CourseListScreen } from './screen/CourseListScreen';
export { CourseSearchScreen } from './screen/CourseSearchScreen';
