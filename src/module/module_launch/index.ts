import { launchImages } from './res/images';
import { launchTexts } from './res/texts';

export function LaunchModuleIndex() {
  addTranslations(launchTexts);
  registerImages(launchImages);
}
