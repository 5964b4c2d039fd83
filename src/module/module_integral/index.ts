/*
 * Adds the texts of the points module to the app's translations when called.
 */
import { integralTexts } from './res/texts';

export function IntegralModuleIndex() {
  addTranslations(integralTexts);
}
