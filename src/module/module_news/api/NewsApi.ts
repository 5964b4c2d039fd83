/*
 * Requests for the news list, its categories and a single article.
 */
import type { PageBean } from '@common/bean/commonBeans';
import { Http } from '@common/network/Http';
import type { NewsItemBean } from '../bean/NewsItemBean';

export class NewsApi {
  /** `classify_id`: 0 for all; `recommend`: of the home page's block, or null. */
  static getNewsList(query: { page: number; classify_id?: number; recommend: number | null }) {
    return Http.post<PageBean<Partial<NewsItemBean>>>('api/app/information/index', query);
  }

  static getNewsClassify() {
    return Http.get<{ id: number; name: string }[]>('api/app/information/classify');
  }

  /**
   * The reply is `unknown`, so the caller has to map it, as the detail page does. That page sends
   * '' when it has no id.
   */
  static getNewsDetail(information_id: number | '') {
    return Http.post<unknown>('api/app/information/detail', { information_id });
  }
}
