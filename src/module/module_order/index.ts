/*
 * Adds the texts of orders to the app's translations when called.
 */
import { orderTexts } from './res/texts';

export function OrderModuleIndex() {
  addTranslations(orderTexts);
}
