/*
 * Turns the chosen pair of indexes into the tab's label, query value and panel. All of them rest
 * on the group or option found for that pair, so label and query agree; a press in the panel
 * stores a new pair through `choose`.
 */
import { AbsContent } from './AbsContent';
import { CheckedInfo } from './CheckedInfo';
import { DoubleSelectList } from './DoubleSelectList';
import { type DoubleTab, textOf } from './FilterTab';

export class DoubleListContent extends AbsContent<DoubleTab> {
  /** The first option of a group, and one with the id 0, stand for the whole group. */
  selectInfo() {
    // Group 2 with option 3 gives that option, but group 2 with option 0 or -1 gives group 2.
    // Without a choice, index -1 finds no group and the result is undefined.
    const { leftIndex = -1, rightIndex = -1 } = this.menuData.selectIndex ?? {};
    const group = this.menuData.data?.[leftIndex];
    const option = group?.children?.[rightIndex];
    return rightIndex > 0 && option?.id ? option : group;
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

  /**
   * With nothing chosen the first group is opened but not stored. A group without options is
   * chosen by the press itself; any other only shows its options.
   */
  createView() {
    const { data = [], selectIndex } = this.menuData;
    return (
      <DoubleSelectList
        listData={data}
        checkLeftIndex={Math.max(0, selectIndex?.leftIndex ?? 0)}
        checkRightIndex={selectIndex?.rightIndex}
        onClickLeftItem={(left) => !data[left].children?.length && this.choose(new CheckedInfo(left))}
        onClickRightItem={(checked) => this.choose(checked)}
      />
    );
  }
}
