import { listOf } from '@common/helper/listOf';
import type { FilterQuery } from '@common/view/filter/FilterTab';
import { menuOf } from '@common/view/filter/menus';
import { observableRef } from 'mobx';
import { NewsApi } from '../api/NewsApi';

type Category = { id: number; name: string };

const categoryMenu = (categories: Category[]) => [
  menuOf(
    '选择资讯分类',
    'classify_id',
    categories.map(({ id, name }) => ({ id, text: name })),
  ),
];

export class NewsListStore {
  /** Until the school tells its categories, "全部" stands alone. */
  @observableRef accessor data = categoryMenu([]);
  @observableRef accessor query: { classify_id?: number; recommend: number | null };

  constructor(recommend: number | null = null) {
    this.query = { recommend };
  }

  async loadClassify() {
    this.data = categoryMenu(listOf(await NewsApi.getNewsClassify()));
  }

  setChosen({ classify_id }: FilterQuery) {
    this.query = { ...this.query, classify_id: Number(classify_id) };
  }
}
