/*
 * Adds this module's texts to the app's translations when called.
 */
import { signTexts } from './res/texts';

export function SignModuleIndex() {
  addTranslations(signTexts);
}
