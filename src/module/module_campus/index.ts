import type { Pictures } from '@common/res/globalImages';
import { campusImages } from './res/images';
import { campusTexts } from './res/texts';

declare module '@common/res/globalImages' {
  interface ImageTable extends Pictures<typeof campusImages> {}
}

export function CampusModuleIndex() {
  addTranslations(campusTexts);
  registerImages(campusImages);
}
