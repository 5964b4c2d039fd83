import { newsTexts } from './res/texts';
import { NewsItemView } from './view/NewsItemView';

export function NewsModuleIndex() {
  addTranslations(newsTexts);
  globalComponentManager.register('news_item', NewsItemView);
}
