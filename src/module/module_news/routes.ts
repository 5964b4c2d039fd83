/*
 * Declares the news list and the article page and passes both through `publicPages`. Each
 * parameter is given `number` or `text`, which has to agree with its type in `RouteParams`.
 */
import { lazyScreens } from '@common/navigation/lazyScreens';
import { number, text } from '@common/navigation/params';
import { publicPages } from '@common/navigation/routes';

declare module '@common/navigation/routes' {
  interface RouteParams {
    /** `recommend`: the block of the home page whose news are listed; `title`: its name. */
    news: { recommend?: number; title?: string };
    newsDetail: { id: number };
  }
}

const screen = lazyScreens(() => import('./screens'));

/**
 * `itn()` runs here while the module loads, not when a page opens.
 */
export const NewsRoutes = publicPages({
  news: {
    screen: screen('NewsListViewContainer'),
    path: 'news',
    title: 'news'.itn(),
    params: { recommend: number, title: text },
  },
  newsDetail: {
    screen: screen('NewsDetailViewContainer'),
    path: 'news_detail',
    title: 'news_detail'.itn(),
    params: { id: number },
  },
});
