import { listOf } from '@common/helper/listOf';
import type { FilterQuery, FilterTab } from '@common/view/filter/FilterTab';
import { observableRef } from 'mobx';
import { NewsApi } from '../api/NewsApi';

export class NewsListStore {
  /** The categories; one that the school cannot tell leaves "全部" alone. */
  @observableRef accessor data: FilterTab[] = [];
  @observableRef accessor query: { classify_id?: number; recommend: number | null };

  constructor(recommend: number | null = null) {
    this.query = { recommend };
    NewsApi.getNewsClassify().then(
      (categories) => this.setData(listOf(categories)),
      () => this.setData([]),
    );
  }

  private setData(categories: { id: number; name: string }[]) {
    const options = categories.map(({ id, name }) => ({ id, title: name }));
    const data = [{ id: 0, title: '全部' }, ...options];
    this.data = [{ tabType: 'single', title: '选择资讯分类', queryKey: 'classify_id', selectIndex: -1, data }];
  }

  setChosen({ classify_id }: FilterQuery) {
    this.query = { ...this.query, classify_id: Number(classify_id) };
  }
}
