/*
 * Registers this module's texts, but only when MainModuleIndex is called; importing it adds none.
 */
import { mainTexts } from './res/texts';

export function MainModuleIndex() {
  addTranslations(mainTexts);
}
