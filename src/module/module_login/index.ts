import type { Pictures } from '@common/res/globalImages';
import { loginImages } from './res/images';
import { loginTexts } from './res/texts';

declare module '@common/res/globalImages' {
  interface ImageTable extends Pictures<typeof loginImages> {}
}

export function LoginModuleIndex() {
  addTranslations(loginTexts);
  registerImages(loginImages);
}
