/*
 * Keeps the category menu of the news list and joins its choice with the home page's block into
 * one query.
 */
import { listOf } from '@common/helper/load/listOf';
import { FilterMenu } from '@common/view/filter/FilterMenu';
import { menuOf } from '@common/view/filter/menus';
import { NewsApi } from '../api/NewsApi';

type Category = { id: number; name: string };

/**
 * 'classify_id' has to be the name under which `NewsApi.getNewsList` takes the category.
 */
const categoryMenu = (categories: Category[]) => [
  menuOf(
    '选择资讯分类',
    'classify_id',
    categories.map(({ id, name }) => ({ id, text: name })),
  ),
];

export class NewsListStore {
  /** Until the school tells its categories, "全部" stands alone. */
  readonly data = new FilterMenu(categoryMenu([]));

  /**
   * The default also replaces `undefined`, so a page opened without the parameter sends null.
   */
  constructor(private readonly recommend: number | null = null) {}

  async loadClassify() {
    this.data.offer(categoryMenu(listOf(await NewsApi.getNewsClassify())));
  }

  get query() {
    return { recommend: this.recommend, ...this.data.query };
  }
}
