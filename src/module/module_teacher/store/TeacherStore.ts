import { listOf } from '@common/helper/listOf';
import type { FilterQuery, FilterTab } from '@common/view/filter/FilterTab';
import { observableRef } from 'mobx';
import { TeacherApi, type TeacherQuery } from '../api/TeacherApi';

export class TeacherStore {
  @observableRef accessor data: FilterTab[] = [];
  @observableRef accessor queryParams: TeacherQuery;

  constructor(recommend = '') {
    this.queryParams = { recommend };
  }

  async getTab() {
    const groups = listOf(await TeacherApi.getTabList());
    this.data = groups.map(({ attr, value }) => ({
      tabType: 'single',
      title: attr,
      queryKey: 'attr_val_id',
      selectIndex: -1,
      data: [{ id: 0, title: '全部' }, ...listOf(value).map(({ id, name }) => ({ id, title: name }))],
    }));
  }

  setChosen({ attr_val_id }: FilterQuery) {
    this.queryParams = { ...this.queryParams, attr_val_id };
  }
}
