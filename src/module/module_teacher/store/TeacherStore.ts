import { listOf } from '@common/helper/load/listOf';
import { FilterMenu } from '@common/view/filter/FilterMenu';
import { menuOf } from '@common/view/filter/menus';
import { TeacherApi, type TeacherQuery } from '../api/TeacherApi';

export class TeacherStore {
  readonly data = new FilterMenu();

  constructor(private readonly recommend = '') {}

  async getTab() {
    const groups = listOf(await TeacherApi.getTabList());
    this.data.offer(
      groups.map(({ attr, value }) =>
        menuOf(
          attr,
          'attr_val_id',
          listOf(value).map(({ id, name }) => ({ id, text: name })),
        ),
      ),
    );
  }

  get queryParams(): TeacherQuery {
    return { recommend: this.recommend, ...this.data.query };
  }
}
