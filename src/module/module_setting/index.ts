/*
 * Registers the texts of the settings, which are built when the function is called.
 */
import { settingTexts } from './res/texts';

export function SettingModuleIndex() {
  addTranslations(settingTexts());
}
