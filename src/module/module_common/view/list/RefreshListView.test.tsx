/*
 * Drives the list through a pretend server whose replies the test releases by hand, so that
 * requests can overlap, fail or come late in a chosen order. `pages` notes what was asked and
 * holds the promises, and `show` mounts the list, which asks for its first page at once, and hands
 * back its store. The tests then mix replies with scrolling, returning, refresh events and changed
 * props. They compare the requests in `asked`, the records in the store's `rows` and the texts on
 * the screen from `rows()`. A reply is chosen by the order of its request, counted from 0, and not
 * by its page number, so an additional request shifts the indices after it.
 */
import { refreshList } from '@common/event/refresh';
import { presentGround } from '@common/ground/ground';
import { type PageGround, PageGroundContext } from '@common/ground/useRenewal';
import { NoAnswer, Refusal } from '@common/network/failures';
import { dropGaps } from '@common/network/gaps';
import { hasMorePages } from '@common/network/pages';
import { ImageExt, Text } from '@common/ui';
import type { FilterQuery } from '@common/view/filter/FilterTab';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { observable } from 'mobx';
import { createRef, useState } from 'react';
import { AccessibilityInfo } from 'react-native';
import { type RefreshListRef, RefreshListView } from './RefreshListView';
import * as sight from './sight';

interface Course {
  id: number;
}

/** A server that answers when told to. */
function pages() {
  // Without a query an entry is the bare page number, with one it is a pair: `[1, 2]` means two
  // pages asked for, `[[1, { vip: 1 }]]` one page with its query.
  const asked: unknown[] = [];
  const answers: { resolve(reply: any): void; reject(error: unknown): void }[] = [];
  const onFetch = (page: number, query?: FilterQuery | string) => {
    asked.push(query ? [page, query] : page);
    return new Promise<Course[]>((resolve, reject) => answers.push({ resolve, reject }));
  };
  // The async `act` lets the promise handlers and the drawing they cause finish, so that the next
  // `expect` sees the outcome. An index that has not been asked for yet throws here.
  const answer = (index: number, reply: unknown) => act(async () => answers[index].resolve(reply));
  const refuse = (index: number) => act(async () => answers[index].reject(new Refusal(500, '')));
  // No reply at all, as opposed to the server's refusal above. The tests need both, since rows
  // that are already there outlive a reload that got no answer.
  const cut = (index: number) => act(async () => answers[index].reject(new NoAnswer('Network request failed')));
  return { asked, onFetch, answer, refuse, cut };
}

const course = (...ids: number[]) => ids.map((id) => ({ id }));
/**
 * With limit 2 and total 5, pages 1 and 2 have more behind them (2 and 4 rows are fewer than 5),
 * and page 3 is the last (3 × 2 covers 5).
 */
const reply = (page: number, ...ids: number[]) => ({ list: course(...ids), limit: 2, current_page: page, total: 5 });
/**
 * `queryAllByText` gives an empty array when nothing matches, so a test can expect `[]`. The order
 * is that of drawing, which need not be that of the list; tests where rows move therefore sort the
 * texts.
 */
const rows = () => screen.queryAllByText(/^课程/).map(({ props }) => [props.children].flat().join(''));

/**
 * `props` come last and so may replace `onFetch` and `renderItem`. The store that is returned
 * stays the same object through later renders, so `list.rows` can be read again after each step.
 */
async function show(server: ReturnType<typeof pages>, props = {}) {
  const ref = createRef<RefreshListRef<Course>>();
  await render(
    <RefreshListView<Course>
      ref={ref}
      onFetch={server.onFetch}
      renderItem={({ item }) => <Text>{`课程${item.id}`}</Text>}
      {...props}
    />,
  );
  return ref.current as RefreshListRef<Course>;
}

beforeEach(() => jest.spyOn(console, 'warn').mockImplementation());

// Replies count their pages in two ways. By limit and total, page 2 of 10 rows covers 20 but not
// 25; by `last_page`, page 1 of 3 has more, while a `last_page` of 0 means none. A bare array has
// no further page.
test.each([
  [{ limit: 10, current_page: 2, list: Array(10), total: 20 }, false],
  [{ limit: 10, current_page: 2, list: Array(10), total: 25 }, true],
  [{ current_page: 1, last_page: 3 }, true],
  [{ current_page: 3, last_page: 3 }, false],
  [{ current_page: 1, last_page: 0 }, false],
  [[], false],
])('%j has more pages: %s', (page, more) => {
  expect(hasMorePages(page as object)).toBe(more);
});

test('pages follow one another until the last', async () => {
  const server = pages();
  const list = await show(server);
  await server.answer(0, reply(1, 1, 2));
  expect(screen.getByText('上拉加载更多')).toBeOnTheScreen();
  await act(async () => list.onEndReached());
  // The end is reached again while page 2 is still on its way. This must not ask for page 2 twice
  // or skip to page 3.
  await act(async () => list.onEndReached());
  expect(server.asked).toEqual([1, 2]);
  await server.answer(1, reply(2, 3, 4));
  await act(async () => list.onEndReached());
  await server.answer(2, reply(3, 5));
  expect(list.rows).toEqual(course(1, 2, 3, 4, 5));
  expect(screen.getByText('没有更多了')).toBeOnTheScreen();
});

test('a page that repeats the one before it is the end', async () => {
  const server = pages();
  const list = await show(server);
  await server.answer(0, reply(1, 1, 2));
  await act(async () => list.onEndReached());
  // Page 2 was asked for, and page 1 came again. By its numbers the reply promises more (2 of 5),
  // so the repeated rows themselves must end the list; otherwise each scroll would ask on without
  // end.
  await server.answer(1, reply(1, 1, 2));
  await act(async () => list.onEndReached());
  expect([server.asked, list.rows]).toEqual([[1, 2], course(1, 2)]);
  expect(screen.getByText('没有更多了')).toBeOnTheScreen();
  // Only pages that brought rows of their own are loaded again, hence a single request for page 1.
  await act(async () => list.handlerScrollRefresh());
  expect(server.asked).toEqual([1, 2, 1]);
});

test('a reply that a newer request has overtaken is dropped', async () => {
  const server = pages();
  const list = await show(server);
  await server.answer(0, reply(1, 1, 2));
  await act(async () => list.loadMore());
  // This list has no `refreshKeys`, so the event asks for nothing. The indices below rely on that:
  // request 1 is page 2 of the old rows, and request 2 comes from `onRefresh`.
  await act(async () => refreshList('courses'));
  await act(async () => list.onRefresh(false));
  await server.answer(1, reply(2, 3, 4));
  await server.answer(2, reply(1, 8, 9));
  expect(rows()).toEqual(['课程8', '课程9']);
});

// Both ways end in `handlerScrollRefresh`: the first calls it directly, the second through the
// listener, which does so when the event carries `true`.
test.each<[string, (list: RefreshListRef<Course>) => void]>([
  ['coming back', (list) => list.handlerScrollRefresh()],
  ['a change on another page', () => refreshList('courses', true)],
])('%s loads the pages in sight again, and leaves the rows meanwhile', async (_, refresh) => {
  const server = pages();
  const list = await show(server, { refreshKeys: 'courses' });
  await server.answer(0, reply(1, 1, 2));
  await act(async () => list.loadMore());
  await server.answer(1, reply(2, 3, 4));
  await act(async () => refresh(list));
  expect(server.asked).toEqual([1, 2, 1, 2]);
  // One of two replies is in. The rows change only once both are there, so that old and new pages
  // are not mixed: 2 becomes 9 after request 3 and not before.
  await server.answer(2, reply(1, 1, 9));
  expect(list.rows).toEqual(course(1, 2, 3, 4));
  await server.answer(3, reply(2, 3, 4));
  expect(list.rows).toEqual(course(1, 9, 3, 4));
  await act(async () => list.onEndReached());
  // The reload leaves the count of pages as it was: after pages 1 and 2 comes 3.
  expect(server.asked.at(-1)).toBe(3);
});

test('a long list loads again where it is looked at, and after a failure not before its time', async () => {
  const school = pages();
  const list = await show(school);
  // Page p brings rows 2p − 1 and 2p, so eight pages make 16 rows of 20, and the row at index i
  // belongs to page ⌊i / 2⌋ + 1.
  const answer = (index: number) => {
    const page = school.asked[index] as number;
    return school.answer(index, { ...reply(page, 2 * page - 1, 2 * page), total: 20 });
  };
  for (const index of [0, 1, 2, 3, 4, 5, 6, 7]) {
    if (index > 0) await act(async () => list.loadMore());
    await answer(index);
  }
  // Index 9 lies on page 5, so coming back asks for pages 1 and 5 and leaves the other six alone.
  const rowsInSight = jest.spyOn(sight, 'rowsInSight').mockReturnValue({ first: 9, last: 9 });
  await act(async () => list.handlerScrollRefresh());
  expect(school.asked.slice(8)).toEqual([1, 5]);
  await answer(8);
  await school.cut(9);
  // Indices 5 and 6 lie on pages 3 and 4. Drawing them asks for nothing, because the reload before
  // has failed; only the next return tries again, with page 1 and these two.
  rowsInSight.mockReturnValue({ first: 5, last: 6 });
  await act(async () => list.onRowsDrawn());
  expect(school.asked).toHaveLength(10);
  await act(async () => list.handlerScrollRefresh());
  expect(school.asked.slice(10)).toEqual([1, 3, 4]);
  for (const index of [10, 11, 12]) await answer(index);
  // Pages 3 and 4 are fresh now, so drawing them again is silent. Index 8 brings page 5 into
  // sight, which is still old, and it alone is loaded. The 16 rows stay throughout.
  await act(async () => list.onRowsDrawn());
  rowsInSight.mockReturnValue({ first: 8, last: 8 });
  await act(async () => list.onRowsDrawn());
  expect(school.asked.slice(13)).toEqual([5]);
  expect(list.rows).toHaveLength(16);
  rowsInSight.mockRestore();
});

test('whoever comes back without a line keeps the rows, and goes on with the next page', async () => {
  const server = pages();
  const list = await show(server);
  await server.answer(0, reply(1, 1, 2));
  await act(async () => list.handlerScrollRefresh());
  await server.cut(1);
  expect(rows()).toEqual(['课程1', '课程2']);
  // The failed reload must neither block further pages nor set the count back: page 2 follows, and
  // its row joins the two that were kept.
  await act(async () => list.onEndReached());
  await server.answer(2, reply(2, 3));
  expect([server.asked, list.rows]).toEqual([[1, 1, 2], course(1, 2, 3)]);
});

test.each(['onRefresh', 'handlerScrollRefresh'] as const)(
  'after %s the old rows ask for no further page',
  async (load) => {
    const server = pages();
    const list = await show(server);
    await server.answer(0, reply(1, 1, 2));
    await act(async () => list[load]());
    // The reload is still under way. A further page asked for now would belong to rows that are
    // about to be replaced.
    await act(async () => list.onEndReached());
    expect(server.asked).toEqual([1, 1]);
  },
);

test('whoever comes back to an empty list finds it empty, and to a failed one never', async () => {
  const server = pages();
  const list = await show(server);
  const isEmpty = () => screen.queryByText('暂无数据') !== null;
  await server.refuse(0);
  // After a failure nobody knows whether there are rows, so the list must not call itself empty
  // while it tries again. Once an empty reply has come, as below, even a reload without an answer
  // leaves that notice standing.
  await act(async () => list.handlerScrollRefresh());
  expect(isEmpty()).toBe(false);
  await server.answer(1, []);
  await act(async () => list.handlerScrollRefresh());
  await server.cut(2);
  expect(isEmpty()).toBe(true);
});

test('a failed page replaces the rows until it is loaded after all, and then they are where they were', async () => {
  const server = pages();
  const list = await show(server);
  await server.answer(0, reply(1, 1, 2));
  // Nothing is laid out in a test, so the list is told that the row at index 1 is in sight. That
  // is the place it has to return to after the failure.
  Object.assign(list.listView as object, { computeVisibleIndices: () => ({ startIndex: 1, endIndex: 1 }) });
  await act(async () => list.loadMore());
  await server.refuse(1);
  expect(rows()).toEqual([]);
  await fireEvent.press(screen.getByRole('button', { name: '重试' }));
  await server.answer(2, reply(2, 3));
  // Retrying asks for the failed page 2 only. Page 1 was kept in the store, although its rows had
  // left the screen.
  expect(server.asked).toEqual([1, 2, 2]);
  // Rows out of sight are drawn a moment later.
  await waitFor(() => expect(rows().sort()).toEqual(['课程1', '课程2', '课程3']));
  expect(list.listView?.props.initialScrollIndex).toBe(1);
  // A refresh starts from the top, so the remembered place must be forgotten, or the new rows
  // would open at index 1.
  await act(async () => list.onRefresh());
  await server.answer(3, reply(1, 1, 2));
  expect(list.listView?.props.initialScrollIndex).toBeUndefined();
});

test('rows that are nothing are left out, but counted: else the list would ask for a page that does not exist', async () => {
  const server = pages();
  const list = await show(server);
  const sent = { list: [null, { id: 1 }, null], limit: 3, current_page: 1, total: 3, marks: [null, 'A'] };
  // Works on the reply itself: the two nulls leave `list`, while `marks` keeps its own. One row
  // remains of a total of 3, yet page 1 with limit 3 covers them all, so the list is at its end.
  dropGaps(sent);
  await server.answer(0, sent);
  expect([list.rows, sent.marks]).toEqual([course(1), [null, 'A']]);
  expect(screen.getByText('没有更多了')).toBeOnTheScreen();
});

test('a row may still tell its size when it has gone', async () => {
  const list = (...ids: number[]) => (
    <RefreshListView data={course(...ids)} renderItem={({ item }) => <Text>{`课程${item.id}`}</Text>} />
  );
  await render(list(1, 2));
  const { onLayout } = (await screen.findByText('课程2')).parent?.props ?? {};
  await screen.rerender(list(1));
  // The handler is called after its row has been removed. There is no `expect`: the test passes if
  // the call does not throw.
  onLayout({ nativeEvent: { layout: { width: 1, height: 1 } } });
});

test('whoever comes back finds what was refused before a login, and after a purchase what has become of the rows', async () => {
  const server = pages();
  const lookAt = (change: Partial<PageGround>) => (
    <PageGroundContext value={{ ...presentGround(), visits: 0, ...change }}>
      <RefreshListView<Course> onFetch={server.onFetch} renderItem={({ item }) => <Text>{`课程${item.id}`}</Text>} />
    </PageGroundContext>
  );
  const comeBack = async (change: Partial<PageGround>) => {
    await screen.rerender(lookAt(change));
    // Waits one timer turn, so that a reload set off by the change has had time to ask. Without it
    // an unchanged count would prove nothing.
    await act(() => new Promise((done) => setTimeout(done)));
    return server.asked.length;
  };
  await render(lookAt({}));
  await server.refuse(0);
  expect(await comeBack({ logins: 1 })).toBe(2);
  await server.answer(1, course(1));
  // The second login asks for nothing, because no load stands refused any more. `news` then
  // reloads rows that had loaded well, and they stay while request 2 is open.
  expect(await comeBack({ logins: 2 })).toBe(2);
  expect(await comeBack({ logins: 2, news: 1 })).toBe(3);
  expect(rows()).toEqual(['课程1']);
});

test('a list that always shows offers the failed page at its foot', async () => {
  const server = pages();
  await show(server, { alwaysShowListView: true, placeHolderProps: { emptyText: '还没有课程' } });
  await server.refuse(0);
  expect(screen.getByText('还没有课程')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('点击重新加载'));
  await server.answer(1, reply(1, 1));
  expect(rows()).toEqual(['课程1']);
});

test('a page without its rows counts as failed', async () => {
  const server = pages();
  await show(server);
  await server.answer(0, { limit: 2, current_page: 1, total: 5 });
  await fireEvent.press(screen.getByRole('button', { name: '重试' }));
  expect(server.asked).toEqual([1, 1]);
});

test('given rows show at once, also when they change', async () => {
  const list = (...ids: number[]) => (
    <RefreshListView data={course(...ids)} renderItem={({ item }) => <Text>{`课程${item.id}`}</Text>} />
  );
  await render(list(1));
  await screen.rerender(list(2, 3));
  await waitFor(() => expect(rows()).toEqual(['课程2', '课程3']));
});

/**
 * The mark lives in the row's own state, so it shows whether React kept the same row or built a
 * new one under another key.
 */
function MarkedRow({ id, index }: { id: number; index: number }) {
  const [mark, setMark] = useState('');
  return <Text onPress={() => setMark('✓')}>{`课程${index}:${id}${mark}`}</Text>;
}

test('a row always knows its place, and what it keeps for itself stays with its record', async () => {
  const list = (...data: Partial<Course>[]) => (
    <RefreshListView data={data} renderItem={({ item, index }) => <MarkedRow id={item.id ?? 0} index={index} />} />
  );
  await render(list(...course(1, 2, 3)));
  await fireEvent.press(await screen.findByText('课程1:2'));
  await screen.rerender(list(...course(2, 3)));
  await waitFor(() => expect(rows().sort()).toEqual(['课程0:2✓', '课程1:3']));
  // Two records share id 2. The first keeps the key `id 2` and with it the mark; the second gets
  // `id 2, number 2` and starts without one.
  await screen.rerender(list(...course(3, 2, 2)));
  await waitFor(() => expect(rows().sort()).toEqual(['课程0:3', '课程1:2✓', '课程2:2']));
  await screen.rerender(list({}, {}));
  await waitFor(() => expect(rows()).toEqual(['课程0:0', '课程1:0']));
  await fireEvent.press(screen.getByText('课程1:0'));
  // Records without an id are named by their content, so these new but equal objects get the keys
  // `{}` and `{}, number 2` again, and the mark stays with the second.
  await screen.rerender(list({}, {}));
  expect(rows().sort()).toEqual(['课程0:0', '课程1:0✓']);
});

test('rows follow what they read of a store, and the list what the page does with its rows', async () => {
  const hookData = observable(course(1, 2));
  const chosen = observable.box(1);
  const renderItem = ({ item }: { item: Course }) => (
    <Text>{`课程${item.id}${chosen.get() === item.id ? '✓' : ''}`}</Text>
  );
  await show(pages(), { onFetch: async () => [], onHookData: jest.fn(), hookData, renderItem });
  await waitFor(() => expect(rows()).toEqual(['课程1✓', '课程2']));
  await act(async () => chosen.set(2));
  expect(rows()).toEqual(['课程1', '课程2✓']);
  // `splice` changes the array in place and no prop changes, so the list draws anew only if it
  // observes the array's contents. Likewise `chosen` reaches a row only if its `renderItem` runs
  // under observation.
  await act(async () => hookData.splice(0, 1));
  await waitFor(() => expect(rows()).toEqual(['课程2✓']));
});

test('pictures and filters that did not come are asked for again when the rows load anew', async () => {
  const server = pages();
  const source = { uri: 'https://school/a.png' };
  const onFetchFilters = jest.fn().mockRejectedValueOnce(new NoAnswer('')).mockResolvedValue([]);
  const renderItem = () => <ImageExt accessibilityLabel="封面" source={source} />;
  const list = await show(server, { onFetchFilters, renderItem });
  await server.answer(0, course(1));
  const picture = () => screen.getByLabelText('封面');
  await fireEvent(picture(), 'error', {});
  expect(picture().props.source).not.toEqual(source);
  // The first reload brings back the picture's own source and asks for the filters again, this
  // time with success. The second must leave the filters alone: three loads, but two calls.
  for (const load of [1, 2]) {
    await act(async () => list.onRefresh(false));
    await server.answer(load, course(1));
    expect(picture().props.source).toEqual(source);
  }
  expect(onFetchFilters).toHaveBeenCalledTimes(2);
});

describe('a list that follows a query', () => {
  const list = (server: ReturnType<typeof pages>, query: FilterQuery | string, props = {}) => (
    <RefreshListView
      query={query}
      onFetch={server.onFetch}
      renderItem={({ item }) => <Text>{`课程${item.id}`}</Text>}
      {...props}
    />
  );

  test('loads anew for another one only, and no page of the old one counts', async () => {
    const server = pages();
    const ref = createRef<RefreshListRef<Course>>();
    await render(list(server, { vip: 1 }, { ref }));
    await server.answer(0, reply(1, 1, 2));
    // An equal query in a new object. The list checks its query after every render, so it has to
    // compare contents; comparing identity would reload here and shift the indices below.
    await screen.rerender(list(server, { vip: 1 }, { ref }));
    await act(async () => ref.current?.onEndReached());
    await screen.rerender(list(server, { vip: 2 }, { ref }));
    expect(rows()).toEqual([]);
    // Page 2 of the old query arrives after the change and must not show under the new one.
    await server.answer(1, reply(2, 3, 4));
    expect(rows()).toEqual([]);
    await server.answer(2, reply(1, 8, 9));
    await waitFor(() => expect(rows()).toEqual(['课程8', '课程9']));
    await act(async () => ref.current?.onEndReached());
    expect(server.asked).toEqual([
      [1, { vip: 1 }],
      [2, { vip: 1 }],
      [1, { vip: 2 }],
      [2, { vip: 2 }],
    ]);
  });

  test('is heard once for each search and filter, and not when it renews itself or grows', async () => {
    const said = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);
    const server = pages();
    const ref = createRef<RefreshListRef<Course>>();
    await render(list(server, '雅思', { ref }));
    await server.answer(0, reply(1, 1, 2));
    await act(async () => ref.current?.onEndReached());
    await server.answer(1, reply(2, 3, 4));
    await act(async () => ref.current?.onRefresh(false));
    await server.answer(2, reply(1, 1, 2));
    // Only the first reply to the search is announced; the further page and the refresh are
    // silent. Each call carries options too, hence the look at its first argument alone.
    expect(said.mock.calls.map(([text]) => text)).toEqual(['已找到结果']);
    await screen.rerender(list(server, '没有这样的课', { ref }));
    await server.answer(3, []);
    expect(said.mock.calls.map(([text]) => text)).toEqual(['已找到结果', '没有找到结果']);
  });

  test('keeps the rows of the old one where it should, but not before there are any', async () => {
    const server = pages();
    const props = { keepsRows: true };
    await render(list(server, { vip: 1 }, props));
    await screen.rerender(list(server, { vip: 2 }, props));
    // The first query was never answered, so there are no old rows to keep, and an empty notice
    // would claim something unknown.
    expect(screen.queryByText('暂无数据')).toBeNull();
    await server.answer(1, reply(1, 1, 2));
    await screen.rerender(list(server, { vip: 3 }, props));
    expect(rows()).toEqual(['课程1', '课程2']);
    await server.answer(2, reply(1, 8, 9));
    await waitFor(() => expect(rows()).toEqual(['课程8', '课程9']));
  });

  test('keeps its header, with one sign of loading below it', async () => {
    const server = pages();
    const props = { ListHeaderComponent: <Text>筛选</Text>, showEmptyView: false };
    await render(list(server, {}, props));
    await server.answer(0, reply(1, 1, 2));
    await screen.rerender(list(server, { vip: 1 }, props));
    // Two rounds, because a retry must look like the first load: the header stays, with one
    // labelled sign of loading and no loading text at the foot. The latest request is refused each
    // time, and the button starts the next.
    for (const _retry of [1, 2]) {
      expect(screen.getByText('筛选')).toBeOnTheScreen();
      expect(screen.getAllByLabelText('加载中')).toHaveLength(1);
      expect(screen.queryByText(/加载/)).toBeNull();
      await server.refuse(server.asked.length - 1);
      await fireEvent.press(screen.getByRole('button', { name: '重试' }));
    }
  });
});

test('a refresh event keeps the rows only when told to', async () => {
  const server = pages();
  await show(server, { refreshKeys: ['courses'] });
  await server.answer(0, reply(1, 1, 2));
  await act(async () => refreshList('courses', true));
  expect(rows()).toEqual(['课程1', '课程2']);
  // Comes while request 1 is still open. Without `true` the rows go at once, and request 2 is the
  // one that counts, so request 1 is left unanswered.
  await act(async () => refreshList('courses'));
  expect(rows()).toEqual([]);
  await server.answer(2, []);
  expect(screen.getByText('暂无数据')).toBeOnTheScreen();
});

test('a page that keeps the rows itself is given each page', async () => {
  const server = pages();
  const onHookData = jest.fn();
  // The page's `hookData` stays at one row here, since the mock stores nothing. What is handed
  // over is thus told by the calls alone: the rows of a page, and its number.
  const list = await show(server, { onHookData, hookData: course(1) });
  await server.answer(0, reply(1, 1, 2));
  await act(async () => list.onEndReached());
  expect(onHookData).toHaveBeenCalledWith(course(1, 2), 1);
  await server.answer(1, reply(2, 3, 4));
  await act(async () => list.handlerScrollRefresh());
  expect(server.asked).toEqual([1, 2, 1, 2]);
  // A part of them would take the place of all.
  await server.answer(2, reply(1, 1, 2));
  await server.cut(3);
  // Both calls stem from the first loading of pages 1 and 2. The reload got page 1 but not page 2,
  // so nothing of it is handed over.
  expect(onHookData).toHaveBeenCalledTimes(2);
});
