import type { AbsContent } from './AbsContent';
import type { CheckedInfo } from './CheckedInfo';

export interface FilterOption {
  id?: number | string;
  title?: string | number;
  /** Shown where there is no `title`. */
  text?: string | number;
}

export interface FilterGroup extends FilterOption {
  children?: FilterOption[];
}

interface AttrGroup extends FilterGroup {
  /** The group reports its choice by itself when its tab has no key. */
  queryKey?: string;
}

export type FilterQuery = Record<string, string | number>;

export enum SORT_STATUS {
  INIT = -1,
  DOWN = 0,
  UP = 1,
}

interface TabRecord<Kind extends string, Selection> {
  tabType: Kind;
  /** The label while nothing is chosen. */
  title: string;
  /** What the page's query calls the choice. */
  queryKey?: string;
  /** What is chosen at first; `FilterMenu` copies the record and writes each later choice into the copy. */
  selectIndex?: Selection;
  /** Replaces the kind's own label, panel and query. */
  implClass?: new (
    tab: any,
    onSelect: () => void,
  ) => AbsContent;
  /** Replaces the kind's own query. */
  queryParams?(tab: FilterTab): FilterQuery;
}

/** A list to choose one of; -1 for none. */
export type SingleTab = TabRecord<'single', number> & { data: FilterOption[] };
/** Groups at the left, the options of one group at the right. */
export type DoubleTab = TabRecord<'double', CheckedInfo> & { data: FilterGroup[] };
/** One option of each group, -1 for none, confirmed together. */
export type MultiTab = TabRecord<'multi', number[]> & { data: AttrGroup[] };
/** Each press turns the order. */
export type SortTab = TabRecord<'sort', SORT_STATUS> & { data?: undefined };
/** Of all tabs of this kind one at most is on. */
export type NormalTab = TabRecord<'normal', 0 | 1> & { data?: undefined };

export type FilterTab = SingleTab | DoubleTab | MultiTab | SortTab | NormalTab;

export const textOf = (option?: FilterOption) => String(option?.title || (option?.text ?? ''));
