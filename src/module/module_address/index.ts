/*
 * Registers the address texts as translations once `AddressModuleIndex` is called.
 */
import { addressTexts } from './res/texts';

export function AddressModuleIndex() {
  addTranslations(addressTexts);
}
