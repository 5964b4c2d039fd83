/*
 * Adds the study card texts to the app's translations.
 */
import { studyCardTexts } from './res/texts';

export function StudyCardModuleIndex() {
  addTranslations(studyCardTexts);
}
