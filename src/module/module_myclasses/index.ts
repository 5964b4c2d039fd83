/*
 * Adds the module's own texts to the translations when called.
 */
import { myClassesTexts } from './res/texts';

export function MyClassesModuleIndex() {
  addTranslations(myClassesTexts);
}
