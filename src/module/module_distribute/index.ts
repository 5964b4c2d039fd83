/*
 * Adds this module's texts to the translations once the function is called, not on import.
 */
import { distributeTexts } from './res/texts';

export function DistributeModuleIndex() {
  addTranslations(distributeTexts);
}
