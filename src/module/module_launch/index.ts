/*
 * Adds the launch page's texts to the translations when called.
 */
import { launchTexts } from './res/texts';

export function LaunchModuleIndex() {
  addTranslations(launchTexts);
}
