/*
 * Adds the module's texts to the app's translations when called.
 */
import { groupTexts } from './res/texts';

export function GroupModuleIndex() {
  addTranslations(groupTexts);
}
