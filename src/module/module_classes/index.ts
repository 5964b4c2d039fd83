/*
 * Adds the module's texts and registers `ClassesItem` under the name `classes_item`.
 */
import { classesTexts } from './res/texts';
import { ClassesItem } from './view/ClassesItem';

export function ClassesModuleIndex() {
  addTranslations(classesTexts);
  globalComponentManager.register('classes_item', ClassesItem);
}
