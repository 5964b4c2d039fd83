import type { ReactNode } from 'react';
import type { PanelPosition } from './DropdownPanel';
import type { FilterQuery, FilterTab } from './FilterTab';
import { ARROW_UI_STATUS } from './MenuTabView';

/** What one tab of a filter menu shows, does and adds to the query. */
export abstract class AbsContent<Tab extends FilterTab = FilterTab> {
  constructor(
    readonly menuData: Tab,
    readonly onSelectCallBack: () => void,
  ) {}

  abstract isSelect(): boolean;

  /** Stands in for the tab's title; empty while nothing is chosen. */
  abstract selectText(): string;

  abstract queryParams(): FilterQuery;

  /** The panel; a tab without one acts when it is pressed. */
  createView(): ReactNode {
    return null;
  }

  /** A label of its own in place of the menu's. */
  renderTab(_index: number, _isOpen: boolean, _title: string): ReactNode {
    return null;
  }

  arrowUiStatus() {
    return ARROW_UI_STATUS.SINGLE;
  }

  contentPosition(): PanelPosition {
    return 'top';
  }

  /** Every tab hears of every press. */
  onTabPress(_tabs: FilterTab[], _isPressed: boolean) {}

  protected choose(selectIndex: Tab['selectIndex']) {
    this.menuData.selectIndex = selectIndex;
    this.onSelectCallBack();
  }

  protected createQueryParams(value?: string | number | null): FilterQuery {
    const { queryKey } = this.menuData;
    return this.isSelect() && queryKey && value !== undefined && value !== null ? { [queryKey]: value } : {};
  }
}
