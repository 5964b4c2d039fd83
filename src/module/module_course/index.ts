/*
 * Adds the course texts to the translations and registers four views by name, so that other code
 * can reach them through `globalComponentManager` without importing them.
 */
import { courseTexts } from './res/texts';
import { ClassPackageView } from './view/ClassPackageView';
import { CourseItemView } from './view/CourseItemView';
import { CoursePackageView } from './view/CoursePackageView';
import { OpenClassListView } from './view/OpenClassListView';

export function CourseModuleIndex() {
  addTranslations(courseTexts);
  // These strings are the lookup keys, so a renamed key must change wherever it is asked for.
  globalComponentManager.register('course_item_view', CourseItemView);
  globalComponentManager.register('course_package_view', CoursePackageView);
  globalComponentManager.register('course_period_package_view', ClassPackageView);
  globalComponentManager.register('open_class_list_view', OpenClassListView);
}
