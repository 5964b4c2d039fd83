/*
 * Adds the payment texts to the app's translations when `PayModuleIndex` is called.
 */
import { payTexts } from './res/texts';

export function PayModuleIndex() {
  addTranslations(payTexts);
}
