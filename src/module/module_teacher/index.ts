import type { Pictures } from '@common/res/globalImages';
import { teacherImages } from './res/images';
import { TeacherItem } from './view/TeacherItem';

declare module '@common/res/globalImages' {
  interface ImageTable extends Pictures<typeof teacherImages> {}
}

export function TeacherModuleIndex() {
  registerImages(teacherImages);
  globalComponentManager.register('teacher_item', TeacherItem);
}
