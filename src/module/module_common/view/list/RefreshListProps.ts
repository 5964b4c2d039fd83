import type { PageBean } from '@common/bean/commonBeans';
import type { RefreshKeys } from '@common/event/refresh';
import type { EmptyStateView } from '@common/view/state/EmptyStateView';
import type { StateContainerView } from '@common/view/state/StateContainerView';
import type { FlashListProps } from '@shopify/flash-list';
import type { ComponentProps, ReactElement, Ref } from 'react';
import type { ObservableList } from './ObservableList';
import type { RefreshListStore } from './RefreshListStore';

type PlaceHolderProps = Partial<ComponentProps<typeof EmptyStateView>> &
  Pick<ComponentProps<typeof StateContainerView>, 'initView' | 'loadingView' | 'errorView'> & {
    emptyView?: ReactElement;
  };

/** What the toolkit says of records would be about its lines, and browsers get no code for several columns. */
type ToolkitProps = Omit<
  FlashListProps<unknown>,
  | 'data'
  | 'renderItem'
  | 'keyExtractor'
  | 'getItemType'
  | 'overrideItemLayout'
  | 'onViewableItemsChanged'
  | 'viewabilityConfigCallbackPairs'
  | 'refreshing'
  | 'onRefresh'
  | 'refreshControl'
  | 'numColumns'
  | 'masonry'
>;

interface ListProps<Item, Row, Query> extends ToolkitProps {
  /** What the rows answer to: filters, order, search text. Another one, compared by content, loads anew. */
  query?: Query;
  /** Rows that are there already; nothing is fetched. */
  data?: Item[];
  /** Draws a row. What the row keeps for itself stays with its record, until that is far out of sight. */
  renderItem(row: { item: Row; index: number }): ReactElement | null;
  /** Rows of one type are about equally high: the list guesses the height of those that it has not drawn yet. */
  getItemType?(item: Item): string | number | undefined;
  /** Makes the rows sections: each has rows of its own in `data`. */
  renderSectionHeader?(section: Item): ReactElement | null;
  stickySectionHeadersEnabled?: boolean;
  /** Loads what the rows can be chosen by: with them, and until it has come, again whenever they load. */
  onFetchFilters?(): Promise<unknown>;
  refreshKeys?: RefreshKeys;
  enableRefresh?: boolean;
  enableLoadMore?: boolean;
  /** For the views that stand in for rows: words and picture of the empty view, or whole views. */
  placeHolderProps?: PlaceHolderProps;
  showEmptyView?: boolean;
  /** What stands above the rows stays while they load and when they fail. */
  keepsHeader?: boolean;
  /** The rows stand until those of another query have come. */
  keepsRows?: boolean;
  /** How much of what stands above the rows scrolls away, where a part of it does not. */
  headHeight?: number;
  /** A failure leaves the rows standing. */
  alwaysShowListView?: boolean;
  /** The page keeps the rows: it is given each page and hands the rows back. */
  hookData?: Item[];
  onHookData?(records: Item[], page: number): void;
  /** The rows are records that other pages share. */
  openObservable?: boolean;
  mapStore?: { createObserveData(record: any): unknown };
  onObservableData?(list: ObservableList<Item>): void;
  onRefreshCallback?(): void;
  onRefreshEndCallback?(): void;
  onLoadMoreCallBack?(): void;
  onRetryCallBack?(): void;
  onErrorCallBack?(): void;
  ref?: Ref<RefreshListStore<Item>>;
}

type Reply<Item> = PageBean<Item> | Item[] | undefined;

/**
 * Asks the server for a page: 1, 2, … It takes the filters from the query alone, or pages of two choices would mix. For
 * whoever comes back, those in sight are asked for again; all together where a row has no `id`, as nobody can tell then
 * which have moved.
 */
type Source<Item, Query> =
  | { onFetch?(page: number, query: Query): Promise<Reply<Item>>; resultCovertToList?: undefined }
  | {
      onFetch(page: number, query: Query): Promise<any>;
      /** Where the rows stand in a reply that neither has them in `list` nor is the list. */
      resultCovertToList(reply: any): Item[] | undefined;
    };

/** `Row` differs from `Item` only where the items are sections. */
export type RefreshListProps<Item, Row = Item, Query = any> = ListProps<Item, Row, Query> & Source<Item, Query>;
