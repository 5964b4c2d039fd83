import type { Pictures } from '@common/res/globalImages';
import { newsImages } from './res/images';
import { NewsItemView } from './view/NewsItemView';

declare module '@common/res/globalImages' {
  interface ImageTable extends Pictures<typeof newsImages> {}
}

export function NewsModuleIndex() {
  // Also what courses say of their views: news come later than they.
  addTranslations({ zh: { browser_fmt: '{{number}}次浏览' } });
  registerImages(newsImages);
  globalComponentManager.register('news_item', NewsItemView);
}
