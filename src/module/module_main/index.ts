import type { Pictures } from '@common/res/globalImages';
import { mainImages } from './res/images';

declare module '@common/res/globalImages' {
  interface ImageTable extends Pictures<typeof mainImages> {}
}

export function MainModuleIndex() {
  addTranslations({
    en: { login: 'login', count: '{{count}}test' },
    zh: { test: '测试', count: '{{count}}test' },
  });
  registerImages(mainImages);
}
