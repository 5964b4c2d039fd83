import { teacherImages } from './res/images';
import { TeacherItem } from './view/TeacherItem';

export function TeacherModuleIndex() {
  registerImages(teacherImages);
  globalComponentManager.register('teacher_item', TeacherItem);
}
