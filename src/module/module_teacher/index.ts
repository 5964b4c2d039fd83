import { TeacherItem } from './view/TeacherItem';

export function TeacherModuleIndex() {
  globalComponentManager.register('teacher_item', TeacherItem);
}
