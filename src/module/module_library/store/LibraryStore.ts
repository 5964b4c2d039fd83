/*
 * Fills the library's filter menu with the school's categories and turns the choice in it into the
 * query for the list. Nothing is stored besides the menu, so the query cannot differ from what is
 * chosen.
 */
import { listOf } from '@common/helper/load/listOf';
import { FilterMenu } from '@common/view/filter/FilterMenu';
import { LibraryApi, type LibraryQuery } from '../api/LibraryApi';

export class LibraryStore {
  readonly menu = new FilterMenu();

  async getMenu() {
    const categories = listOf(await LibraryApi.getLibraryClassify());
    const optionOf = ({ id, name }: { id: number; name: string }) => ({ id, text: name });
    // Two levels are kept: anything below a child is dropped, and a category without `child` gets
    // undefined `children`.
    const data = categories.map((category) => ({ ...optionOf(category), children: category.child?.map(optionOf) }));
    this.menu.offer([
      { tabType: 'double', title: '分类', queryKey: 'id', data },
      { tabType: 'normal', title: '最新', queryKey: 'time', selectIndex: 0 },
      { tabType: 'normal', title: '最热', queryKey: 'hot', selectIndex: 0 },
    ]);
  }

  get query(): LibraryQuery {
    const { id, hot } = this.menu.query;
    // With no category chosen, `Number(undefined)` is NaN and the id becomes 0, which means all.
    // The newest-first tab is not read, as `id` is the order whenever `hot` is not chosen.
    return { id: Number(id) || 0, order: hot ? 'hot' : 'id' };
  }
}
