/*
 * Adds the texts of the login module to the translations.
 */
import { loginTexts } from './res/texts';

export function LoginModuleIndex() {
  addTranslations(loginTexts);
}
