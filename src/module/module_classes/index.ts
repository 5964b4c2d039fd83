import { classesImages } from './res/images';
import { ClassesItem } from './view/ClassesItem';

export function ClassesModuleIndex() {
  registerImages(classesImages);
  globalComponentManager.register('classes_item', ClassesItem);
}
