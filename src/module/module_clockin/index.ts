/*
 * Registers the texts of the challenge pages when it is called.
 */
import { clockinTexts } from './res/texts';

export function ClockinModuleIndex() {
  addTranslations(clockinTexts);
}
