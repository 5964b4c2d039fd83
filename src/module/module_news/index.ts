import { newsImages } from './res/images';
import { NewsItemView } from './view/NewsItemView';

export function NewsModuleIndex() {
  // Also what courses say of their views: news come later than they.
  addTranslations({ zh: { browser_fmt: '{{number}}次浏览' } });
  registerImages(newsImages);
  globalComponentManager.register('news_item', NewsItemView);
}
