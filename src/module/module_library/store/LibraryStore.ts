import { listOf } from '@common/helper/listOf';
import type { FilterQuery, FilterTab } from '@common/view/filter/FilterTab';
import { observableRef } from 'mobx';
import { LibraryApi, type LibraryQuery } from '../api/LibraryApi';

export class LibraryStore {
  @observableRef accessor menu: FilterTab[] = [];
  @observableRef accessor query: LibraryQuery = { id: 0, order: 'id' };

  async getMenu() {
    const categories = listOf(await LibraryApi.getLibraryClassify());
    const optionOf = ({ id, name }: { id: number; name: string }) => ({ id, text: name });
    const data = categories.map((category) => ({ ...optionOf(category), children: category.child?.map(optionOf) }));
    this.menu = [
      { tabType: 'double', title: '分类', queryKey: 'id', data },
      { tabType: 'normal', title: '最新', queryKey: 'time', selectIndex: 0 },
      { tabType: 'normal', title: '最热', queryKey: 'hot', selectIndex: 0 },
    ];
  }

  setChosen({ id, time, hot }: FilterQuery) {
    this.query = { id: Number(id) || 0, order: hot ? 'hot' : time ? 'id' : this.query.order };
  }
}
