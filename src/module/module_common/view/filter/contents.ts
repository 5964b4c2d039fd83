/*
 * Picks the class that handles a tab and merges the queries of all tabs into one.
 */
import type { AbsContent } from './AbsContent';
import { DoubleListContent } from './DoubleListContent';
import type { FilterQuery, FilterTab } from './FilterTab';
import { MultiAttrListContent } from './MultiAttrListContent';
import { NormalContent } from './NormalContent';
import { SingleListContent } from './SingleListContent';
import { SortContent } from './SortContent';

/**
 * Typed as a Record over all tab types, so a new type without a class fails to compile.
 */
const contentClasses: Record<FilterTab['tabType'], NonNullable<FilterTab['implClass']>> = {
  single: SingleListContent,
  double: DoubleListContent,
  multi: MultiAttrListContent,
  sort: SortContent,
  normal: NormalContent,
};

export function createContent(tab: FilterTab, onSelect: () => void): AbsContent {
  // The tab's own class comes first. A record without a known type, even an empty one, is handled
  // as a single list without a choice.
  const Content = tab.implClass ?? contentClasses[tab.tabType] ?? SingleListContent;
  return new Content(tab, onSelect);
}

/** What all tabs together ask for; of two with the same key the later one counts. */
export const queryOf = (contents: AbsContent[]): FilterQuery =>
  Object.assign(
    {},
    ...contents.map((content) => content.menuData.queryParams?.(content.menuData) ?? content.queryParams()),
  );
