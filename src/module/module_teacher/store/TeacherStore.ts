import { listOf } from '@common/helper/listOf';
import { FilterMenu } from '@common/view/filter/FilterMenu';
import { TeacherApi, type TeacherQuery } from '../api/TeacherApi';

export class TeacherStore {
  readonly data = new FilterMenu();

  constructor(private readonly recommend = '') {}

  async getTab() {
    const groups = listOf(await TeacherApi.getTabList());
    this.data.offer(
      groups.map(({ attr, value }) => ({
        tabType: 'single',
        title: attr,
        queryKey: 'attr_val_id',
        selectIndex: -1,
        data: [{ id: 0, title: '全部' }, ...listOf(value).map(({ id, name }) => ({ id, title: name }))],
      })),
    );
  }

  get queryParams(): TeacherQuery {
    return { recommend: this.recommend, ...this.data.query };
  }
}
