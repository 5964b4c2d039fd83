export { StudyCalendarScreen } from './screen/StudyCalendarScreen';
export { StudyDetailScreen } from './screen/StudyDetailScreen';
export { StudyPictureCourseView } from './screen/StudyPictureCourseView';
export { StudyScreen } from './screen/StudyScreen';
