export { MyAnnoucementDetailScreenContainer } from './screen/MyAnnoucementDetailScreenContainer';
export { MyClassAnnoucementScreenContainer } from './screen/MyClassAnnoucementScreenContainer';
export { MyClassDetailScreenContainer } from './screen/MyClassDetailScreenContainer';
export { MyClassesContaintScreen } from './screen/MyClassesContaintScreen';
export { MyClassesCourseScreenContainer } from './screen/MyClassesCourseScreenContainer';
export { MyClassFileScreenContainer } from './screen/MyClassFileScreenContainer';
export { MyClassLeaveScreenContainer } from './screen/MyClassLeaveScreenContainer';
export { MyClassMeetingScreen } from './screen/MyClassMeetingScreen';
