/*
 * Adds the teacher texts and registers `TeacherItem` under the name 'teacher_item'.
 */
import { TeacherItem } from './view/TeacherItem';

export function TeacherModuleIndex() {
  addTranslations({ zh: { teacher: '讲师', teacherDetail: '讲师详情', teacherSearch: '搜索' } });
  globalComponentManager.register('teacher_item', TeacherItem);
}
