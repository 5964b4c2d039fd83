export { TeacherDetailScreen } from './screen/TeacherDetailScreen';
export { TeacherScreen } from './screen/TeacherScreen';
export { TeacherSearchScreen } from './screen/TeacherSearchScreen';
