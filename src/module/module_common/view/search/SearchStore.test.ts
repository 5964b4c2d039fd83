import { CommonApi } from '@common/api/CommonApi';
import { Refusal } from '@common/network/failures';
import { StorageHelper } from '@common/storage/StorageHelper';
import { SearchStore } from './SearchStore';

const KEY = 'COURSEHISTORYSEARCH';
const settle = () => jest.advanceTimersByTimeAsync(0);

/** The school's answers to the asked texts, in that order, each given when the test says so. */
let answers: ((...titles: string[]) => Promise<void>)[];
let ask: jest.SpyInstance;
const asked = () => ask.mock.calls.map(([, , text]) => text);

beforeEach(() => {
  // The clock must start at 500 or more: the store's last request time begins at 0, and a smaller
  // gap would put the first letter on the timer.
  jest.useFakeTimers({ now: 1_000_000 });
  answers = [];
  ask = jest.spyOn(CommonApi, 'getSearchList').mockImplementation(
    () =>
      new Promise((resolve) => {
        answers.push((...titles) => {
          resolve({ list: titles.map((title) => ({ title })) });
          return settle();
        });
      }),
  );
  StorageHelper.clear();
});
afterEach(() => jest.useRealTimers());

test('the first letter asks for hints at once, quick typing once it rests', async () => {
  const store = new SearchStore(KEY);
  store.onChangeText('高');
  expect(asked()).toEqual(['高']);
  for (const text of ['高等', '高等数', '高等数学']) {
    await jest.advanceTimersByTimeAsync(100);
    store.onChangeText(text);
  }
  // The last change came at 300 ms and restarted the timer, so the request is due at 800 ms; this
  // stops at 799.
  await jest.advanceTimersByTimeAsync(499);
  expect(asked()).toEqual(['高']);
  await jest.advanceTimersByTimeAsync(1);
  expect(asked()).toEqual(['高', '高等数学']);

  // Exactly 500 ms after the last change, so this asks at once. The next letter only sets a timer,
  // which the blank then clears.
  store.onChangeText('高等');
  store.onChangeText('高');
  store.onChangeText(' ');
  await jest.advanceTimersByTimeAsync(1000);
  expect(asked()).toEqual(['高', '高等数学', '高等']);
});

test('hints for a text that has changed are dropped, and a failure leaves those that show', async () => {
  const store = new SearchStore(KEY);
  store.onChangeText('英');
  await jest.advanceTimersByTimeAsync(600);
  store.onChangeText('英语 ');
  await answers[1]('英语口语');
  // The older request answers last; its word 英 no longer matches the typed 英语, so its hints are
  // ignored.
  await answers[0]('英国历史');
  expect(store.searchList).toEqual([{ title: '英语口语' }]);

  ask.mockRejectedValueOnce(new Refusal(500, ''));
  await store.searchKeyWord('英语');
  expect(store.searchList).toHaveLength(1);
  store.onChangeText('');
  expect(store.searchList).toEqual([]);
});

test('the last five searches are kept, the latest first and none twice', async () => {
  const store = new SearchStore(KEY);
  const search = (text: string) => {
    store.onChangeText(text);
    store.searchPress();
    return settle();
  };
  // The sixth different word pushes out 语文, the second 数学 moves to the front, and the blank text
  // adds nothing.
  for (const text of ['语文', '数学。', ' 英语 ', '物理', '化学', '生物', '数学', '  ']) await search(text);
  const kept = ['数学', '生物', '化学', '物理', '英语'];
  expect(store.historySearch).toEqual(kept);

  const next = new SearchStore(KEY);
  await settle();
  expect(next.historySearch).toEqual(kept);
  next.keyHistoryPress('物理');
  await settle();
  await next.deleteHistorySearchStorage('生物');
  expect(next.historySearch).toEqual(['物理', '数学', '化学', '英语']);
  expect(next.isCourseListShow).toBe(true);

  next.deleteAll();
  const last = new SearchStore(KEY);
  await settle();
  expect(last.historySearch).toEqual([]);

  // Anything else would keep the page from being drawn.
  StorageHelper.save(KEY, [{}, '语文', null]);
  const damaged = new SearchStore(KEY);
  await settle();
  expect(damaged.historySearch).toEqual(['语文']);
});
