import type { Loaded } from '@common/ground/useRenewal';
import { noteLoad } from '@common/helper/failure/tries';
import { warn } from '@common/helper/failure/warn';
import { Latest } from '@common/helper/load/Latest';
import { checkEmpty } from '@common/helper/value/checkEmpty';
import { NoAnswer } from '@common/network/failures';
import { hasMorePages, type PagedReply } from '@common/network/pages';
import { quietly } from '@common/network/quietly';
import { announce } from '@common/ui/screenReader';
import { LoadState } from '@common/view/state/LoadState';
import type { FlashListRef } from '@shopify/flash-list';
import { action, observable, observableRef } from 'mobx';
import { ObservableList } from './ObservableList';
import { idOf, PagedRows } from './PagedRows';
import type { RefreshListProps } from './RefreshListProps';
import { RefreshState } from './RefreshState';
import { holdRows, rowsInSight, type Scroll, showFirstRow } from './sight';

/** What a list shows, and what it is loading. */
export class RefreshListStore<Item> {
  @observableRef accessor _data: Item[] = [];
  @observable accessor _loadState = LoadState.Init;
  failure?: unknown;
  @observable accessor _footerState = RefreshState.Idle;
  /** A pull is being answered: the rows stand and the pull's sign shows. */
  @observable accessor _isHeaderRefreshing = false;
  /** The list that is drawn, for scrolling; there only while rows are shown. */
  listView: FlashListRef<any> | null = null;
  /** The line in sight when a later page failed: the rows give way to the failure, and come back where they were. */
  spot?: number;
  readonly observableList = new ObservableList<Item>();
  /** When the rows load again. Set by the view. */
  loaded!: Loaded;
  private pages = new PagedRows<Item>();
  /** The page that the user waits for, or has last waited for. */
  private awaitedPage = 1;
  private isLoading = false;
  /** Old rows could not be loaded again. `loaded` tells when it is time for another try. */
  private isPausing = false;
  /** Scrolls to what should be in sight, once the rows that have come are drawn. */
  private scrollOnceDrawn?: Scroll;
  /** What all pages are asked with. */
  private query?: unknown;
  /** Somebody has chosen a filter, or searched. Those who cannot look are told once when something has come. */
  private isAwaited: boolean;
  private filters?: Promise<unknown>;
  private requests = new Latest();

  constructor(public props: RefreshListProps<Item, any>) {
    // A text is what somebody searches for.
    this.isAwaited = typeof props.query === 'string' && props.query !== '';
  }

  get rows(): Item[] {
    if (this.props.openObservable) return this.observableList.data;
    return this.props.hookData ?? this.props.data ?? this._data;
  }

  onRefresh(isShowLoading = true) {
    const loading = this.props.ListHeaderComponent ? LoadState.Init : LoadState.Loading;
    this.refresh(isShowLoading ? loading : LoadState.Finish, !isShowLoading);
  }

  /** Loads the rows of another query, once the page gives one. The header stays: filters may stand in it. */
  followQuery() {
    if (JSON.stringify(this.props.query) === JSON.stringify(this.query)) return;
    this.isAwaited = true;
    const isKept = this.props.keepsRows && this._loadState === LoadState.Finish;
    this.refresh(isKept ? LoadState.Finish : LoadState.Loading, isKept);
  }

  /** Whoever comes back finds the same spot: the rows stand, and load again as far as they are in sight. */
  @action handlerScrollRefresh(showsSign = false) {
    if (this._loadState !== LoadState.Finish) {
      this.onRefresh();
      return;
    }
    this._isHeaderRefreshing = showsSign;
    this.props.onRefreshCallback?.();
    this.beginLoading();
    if (!this.isWhole) this.pages.markOld();
    const all = Array.from({ length: this.pages.count }, (_, index) => index + 1);
    this.fetchPages([...new Set([1, ...(this.isWhole ? all : this.oldPagesInSight())])], true);
  }

  /** Nobody calls it, but its name stays. `onRefreshCallback` does not hear of it. */
  @action handlerRefreshCalendar() {
    this.hideLoading();
    this.fetchFirstPage();
  }

  @action private refresh(state: LoadState, isPulled = false) {
    this._loadState = state;
    this._isHeaderRefreshing = isPulled;
    this.props.onRefreshCallback?.();
    this.fetchFirstPage();
  }

  @action retryLoad() {
    this.props.onRetryCallBack?.();
    this._loadState = LoadState.Loading;
    this.fetchPage(this.awaitedPage);
  }

  @action loadMore() {
    if (this._footerState === RefreshState.Refreshing) return;
    this._footerState = RefreshState.Refreshing;
    this.fetchPage(this.pages.count + 1);
  }

  /** The end of the rows is in sight. After a failure only a press tries again. */
  onEndReached() {
    this.renewSight();
    const { enableLoadMore = true, onLoadMoreCallBack } = this.props;
    const canLoad = this._footerState === RefreshState.CanLoadMore && this.rows.length > 0;
    // While others load in their place, the rows are out of sight, or will have another end.
    if (!enableLoadMore || !canLoad || this._loadState !== LoadState.Finish || this.isLoading) return;
    this.loadMore();
    onLoadMoreCallBack?.();
  }

  /** Others have come, or the user has scrolled. */
  onRowsDrawn() {
    if (!this.listView) return;
    this.scrollOnceDrawn?.(this.listView);
    this.scrollOnceDrawn = undefined;
    this.renewSight();
  }

  /** Nobody calls it, but its name stays. */
  @action showLoading() {
    this._isHeaderRefreshing = true;
    this._loadState = LoadState.Init;
  }

  @action hideLoading() {
    this._isHeaderRefreshing = false;
    this._loadState = LoadState.Finish;
  }

  /** Nobody calls it, but its name stays. */
  getItemData(index: number): Item {
    return this._data[index];
  }

  /** The list is gone: a reply that is still out changes nothing. */
  dispose() {
    this.requests.drop();
  }

  /** All pages load again together: the screen keeps the rows itself, or without an `id` nobody can tell which have moved. */
  private get isWhole() {
    const { renderSectionHeader, onHookData, openObservable } = this.props;
    const isKept = Boolean(renderSectionHeader || onHookData || openObservable);
    return isKept || this._data.some((row) => idOf(row) === undefined);
  }

  /** Those that will soon be in sight count too. */
  private oldPagesInSight() {
    const { first, last } = rowsInSight(this.listView);
    const reach = last - first;
    return this.pages.oldPages(first - reach, last + reach);
  }

  /** Loads old rows again that the user has scrolled to. */
  private renewSight() {
    if (this._loadState !== LoadState.Finish || this.isLoading || this.isPausing) return;
    const pages = this.oldPagesInSight();
    if (pages.length > 0) this.fetchPages(pages, true);
  }

  private beginLoading() {
    this.spot = undefined;
    this.isPausing = false;
    this.loaded.noteLoading(this._loadState !== LoadState.Finish);
    this.query = this.props.query;
  }

  private fetchFirstPage() {
    this.beginLoading();
    this.pages = new PagedRows();
    this.fetchPage(1);
  }

  private fetchPage(page: number) {
    this.awaitedPage = page;
    this.fetchPages([page]);
  }

  /** With `isStanding`, the pages are here already: their rows stand until they have come again. */
  private fetchPages(pages: number[], isStanding = false) {
    const { data, onFetch } = this.props;
    if (data) {
      this._data = data;
      this.hideLoading();
      return;
    }
    if (!onFetch) return;
    this.fetchFilters();
    this.isLoading = true;
    const { query } = this;
    this.requests.run(
      // The list itself shows what the school refuses.
      () => quietly(() => Promise.allSettled(pages.map((page) => onFetch(page, query)))),
      action((replies) => {
        const failed = replies.find((reply) => reply.status === 'rejected');
        if (failed && this.isWhole) throw failed.reason;
        if (isStanding) this.scrollOnceDrawn = holdRows(this.listView);
        else if (pages[0] === 1) this.scrollOnceDrawn = showFirstRow(this.listView, this.props.headHeight);
        replies.forEach((reply, index) => {
          if (reply.status === 'fulfilled') this._handleData(pages[index], reply.value);
        });
        if (failed) throw failed.reason;
        this.isLoading = false;
        this.loaded.noteSuccess();
      }),
      (failure) => {
        this.isLoading = false;
        this.isPausing = isStanding;
        this.loaded.noteFailure(failure, isStanding);
        if (isStanding) this.keepRows();
        else this.onFailure(failure);
      },
    );
  }

  private fetchFilters() {
    this.filters ??= this.props.onFetchFilters?.().catch((failure) => {
      warn('the rows have no filters')(failure);
      this.filters = undefined;
    });
  }

  /** Applies a reply; with `isRecords` it already is the rows, as a page that has them puts them in. */
  @action _handleData(page: number, reply: unknown, isRecords = false) {
    const { resultCovertToList = recordsOf, onRefreshEndCallback } = this.props;
    const records = (isRecords ? reply : resultCovertToList(reply as any)) as Item[];
    const isEmpty = checkEmpty(records) || this.pages.isRepeated(page, records);
    if (!isEmpty && !Array.isArray(records)) throw new NoAnswer('The reply holds no list of rows.');
    const rows = isEmpty ? [] : records;
    this.pages.put(page, rows, !isEmpty && hasMorePages(reply as PagedReply<Item>));
    this.addRecords(page, rows);
    this.hideLoading();
    if (isEmpty && page === 1) this._footerState = RefreshState.Idle;
    else this._footerState = this.pages.hasMore ? RefreshState.CanLoadMore : RefreshState.NoMoreData;
    if (page === 1) {
      noteLoad();
      if (this.isAwaited) announce(isEmpty ? '没有找到结果' : '已找到结果');
      this.isAwaited = false;
    }
    onRefreshEndCallback?.();
  }

  private addRecords(page: number, records: Item[]) {
    const { onHookData, openObservable, mapStore } = this.props;
    if (onHookData) onHookData(records, page);
    else if (!openObservable) this._data = this.pages.all;
    else if (mapStore)
      this.observableList.setData(page, records, (record) => mapStore.createObserveData(record) as Item);
    else console.log('you must be set mapStore');
  }

  /** As if nobody had asked: the rows are still worth reading. */
  @action private keepRows() {
    if (this._footerState === RefreshState.Refreshing) this._footerState = RefreshState.CanLoadMore;
    this._isHeaderRefreshing = false;
    this.props.onRefreshEndCallback?.();
  }

  @action private onFailure(failure: unknown) {
    this.failure = failure;
    const { alwaysShowListView, onErrorCallBack, onRefreshEndCallback } = this.props;
    onErrorCallBack?.();
    if (this.awaitedPage > 1) this.spot = this.listView?.computeVisibleIndices().startIndex;
    this._loadState = alwaysShowListView ? LoadState.Finish : LoadState.Error;
    this._footerState = RefreshState.Failure;
    this._isHeaderRefreshing = false;
    onRefreshEndCallback?.();
  }
}

const recordsOf = <Item>(reply: PagedReply<Item> | Item[]) => (reply as PagedReply<Item>)?.list ?? reply;
