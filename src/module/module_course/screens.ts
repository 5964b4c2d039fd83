export { ClassPackageSearchScreen } from './screen/ClassPackageSearchScreen';
export { CourseDetailScreen } from './screen/CourseDetailScreen';
export { CourseListScreen } from './screen/CourseListScreen';
export { CourseSearchScreen } from './screen/CourseSearchScreen';
export { PackageCourseSearchScreen } from './screen/PackageCourseSearchScreen';
