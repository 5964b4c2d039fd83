/*
 * Adds the module's texts to the translations when called, not on import.
 */
import { promotionTexts } from './res/texts';

export function PromotionModuleIndex() {
  addTranslations(promotionTexts);
}
