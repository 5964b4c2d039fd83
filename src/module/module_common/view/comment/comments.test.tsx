/*
 * Tests the comment views by what a user sees and presses. The list gets its pages from a mocked
 * `onFetch`; the action sheet is opened through `CommentStore` inside a mounted `ModalView`, with
 * the account set on the global store beforehand. The last test covers the stars, both as buttons
 * and as a plain picture.
 */
import { answerRequests } from '@common/network/answerRequests';
import { NoAnswer } from '@common/network/failures';
import { Provider } from '@common/ui';
import { ModalView } from '@common/ui/modal/ModalView';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { CommentTypeEnun } from './CommentBean';
import { CommentList } from './CommentList';
import { CommentStore } from './CommentStore';
import { Rate } from './Rate';

/**
 * Builds a reply with one comment for each grade. The ids differ between pages: page 1 starts at
 * 10, page 2 at 20. The total stays 5 whatever number of grades is given, so three comments on
 * page 1 leave more to load.
 */
const page = (current_page: number, ...grades: number[]) => ({
  list: grades.map((grade, index) => ({ id: current_page * 10 + index, uid: 1, content: `第${grade}条`, grade })),
  limit: 3,
  current_page,
  total: 5,
});

describe('the head of the list', () => {
  test('averages all comments that are loaded, after a failure too', async () => {
    // Five comments in two pages: (5 + 4 + 4) / 3 = 4.3 at first, then (13 + 3 + 3) / 5 = 3.8.
    const onFetch = jest.fn(async (number: number) => (number === 1 ? page(1, 5, 4, 4) : page(2, 3, 3)));
    await render(<CommentList isInPage type={CommentTypeEnun.COURSE} onFetch={onFetch} />);
    expect(await screen.findByText('4.3')).toBeOnTheScreen();
    expect(screen.getByText('共有5条评价')).toBeOnTheScreen();
    onFetch.mockRejectedValueOnce(new NoAnswer('cut', 'no line'));
    await fireEvent.press(screen.getByText('查看更多评价'));
    await fireEvent.press(await screen.findByText('点击重新加载'));
    expect(await screen.findByText('3.8')).toBeOnTheScreen();
    // The failed page 2 is asked for again, and no page is skipped.
    expect(onFetch.mock.calls).toEqual([[1], [2], [2]]);
  });

  // Teachers have a comment but no head, so its text is awaited first; otherwise the absence of
  // the head would prove nothing while the list is still loading.
  test.each([
    ['comments on teachers', CommentTypeEnun.TEACHER, { ...page(1, 5), total: 1 }, '第5条'],
    ['no comments', CommentTypeEnun.GOODS, { list: [], total: 0 }, '暂无数据'],
  ])('is missing for %s', async (_, type, reply, shown) => {
    await render(<CommentList type={type} onFetch={async () => reply} />);
    expect(await screen.findByText(shown)).toBeOnTheScreen();
    expect(screen.queryByText('满分')).toBeNull();
  });
});

describe('what can be done with a comment', () => {
  const comment = { data: { id: 7, uid: 1, content: '很好' }, type: CommentTypeEnun.GOODS };
  // Fake timers let `press` skip the waiting times of the sheet and the dialog.
  beforeEach(() => void jest.useFakeTimers());
  afterEach(() => void jest.useRealTimers());
  // Mounts the `ModalView` before the sheet is shown, so that the sheet has a place to appear. The
  // account must be set earlier, because `showActionSheet` reads it when called.
  const open = async (actions: Partial<ConstructorParameters<typeof CommentStore>[0]> = {}) => {
    await render(
      <Provider>
        <ModalView />
      </Provider>,
    );
    await act(async () => new CommentStore({ ...comment, ...actions }).showActionSheet());
  };
  const press = async (name: string) => {
    await fireEvent.press(screen.getByRole('button', { name }));
    // Lets a second pass, so that what a press starts by timers is done before the next query.
    await act(async () => jest.advanceTimersByTime(1000));
  };
  const logIn = (user_id: number, isLogin = true) => Object.assign(globalStore.accountStore, { user_id, isLogin });

  test.each([
    ['its author', 1, true, {}, ['复制', '删除', '取消']],
    ['somebody else', 2, true, {}, ['复制', '举报', '取消']],
    ['its author, logged out', 1, false, {}, ['复制', '举报', '取消']],
    ['its author, without a copy', 1, true, { hideCope: true }, ['删除', '取消']],
  ])('by %s', async (_, user_id, isLogin, actions, choices) => {
    logIn(user_id, isLogin);
    await open(actions);
    // Compares the labels in the order on screen, not just their presence.
    expect(screen.getAllByText(/^(复制|删除|举报|取消)$/).map(({ props }) => props.children)).toEqual(choices);
  });

  test('a deletion asks first, and one that fails leaves the list alone', async () => {
    logIn(1);
    // The address holds the name for goods and the id 7. Code 201 counts as a failure here.
    const sent = answerRequests({ 'api/app/goods/comment/7': { code: 201, msg: '请稍后再试' } });
    const onRefreshList = jest.fn();
    const remove = async () => {
      await press('删除');
      expect(screen.getByText('删除后，该内容将不再展示，是否确认？')).toBeOnTheScreen();
      await press('确定');
    };
    await open({ onRefreshList });
    await remove();
    expect(sent).toHaveLength(1);
    expect(onRefreshList).not.toHaveBeenCalled();

    const onDelete = jest.fn(async () => undefined);
    // The `ModalView` from `open` is still mounted, so the store is called directly and nothing is
    // rendered twice.
    await act(async () => new CommentStore({ ...comment, onDelete, onRefreshList }).showActionSheet());
    await remove();
    expect(onRefreshList).toHaveBeenCalledTimes(1);
    // `onDelete` ran once, and the one request is still that of the first attempt.
    expect([onDelete.mock.calls.length, sent.length]).toEqual([1, 1]);
  });
});

test('stars are chosen from 1 on, unless they are there to look at', async () => {
  const onGetRate = jest.fn();
  await render(<Rate rate={5} onGetRate={onGetRate} />);
  await fireEvent.press(screen.getByRole('button', { name: '3星' }));
  expect(onGetRate.mock.calls).toEqual([[3]]);
  // The rate of 3 chosen before gives way to the new one from the props.
  await screen.rerender(<Rate readonly rate="4.3" onGetRate={onGetRate} />);
  expect(screen.queryByRole('button')).toBeNull();
  expect(screen.getByLabelText('4.3星')).toBeOnTheScreen();
});
