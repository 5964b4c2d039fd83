import { CommonApi } from '@common/api/CommonApi';
import { action, observable, observableRef } from 'mobx';
import { LruStorageHelper } from './LruStorageHelper';

/** What a typed text asks for: keyboards add a blank, dictation a full stop. */
export const wordIn = (text: string) => text.trim().replace(/\s*。$/, '');

/** The text of a search page, the hints for it, and the searches before. */
export class SearchStore {
  @observable accessor searchText = '';
  /** What the results are for; they stay while the user types another text. */
  @observable accessor submittedText = '';
  /** Searches so far for the same text: each shows its results anew. */
  @observable accessor repeats = 0;
  @observableRef accessor historySearch: string[] = [];
  @observableRef accessor searchList: { title: string }[] = [];
  /** At first history and hints show, after a search its results. */
  @observable accessor pageStatus: 'init' | 'result' = 'init';
  lastRequestTime = 0;
  timer?: ReturnType<typeof setTimeout>;
  readonly delay = 500;

  constructor(
    readonly searchHistoryKey: string,
    readonly maxSaveLength = 5,
    /** Typing asks for hints. */
    readonly isTextChangeAutoSearch = true,
  ) {
    LruStorageHelper.get(searchHistoryKey).then((texts) => {
      this.historySearch = texts;
    });
  }

  get isCourseListShow() {
    return this.pageStatus === 'result';
  }

  /** There is something to search for. */
  get isHintListShow() {
    return wordIn(this.searchText) !== '';
  }

  @action onChangeText(text: string) {
    this.searchText = text;
    clearTimeout(this.timer);
    if (!this.isHintListShow) {
      this.pageStatus = 'init';
      this.searchList = [];
    } else if (this.isTextChangeAutoSearch) this.loadSearchList();
  }

  /** The first letter after a pause asks at once, quick typing once it rests. */
  private loadSearchList() {
    const now = Date.now();
    const text = this.searchText;
    if (now - this.lastRequestTime < this.delay) this.timer = setTimeout(() => this.searchKeyWord(text), this.delay);
    else this.searchKeyWord(text);
    this.lastRequestTime = now;
  }

  async searchKeyWord(text: string) {
    const word = wordIn(text);
    const reply = await CommonApi.getSearchList(10, 1, word).catch(() => undefined);
    if (reply && word === wordIn(this.searchText)) this.searchList = (reply.list ?? []).filter(({ title }) => title);
  }

  /** Searches for what is typed, or for a pressed hint. */
  @action searchPress(text = this.searchText) {
    this.keyHistoryPress(text);
    this.searchKeyWord(text);
  }

  @action keyHistoryPress(text: string) {
    const word = wordIn(text);
    if (word === this.submittedText) this.repeats++;
    this.searchText = text;
    this.submittedText = word;
    this.pageStatus = 'result';
    this.addHistorySearchStorage();
  }

  private async addHistorySearchStorage() {
    const text = this.submittedText;
    if (!text) return;
    this.historySearch = await LruStorageHelper.saveWithPromise(this.searchHistoryKey, text, this.maxSaveLength);
  }

  async deleteHistorySearchStorage(text: string) {
    this.historySearch = await LruStorageHelper.deleteWithPromise(this.searchHistoryKey, text);
  }

  deleteAll() {
    LruStorageHelper.clear(this.searchHistoryKey);
    this.historySearch = [];
  }

  dispose() {
    clearTimeout(this.timer);
  }
}
