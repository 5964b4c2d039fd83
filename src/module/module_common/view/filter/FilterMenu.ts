import { action, observable, observableRef } from 'mobx';
import { CheckedInfo } from './CheckedInfo';
import { createContent, queryOf } from './contents';
import type { FilterOption, FilterTab } from './FilterTab';
import { foldTabs } from './foldTabs';

/** The menus above a list, and what is chosen in them. It belongs to the page or its store, as the list does. */
export class FilterMenu {
  /** The menu writes each choice into these records. */
  @observableRef private accessor records: FilterTab[] = [];
  /** Until the first choice the page asks as it was opened. */
  @observable private accessor isUsed = false;

  constructor(
    tabs: FilterTab[] = [],
    private readonly tabLimit?: number,
  ) {
    this.offer(tabs);
  }

  /** Options that arrive late show, and the choice stays. */
  offer(tabs: FilterTab[]) {
    this.records = tabs.map((tab, i) => withChoice({ ...tab }, this.records[i]));
  }

  get tabs() {
    return foldTabs(this.records, this.tabLimit);
  }

  /** What the choices add to the page's query. */
  get query() {
    return this.isUsed ? queryOf(this.tabs.map((tab) => createContent(tab, () => {}))) : {};
  }

  /** A choice was written into a record. */
  @action noteChoice() {
    this.records = [...this.records];
    this.isUsed = true;
  }
}

/** Where the chosen option stands among those that have come since; -1 where it is gone. */
const placeIn = (later: FilterOption[] = [], option?: FilterOption) =>
  option ? later.findIndex(({ id }) => id === option.id) : -1;

function withChoice(later: FilterTab, former?: FilterTab) {
  if (!former || former.queryKey !== later.queryKey) return later;
  if (former.tabType === 'single' && later.tabType === 'single') {
    const place = placeIn(later.data, former.data?.[former.selectIndex ?? -1]);
    if (place >= 0) later.selectIndex = place;
  } else if (former.tabType === 'double' && later.tabType === 'double') {
    const { leftIndex = -1, rightIndex = -1 } = former.selectIndex ?? {};
    const group = former.data?.[leftIndex];
    const left = placeIn(later.data, group);
    const right = placeIn(later.data?.[left]?.children, group?.children?.[rightIndex]);
    if (left >= 0) later.selectIndex = new CheckedInfo(left, right);
  } else if (former.tabType === 'multi' && later.tabType === 'multi') {
    if (!former.selectIndex?.length) return later;
    later.selectIndex = later.data?.map(({ children }, i) =>
      placeIn(children, former.data?.[i]?.children?.[former.selectIndex?.[i] ?? -1]),
    );
  } else if (former.tabType === later.tabType) later.selectIndex = former.selectIndex;
  return later;
}
