/*
 * Handles a tab without a panel that a press switches on, where selectIndex 1 means on. The tabs
 * of this kind exclude each other, because the press clears them all first.
 */
import { AbsContent } from './AbsContent';
import type { FilterTab, NormalTab } from './FilterTab';
import { ARROW_UI_STATUS } from './MenuTabView';

export class NormalContent extends AbsContent<NormalTab> {
  isSelect() {
    return this.menuData.selectIndex === 1;
  }

  selectText() {
    return this.isSelect() ? this.menuData.title : '';
  }

  queryParams() {
    return this.createQueryParams(1);
  }

  arrowUiStatus() {
    return ARROW_UI_STATUS.NONE;
  }

  onTabPress(tabs: FilterTab[], isPressed: boolean) {
    if (!isPressed) return;
    // This clears the pressed tab too, so choose has to come after it.
    for (const tab of tabs) if (tab.tabType === 'normal') tab.selectIndex = 0;
    this.choose(1);
  }
}
