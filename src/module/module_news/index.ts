/*
 * Adds the news texts and registers the news row as 'news_item'.
 */
import { newsTexts } from './res/texts';
import { NewsItemView } from './view/NewsItemView';

export function NewsModuleIndex() {
  addTranslations(newsTexts, ['browser_fmt']);
  globalComponentManager.register('news_item', NewsItemView);
}
