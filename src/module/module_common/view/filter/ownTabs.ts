import { useRef } from 'react';
import { CheckedInfo } from './CheckedInfo';
import type { FilterOption, FilterTab } from './FilterTab';

/** What the menu writes its choices into. It lasts as long as the page's record: a menu that shows again shows them. */
const copies = new WeakMap<FilterTab, FilterTab>();

/** Where the chosen option stands among those that have come since; -1 where it is gone. */
const placeIn = (later: FilterOption[] = [], option?: FilterOption) =>
  option ? later.findIndex(({ id }) => id === option.id) : -1;

function keepChoice(former: FilterTab, later: FilterTab) {
  if (former.queryKey !== later.queryKey) return;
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
    if (!former.selectIndex?.length) return;
    later.selectIndex = later.data?.map(({ children }, i) =>
      placeIn(children, former.data?.[i]?.children?.[former.selectIndex?.[i] ?? -1]),
    );
  } else if (former.tabType === later.tabType) later.selectIndex = former.selectIndex;
}

/** The records that the menu works with. With `keepsChoices`, options that arrive late show, and the choice stays. */
export function useOwnTabs(tabs: FilterTab[], keepsChoices: boolean): FilterTab[] {
  const former = useRef<FilterTab[]>([]);
  former.current = tabs.map((tab, i) => {
    const known = copies.get(tab);
    if (known) return known;
    const copy = { ...tab };
    if (keepsChoices && former.current[i]) keepChoice(former.current[i], copy);
    copies.set(tab, copy);
    return copy;
  });
  return former.current;
}
