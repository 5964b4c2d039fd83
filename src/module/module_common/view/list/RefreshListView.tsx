import { type RefreshKeys, RefreshListenerDelegate } from '@common/event/refresh';
import { getWindowHeight, isWeb } from '@common/style/device';
import { StyleSheet } from '@common/ui';
import { EmptyStateView } from '@common/view/state/EmptyStateView';
import { LoadingView } from '@common/view/state/LoadingView';
import { LoadState } from '@common/view/state/LoadState';
import { StateContainerView } from '@common/view/state/StateContainerView';
import { FlashList, type FlashListProps } from '@shopify/flash-list';
import { observer } from 'mobx-react-lite';
import {
  type ComponentProps,
  type ReactElement,
  type Ref,
  useEffect,
  useImperativeHandle,
  useMemo,
  useState,
} from 'react';
import type { ObservableList } from './ObservableList';
import { RefreshControl } from './RefreshControl';
import { RefreshFooterView } from './RefreshFooterView';
import { RefreshListStore } from './RefreshListStore';
import { headIndices, isHead, linesOf, type SectionLine } from './sections';

type PlaceHolderProps = Partial<ComponentProps<typeof EmptyStateView>> &
  Pick<ComponentProps<typeof StateContainerView>, 'initView' | 'loadingView' | 'errorView'> & {
    emptyView?: ReactElement;
  };

/** `Row` differs from `Item` only where the items are sections. */
export interface RefreshListProps<Item, Row = Item>
  extends Omit<FlashListProps<Item>, 'data' | 'renderItem' | 'refreshing' | 'onRefresh' | 'refreshControl'> {
  /** Asks the server for a page: 1, 2, … */
  onFetch?(page: number): Promise<unknown>;
  /** Rows that are there already; nothing is fetched. */
  data?: Item[];
  renderItem(row: { item: Row; index: number }): ReactElement | null;
  /** Where the rows stand in a reply; by default in its `list`, or the reply is the list. */
  resultCovertToList?(reply: any): Item[] | undefined;
  /** Makes the rows sections: each has rows of its own in `data`. */
  renderSectionHeader?(section: Item): ReactElement | null;
  stickySectionHeadersEnabled?: boolean;
  refreshKeys?: RefreshKeys;
  enableRefresh?: boolean;
  enableLoadMore?: boolean;
  /** For the views that stand in for rows: words and picture of the empty view, or whole views. */
  placeHolderProps?: PlaceHolderProps;
  showEmptyView?: boolean;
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
  ref?: Ref<RefreshListRef<Item>>;
}

/** What a page can ask of its list. */
export type RefreshListRef<Item> = RefreshListStore<Item>;

/** Rows from the server, page after page, with pull-to-refresh and a view for every state. */
function RefreshList<Item, Row = Item>({ ref, ...props }: RefreshListProps<Item, Row>) {
  const [store] = useState(() => new RefreshListStore<Item>(props));
  store.props = props;
  useImperativeHandle(ref, () => store, [store]);

  useEffect(() => {
    const listener = new RefreshListenerDelegate();
    if (store.props.openObservable) store.props.onObservableData?.(store.observableList);
    store.onRefresh();
    listener.registerListeners(store.props.refreshKeys, (keepRows) => store.onRefresh(keepRows !== true));
    return () => {
      listener.unRegisterListeners();
      store.dispose();
    };
  }, [store]);

  const { emptyView, initView, loadingView, errorView, ...emptyProps } = props.placeHolderProps ?? {};
  // A list with a header keeps it while its rows are tried again.
  const isLoadingRows = Boolean(props.ListHeaderComponent) && store._loadState === LoadState.Loading;
  return (
    <StateContainerView
      loadState={isLoadingRows ? LoadState.Finish : store._loadState}
      initView={initView}
      loadingView={loadingView}
      errorView={errorView}
      onRetry={() => store.retryLoad()}
    >
      <Rows
        store={store}
        rows={isLoadingRows ? [] : store.rows}
        empty={isLoadingRows ? <RowsLoading /> : (emptyView ?? <EmptyStateView {...emptyProps} />)}
      />
    </StateContainerView>
  );
}

export const RefreshListView = observer(RefreshList) as typeof RefreshList;

interface RowsProps<Item> {
  store: RefreshListStore<Item>;
  rows: Item[];
  empty: ReactElement;
}

const Rows = observer(({ store, rows, empty }: RowsProps<any>) => {
  const { renderItem, renderSectionHeader, stickySectionHeadersEnabled, ...props } = store.props;
  const { enableRefresh = true, enableLoadMore = true, showEmptyView = true } = props;
  const isSectioned = renderSectionHeader !== undefined;
  const lines = useMemo(() => (isSectioned ? linesOf(rows) : undefined), [rows, isSectioned]);
  const renderLine = ({ item: { section, row, index } }: { item: SectionLine<any> }) =>
    row === undefined ? (renderSectionHeader?.(section) ?? null) : renderItem({ item: row, index });
  return (
    <FlashList
      showsVerticalScrollIndicator={false}
      onEndReachedThreshold={isWeb() ? 0.5 : 0.2}
      ListFooterComponent={
        enableLoadMore ? (
          <RefreshFooterView footRefreshState={store._footerState} onRetryLoading={() => store.loadMore()} />
        ) : undefined
      }
      // A short list has its foot at the bottom of the page.
      ListFooterComponentStyle={styles.footer}
      // New rows above must not push the ones in sight away from the top.
      maintainVisibleContentPosition={{ disabled: true }}
      {...props}
      contentContainerStyle={[styles.content, props.contentContainerStyle]}
      ref={(view) => {
        store.listView = view;
      }}
      data={lines ?? rows}
      renderItem={lines ? renderLine : renderItem}
      getItemType={lines ? (line) => (isHead(line) ? 'head' : 'row') : props.getItemType}
      stickyHeaderIndices={lines && stickySectionHeadersEnabled ? headIndices(lines) : props.stickyHeaderIndices}
      ListEmptyComponent={showEmptyView ? empty : undefined}
      onEndReached={() => store.onEndReached()}
      refreshControl={
        enableRefresh ? (
          <RefreshControl refreshing={store._isHeaderRefreshing} onRefresh={() => store.onRefresh(false)} />
        ) : undefined
      }
    />
  );
});

const RowsLoading = () => <LoadingView style={{ height: getWindowHeight() }} />;

const styles = StyleSheet.create({ content: { flexGrow: 1 }, footer: { marginTop: 'auto' } });
