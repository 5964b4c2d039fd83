/*
 * Adds this module's texts to the app's translations when called.
 */
import { campusTexts } from './res/texts';

export function CampusModuleIndex() {
  addTranslations(campusTexts);
}
