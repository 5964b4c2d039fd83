/*
 * Turns a panel of several option groups into chosen options, a tab label and a query. Everything
 * derives from selectInfo, which pairs each group with the index at the same place in selectIndex.
 * The view hands back a whole index array through choose, and an empty one clears every group.
 */
import { itnFormat } from '@common/i18n/translations';
import { AbsContent } from './AbsContent';
import type { FilterQuery, MultiTab } from './FilterTab';
import { MultiAttrSelectList } from './MultiAttrSelectList';

export class MultiAttrListContent extends AbsContent<MultiTab> {
  selectInfo() {
    const { data = [], selectIndex = [] } = this.menuData;
    // A group whose index is -1, missing or past its options yields nothing: [-1, 1] gives one
    // entry, from the second group.
    return data.flatMap(({ children, queryKey }, i) => {
      const option = children?.[selectIndex[i]];
      return option ? [{ ...option, queryKey }] : [];
    });
  }

  isSelect() {
    return this.selectInfo().length > 0;
  }

  selectText() {
    return this.isSelect() ? itnFormat('filter') : '';
  }

  contentPosition() {
    return 'right' as const;
  }

  queryParams() {
    const chosen = this.selectInfo();
    // A key on the tab itself wins over the groups' keys, and all ids join into one value such as
    // "12,11".
    if (this.menuData.queryKey) return this.createQueryParams(chosen.map(({ id }) => id).join(','));
    const query: FilterQuery = {};
    for (const { queryKey, id } of chosen) {
      // Only undefined is skipped, so an id of 0 or an empty one is still sent.
      if (!queryKey || id === undefined) continue;
      // The values of all attributes travel in one list.
      query[queryKey] = queryKey === 'attr_val_id' && queryKey in query ? `${query[queryKey]},${id}` : id;
    }
    return query;
  }

  createView() {
    return (
      <MultiAttrSelectList
        data={this.menuData.data ?? []}
        selectIndex={this.menuData.selectIndex}
        onResetCallBack={() => this.choose([])}
        onConfirmCallBack={(selectIndex) => this.choose(selectIndex)}
      />
    );
  }
}
