import { ClassesItem } from './view/ClassesItem';

export function ClassesModuleIndex() {
  globalComponentManager.register('classes_item', ClassesItem);
}
