import { mainImages } from './res/images';
import { mainTexts } from './res/texts';

export function MainModuleIndex() {
  addTranslations(mainTexts);
  registerImages(mainImages);
}
