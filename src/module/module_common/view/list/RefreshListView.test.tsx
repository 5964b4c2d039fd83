import { refreshList } from '@common/event/refresh';
import { Text } from '@common/ui';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { createRef } from 'react';
import { hasMorePages } from './RefreshListStore';
import { type RefreshListRef, RefreshListView } from './RefreshListView';

interface Course {
  id: number;
}

/** A server that answers when told to. */
function pages() {
  const asked: number[] = [];
  const answers: { resolve(reply: unknown): void; reject(error: unknown): void }[] = [];
  const onFetch = jest.fn((page: number) => {
    asked.push(page);
    return new Promise<unknown>((resolve, reject) => answers.push({ resolve, reject }));
  });
  const answer = (index: number, reply: unknown) => act(async () => answers[index].resolve(reply));
  const refuse = (index: number) => act(async () => answers[index].reject({ code: 500 }));
  return { asked, onFetch, answer, refuse };
}

const course = (...ids: number[]) => ids.map((id) => ({ id }));
const reply = (page: number, ...ids: number[]) => ({ list: course(...ids), limit: 2, current_page: page, total: 5 });
const rows = () => screen.queryAllByText(/^课程/).map(({ props }) => [props.children].flat().join(''));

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
  await act(async () => list.onEndReached());
  expect(server.asked).toEqual([1, 2]);
  await server.answer(1, reply(2, 3, 4));
  await act(async () => list.onEndReached());
  await server.answer(2, reply(3, 5));
  expect(list.rows).toEqual(course(1, 2, 3, 4, 5));
  expect(screen.getByText('没有更多了')).toBeOnTheScreen();
});

test('a reply that a newer request has overtaken is dropped', async () => {
  const server = pages();
  const list = await show(server);
  await server.answer(0, reply(1, 1, 2));
  await act(async () => list.loadMore());
  await act(async () => refreshList('courses'));
  await act(async () => list.onRefresh(false));
  await server.answer(1, reply(2, 3, 4));
  await server.answer(2, reply(1, 8, 9));
  expect(rows()).toEqual(['课程8', '课程9']);
});

test('a failed page replaces the rows until it is loaded after all', async () => {
  const server = pages();
  const list = await show(server);
  await server.answer(0, reply(1, 1, 2));
  await act(async () => list.loadMore());
  await server.refuse(1);
  expect(rows()).toEqual([]);
  await fireEvent.press(screen.getByRole('button', { name: '重试' }));
  await server.answer(2, reply(2, 3));
  expect(server.asked).toEqual([1, 2, 2]);
  // Rows below the window are drawn a moment later.
  await waitFor(() => expect(rows()).toEqual(['课程1', '课程2', '课程3']));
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

test('a refresh event keeps the rows only when told to', async () => {
  const server = pages();
  await show(server, { refreshKeys: ['courses'] });
  await server.answer(0, reply(1, 1, 2));
  await act(async () => refreshList('courses', true));
  expect(rows()).toEqual(['课程1', '课程2']);
  await act(async () => refreshList('courses'));
  expect(rows()).toEqual([]);
  await server.answer(2, []);
  expect(screen.getByText('暂无数据')).toBeOnTheScreen();
});

test('a page that keeps the rows itself is given each page', async () => {
  const server = pages();
  const onHookData = jest.fn();
  const list = await show(server, { onHookData, hookData: course(1) });
  await server.answer(0, reply(1, 1, 2));
  await act(async () => list.onEndReached());
  expect(onHookData).toHaveBeenCalledWith(course(1, 2), 1);
  expect(server.asked).toEqual([1, 2]);
});
