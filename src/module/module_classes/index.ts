import type { Pictures } from '@common/res/globalImages';
import { classesImages } from './res/images';
import { ClassesItem } from './view/ClassesItem';

declare module '@common/res/globalImages' {
  interface ImageTable extends Pictures<typeof classesImages> {}
}

export function ClassesModuleIndex() {
  registerImages(classesImages);
  globalComponentManager.register('classes_item', ClassesItem);
}
