import type { Shown } from '@common/ground/useRenewal';
import { checkEmpty } from '@common/helper/checkEmpty';
import { Latest } from '@common/helper/Latest';
import { noteLoad } from '@common/helper/tries';
import { warn } from '@common/helper/warn';
import { NoAnswer, wordsOf } from '@common/network/failures';
import { hasMorePages, type PagedReply } from '@common/network/pages';
import { LoadState } from '@common/view/state/LoadState';
import type { FlashListRef } from '@shopify/flash-list';
import { action, observable, observableRef } from 'mobx';
import { ObservableList } from './ObservableList';
import type { RefreshListProps } from './RefreshListProps';
import { RefreshState } from './RefreshState';

/** The pages that a list has loaded, and what it is doing. */
export class RefreshListStore<Item> {
  @observableRef accessor _data: Item[] = [];
  @observable accessor _loadState = LoadState.Init;
  refusal?: string;
  @observable accessor _footerState = RefreshState.Idle;
  /** A pull is being answered: the rows stand and the pull's sign shows. */
  @observable accessor _isHeaderRefreshing = false;
  /** The list that is drawn, for scrolling; there only while rows are shown. */
  listView: FlashListRef<any> | null = null;
  /** The line in sight when a later page failed: the rows give way to the failure, and come back where they were. */
  spot?: number;
  readonly observableList = new ObservableList<Item>();
  /** The page that the next request asks for. */
  page = 1;
  /** Set by the view. */
  shown!: Shown;
  private loadedPages = 1;
  /** All pages are loading again below the rows that stand. */
  private isRenewing = false;
  /** Of the page that came last, as the school sent them. */
  private lastRows = '';
  /** What all of its pages are asked with. */
  private query?: unknown;
  private filters?: Promise<unknown>;
  private requests = new Latest();

  constructor(public props: RefreshListProps<Item, any>) {}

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
    const isKept = this.props.keepsRows && this._loadState === LoadState.Finish;
    this.refresh(isKept ? LoadState.Finish : LoadState.Loading, isKept);
  }

  /** Loads all pages again with the rows left standing: whoever comes back finds the same spot. */
  handlerScrollRefresh(showsSign = false) {
    if (this._loadState === LoadState.Finish) this.refresh(LoadState.Finish, showsSign, this.loadedPages);
    else this.onRefresh();
  }

  @action handlerRefreshCalendar() {
    this.hideLoading();
    this.fetchFirstPage();
  }

  @action private refresh(state: LoadState, isPulled = false, pages?: number) {
    this._loadState = state;
    this._isHeaderRefreshing = isPulled;
    this.props.onRefreshCallback?.();
    this.fetchFirstPage(pages);
  }

  @action retryLoad() {
    this.props.onRetryCallBack?.();
    this._loadState = LoadState.Loading;
    this.fetchPage();
  }

  @action loadMore() {
    if (this._footerState === RefreshState.Refreshing) return;
    this._footerState = RefreshState.Refreshing;
    this.fetchPage();
  }

  /** The end of the rows is in sight. After a failure only a press tries again. */
  onEndReached() {
    const { enableLoadMore = true, onLoadMoreCallBack } = this.props;
    const canLoad = this._footerState === RefreshState.CanLoadMore && this.rows.length > 0;
    // While others load in their place, the rows are out of sight, or will have another end.
    const isShown = this._loadState === LoadState.Finish && !this._isHeaderRefreshing && !this.isRenewing;
    if (!enableLoadMore || !canLoad || !isShown) return;
    this.loadMore();
    onLoadMoreCallBack?.();
  }

  @action showLoading() {
    this._isHeaderRefreshing = true;
    this._loadState = LoadState.Init;
  }

  @action hideLoading() {
    this._isHeaderRefreshing = false;
    this._loadState = LoadState.Finish;
  }

  getItemData(index: number): Item {
    return this._data[index];
  }

  /** The list is gone: a reply that is still out changes nothing. */
  dispose() {
    this.requests.drop();
  }

  private fetchFirstPage(pages?: number) {
    if (!pages) this.page = 1;
    this.spot = undefined;
    this.shown.noteLoading();
    this.query = this.props.query;
    this.fetchPage(pages);
  }

  /** The next one; or as many as are there, whose rows stand until all have come. */
  private fetchPage(again?: number) {
    const { data, onFetch } = this.props;
    if (data) {
      this._data = data;
      this.hideLoading();
      return;
    }
    if (!onFetch) return;
    this.fetchFilters();
    this.isRenewing = Boolean(again);
    const { query } = this;
    const pages = again ? Array.from({ length: again }, (_, index) => index + 1) : [this.page];
    this.requests.run(
      () => Promise.all(pages.map((number) => onFetch(number, query))),
      action((replies) => {
        this.isRenewing = false;
        replies.forEach((reply, index) => this._handleData(pages[index], reply));
      }),
      (failure) => {
        this.isRenewing = false;
        this.shown.noteFailure(failure, Boolean(again));
        if (again) this.keepRows();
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
    const isEmpty = checkEmpty(records) || this.isRepeated(page, reply);
    if (!isEmpty && !Array.isArray(records)) throw new NoAnswer('The reply holds no list of rows.');
    const more = !isEmpty && hasMorePages(reply as PagedReply<Item>);
    this.addRecords(page, isEmpty ? [] : records);
    this.hideLoading();
    if (isEmpty && page === 1) this._footerState = RefreshState.Idle;
    else this._footerState = more ? RefreshState.CanLoadMore : RefreshState.NoMoreData;
    if (page === 1 || !isEmpty) this.loadedPages = page;
    this.page = more ? page + 1 : page;
    this.shown.noteSuccess();
    if (page === 1) noteLoad();
    onRefreshEndCallback?.();
  }

  /** Schools that do not page a list send the same rows whatever page they are asked for. */
  private isRepeated(page: number, reply: unknown) {
    const { lastRows } = this;
    this.lastRows = page > 1 || hasMorePages(reply as PagedReply<Item>) ? JSON.stringify(recordsOf(reply as any)) : '';
    return page > 1 && this.lastRows === lastRows;
  }

  private addRecords(page: number, records: Item[]) {
    const { onHookData, openObservable, mapStore } = this.props;
    if (onHookData) onHookData(records, page);
    else if (!openObservable) this._data = page === 1 ? records : [...this._data, ...records];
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
    this.refusal = wordsOf(failure);
    const { alwaysShowListView, onErrorCallBack, onRefreshEndCallback } = this.props;
    onErrorCallBack?.();
    if (this.page > 1) this.spot = this.listView?.computeVisibleIndices().startIndex;
    this._loadState = alwaysShowListView ? LoadState.Finish : LoadState.Error;
    this._footerState = RefreshState.Failure;
    this._isHeaderRefreshing = false;
    onRefreshEndCallback?.();
  }
}

const recordsOf = <Item>(reply: PagedReply<Item> | Item[]) => (reply as PagedReply<Item>)?.list ?? reply;
