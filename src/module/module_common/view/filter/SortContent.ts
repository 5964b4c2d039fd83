/*
 * Handles a tab without a panel that sorts by one key. The first press sorts downwards and later
 * ones alternate, so no press leads back to the unsorted state.
 */
import { AbsContent } from './AbsContent';
import { type FilterTab, SORT_STATUS, type SortTab } from './FilterTab';
import { ARROW_UI_STATUS } from './MenuTabView';

export class SortContent extends AbsContent<SortTab> {
  selectInfo() {
    // Any index other than the two statuses, undefined included, finds nothing here and counts as
    // not selected.
    return { [SORT_STATUS.DOWN]: 'desc', [SORT_STATUS.UP]: 'asc' }[this.menuData.selectIndex as 0 | 1];
  }

  isSelect() {
    return this.selectInfo() !== undefined;
  }

  selectText() {
    return this.isSelect() ? this.menuData.title : '';
  }

  queryParams() {
    return this.createQueryParams(this.selectInfo());
  }

  arrowUiStatus() {
    return ARROW_UI_STATUS.DOUBLE;
  }

  onTabPress(_tabs: FilterTab[], isPressed: boolean) {
    // From the unsorted state three presses give desc, asc, desc.
    const isDown = this.menuData.selectIndex === SORT_STATUS.DOWN;
    if (isPressed) this.choose(isDown ? SORT_STATUS.UP : SORT_STATUS.DOWN);
  }
}
