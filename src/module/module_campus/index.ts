import { campusImages } from './res/images';
import { campusTexts } from './res/texts';

export function CampusModuleIndex() {
  addTranslations(campusTexts);
  registerImages(campusImages);
}
