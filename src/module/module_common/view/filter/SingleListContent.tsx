/*
 * Handles a tab with one list of options. The label, the selected state and the query all come
 * from the option at selectIndex, so -1 or an index past the list counts as no choice.
 */
import { AbsContent } from './AbsContent';
import { type SingleTab, textOf } from './FilterTab';
import { SingleSelectList } from './SingleSelectList';

export class SingleListContent extends AbsContent<SingleTab> {
  selectInfo() {
    return this.menuData.data?.[this.menuData.selectIndex ?? -1];
  }

  isSelect() {
    return this.selectInfo() !== undefined;
  }

  selectText() {
    return textOf(this.selectInfo());
  }

  queryParams() {
    return this.createQueryParams(this.selectInfo()?.id);
  }

  createView() {
    const { data = [], selectIndex } = this.menuData;
    return <SingleSelectList data={data.map(textOf)} selectIndex={selectIndex} onItemClick={(i) => this.choose(i)} />;
  }
}
