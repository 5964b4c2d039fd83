import { itnFormat } from '@common/i18n/translations';
import type { FilterTab, MultiTab, SingleTab } from './FilterTab';

const isSingle = (tab: FilterTab): tab is SingleTab => tab.tabType === 'single';

/** Surplus lists share the last tab as groups of one panel; surplus tabs of other kinds are left out. */
export function foldTabs(tabs: FilterTab[], tabLimit = 5): FilterTab[] {
  const limit = Math.max(2, tabLimit || 4);
  if (tabs.length <= limit) return tabs;
  if (!isSingle(tabs[limit])) return tabs.slice(0, limit);
  return [...tabs.slice(0, limit - 1), foldedTab(tabs.slice(limit - 1).filter(isSingle))];
}

/** The choices stay in the tabs that were folded. */
const foldedTab = (tabs: SingleTab[]): MultiTab => ({
  tabType: 'multi',
  title: itnFormat('filter'),
  data: tabs.map(({ title, queryKey, data }) => ({ text: title, queryKey, children: data })),
  get selectIndex() {
    return tabs.map((tab) => tab.selectIndex ?? -1);
  },
  set selectIndex(chosen) {
    for (const [i, tab] of tabs.entries()) tab.selectIndex = chosen[i] ?? -1;
  },
});
