import { newsImages } from './res/images';
import { newsTexts } from './res/texts';
import { NewsItemView } from './view/NewsItemView';

export function NewsModuleIndex() {
  addTranslations(newsTexts);
  registerImages(newsImages);
  globalComponentManager.register('news_item', NewsItemView);
}
