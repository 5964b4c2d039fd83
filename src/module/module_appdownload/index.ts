/*
 * Adds the texts of the download page to the app's translations.
 */
import { appDownloadTexts } from './res/texts';

export function AppDownloadModuleIndex() {
  addTranslations(appDownloadTexts);
}
