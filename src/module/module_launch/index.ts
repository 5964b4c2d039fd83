import type { Pictures } from '@common/res/globalImages';
import { launchImages } from './res/images';
import { launchTexts } from './res/texts';

declare module '@common/res/globalImages' {
  interface ImageTable extends Pictures<typeof launchImages> {}
}

export function LaunchModuleIndex() {
  addTranslations(launchTexts);
  registerImages(launchImages);
}
