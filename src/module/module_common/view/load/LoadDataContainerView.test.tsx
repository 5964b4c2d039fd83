/*
 * Drives a container that loads its data in one request and checks what it shows and when it asks
 * again. Requests stay open until a test settles them through `answers`, so replies can come late,
 * in the wrong order or not at all. The number of entries also tells how many requests were made,
 * counted anew in each test. Reloads are set off by refresh keys, the ref, timers, navigation or
 * the app's state, and the result is read from the text on the screen.
 */
import { openPage } from '@common/app/openPage';
import { refreshPage } from '@common/event/refresh';
import { followReturns, renewStale } from '@common/ground/useRenewal';
import { answerRequests } from '@common/network/answerRequests';
import { NoAnswer, Refusal } from '@common/network/failures';
import { Text } from '@common/ui';
import { LoadState } from '@common/view/state/LoadState';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { createRef } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { type LoadDataContainerRef, LoadDataContainerView } from './LoadDataContainerView';
import { RouteFocus } from './RouteFocus';

/** Answers to the requests, in their order, each given when the test says so. */
let answers: { resolve(data: unknown): void; reject(error: unknown): void }[];
const onLoadSuccess = jest.fn();
const onLoadFail = jest.fn();
/**
 * Each call adds one entry, so `answers[n]` settles request n, counted from 0.
 */
const onFetch = () => new Promise<unknown>((resolve, reject) => answers.push({ resolve, reject }));

const container = createRef<LoadDataContainerRef>();
const open = () =>
  render(
    <LoadDataContainerView ref={container} refreshKeys="news" {...{ onFetch, onLoadSuccess, onLoadFail }}>
      <Text>校园新闻</Text>
    </LoadDataContainerView>,
  );
const shows = (text: string) => screen.queryByText(text) !== null;

beforeEach(() => {
  answers = [];
  jest.spyOn(console, 'warn').mockImplementation();
});

// Request 0 fails, the press on retry makes request 1, and the two refreshes make requests 2 and
// 3.
test('a page shows once its data is there, and keeps its content only when told to', async () => {
  await open();
  expect(screen.getByLabelText('加载中')).toBeOnTheScreen();
  await act(async () => answers[0].reject(new Refusal(203, '商品已下架')));
  expect(onLoadFail).toHaveBeenCalledTimes(1);
  expect(shows('商品已下架')).toBe(true);
  await fireEvent.press(screen.getByRole('button', { name: '重试' }));
  expect(screen.getByLabelText('加载中')).toBeOnTheScreen();
  await act(async () => answers[1].resolve('news'));
  expect(shows('校园新闻')).toBe(true);

  await act(async () => refreshPage('news', true));
  expect(shows('校园新闻')).toBe(true);
  await act(async () => refreshPage('news'));
  expect(shows('校园新闻')).toBe(false);
  // Request 3 has overtaken request 2, so this answer must be dropped: it neither ends the loading
  // nor reaches `onLoadSuccess`.
  await act(async () => answers[2].resolve('overtaken'));
  expect(shows('校园新闻')).toBe(false);
  await act(async () => answers[3].resolve('newest'));
  expect(onLoadSuccess.mock.calls.map(([data]) => data)).toEqual(['news', 'newest']);
});

test('who has turned back from the login page is offered it again', async () => {
  await open();
  await act(async () => answers[0].reject(new Refusal(202, '请先登录')));
  // The spy is set after the refusal, so the one call it counts comes from the press. The empty
  // implementation keeps the app from going to the login page.
  const goLogin = jest.spyOn(globalStore.accountStore, 'goLogin').mockImplementation();
  await fireEvent.press(screen.getByRole('button', { name: '登录/注册' }));
  expect(goLogin).toHaveBeenCalledTimes(1);
});

test('content outlives a failure, unless the user has chosen something else', async () => {
  await open();
  await act(async () => answers[0].reject(new NoAnswer('Network request failed')));
  expect(shows('你的手机网络出问题啦~')).toBe(true);
  // Only content or the empty state is kept during a quiet reload. Here an error stands, so the
  // loading state replaces it.
  await act(async () => refreshPage('news', true));
  expect(shows('校园新闻')).toBe(false);
  await act(async () => answers[1].resolve('news'));
  await act(async () => refreshPage('news', true));
  await act(async () => answers[2].reject(new Refusal(500, '')));
  expect(shows('校园新闻')).toBe(true);
  // The second argument says that the user wants something else. Request 3 never gets an answer,
  // and the quiet request 4 overtakes it.
  await act(async () => container.current?.loadData(false, true));
  // The user leaves the page meanwhile, and comes back.
  await act(async () => refreshPage('news', true));
  expect(shows('校园新闻')).toBe(true);
  // The wish behind request 3 still counts, because nothing has come since. So this failure shows,
  // although request 4 alone would have left the content standing.
  await act(async () => answers[4].reject(new Refusal(500, '')));
  expect(shows('校园新闻')).toBe(false);
});

test('that there is nothing outlives a failure too', async () => {
  // The container sets Finish before it calls `onLoadSuccess`, so the Empty set here is what
  // remains.
  onLoadSuccess.mockImplementationOnce((_, setLoadState) => setLoadState(LoadState.Empty));
  await open();
  await act(async () => answers[0].resolve('nothing'));
  await act(async () => refreshPage('news', true));
  expect(shows('暂无数据')).toBe(true);
  await act(async () => answers[1].reject(new Refusal(500, '')));
  expect(shows('暂无数据')).toBe(true);
});

test('what is old asks again by itself, less and less often, and at once when something is pressed', async () => {
  jest.useFakeTimers();
  // Takes chance out of the pauses, so that the seconds below are exact.
  jest.spyOn(Math, 'random').mockReturnValue(0);
  const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(1000 * seconds));
  await open();
  await act(async () => answers[0].resolve('news'));
  await act(async () => refreshPage('news', true));
  const failures = [new NoAnswer('cut', 'no line'), new Refusal(500, '')];
  // Even requests fail without an answer, odd ones by a refusal, so both kinds must lead to
  // another try.
  const fail = (request: number) => act(async () => answers[request].reject(failures[request % 2]));
  const asked: number[] = [];
  // Request 1 fails and is followed by request 2 within 5 seconds. After request 2 fails, 5
  // seconds are not enough but 10 are. The third round rejects request 2 once more, which does
  // nothing, as a promise settles once.
  for (const pause of [5, 5, 5]) {
    await fail(answers.length - 1);
    await pass(pause);
    asked.push(answers.length);
  }
  expect(asked).toEqual([3, 3, 4]);
  await fail(3);
  // No time passes before the count is checked: request 4 must go out without waiting for the
  // pause.
  renewStale();
  expect(answers).toHaveLength(5);
  await act(async () => answers[4].resolve('newest'));
  await pass(100);
  expect([answers.length, shows('校园新闻')]).toEqual([5, true]);
  jest.useRealTimers();
});

// Unmounting drops the open request. `answers` counts on over both openings, so the second page's
// request is number 1.
test('a reply that comes after the page was left changes nothing', async () => {
  await open();
  await screen.unmount();
  await act(async () => answers[0].resolve('late'));
  await open();
  await screen.unmount();
  await act(async () => answers[1].reject(new Refusal(500, '')));
  expect(onLoadSuccess).not.toHaveBeenCalled();
  expect(onLoadFail).not.toHaveBeenCalled();
});

test('whoever comes back to a page finds it loaded again, but for what loads once and has not failed', async () => {
  const [callback, always] = [jest.fn(), jest.fn()];
  const asked: string[] = [];
  const ask = (what: string) => {
    asked.push(what);
    return onFetch();
  };
  // The spy must stand before `followReturns` runs, so that listeners added from then on are
  // recorded and `showApp` can call them.
  const { calls } = jest.spyOn(AppState, 'addEventListener').mock;
  followReturns();
  const showApp = (state: string) => calls.forEach(([, tell]) => tell(state as AppStateStatus));
  const course = (
    <>
      <RouteFocus callback={callback} />
      <RouteFocus callback={always} ignoreFirstFocus={false} />
      <LoadDataContainerView onFetch={() => ask('course')} />
      <LoadDataContainerView loadsOnce onFetch={() => ask('film')} />
    </>
  );
  // Another page covers this one and goes away again, which takes the focus and gives it back.
  const comeBack = async () => {
    await act(async () => globalRouter.push('teacherDetail', { id: 1 }));
    await act(async () => globalRouter.goBack());
  };
  await openPage('courseDetail', { id: 1 }, { courseDetail: course, teacherDetail: <Text>老师</Text> });
  expect([callback.mock.calls.length, always.mock.calls.length, asked]).toEqual([0, 1, ['course', 'film']]);
  await comeBack();
  // Both first requests are still open, so coming back asks for nothing more.
  expect(asked).toHaveLength(2);
  await act(async () => answers[0].resolve('course'));
  await act(async () => answers[1].reject(new Refusal(201, '请先购买')));
  await comeBack();
  // The film is asked for again despite `loadsOnce`, because its first request was refused.
  expect([callback.mock.calls.length, always.mock.calls.length, asked.slice(2)]).toEqual([2, 3, ['course', 'film']]);
  await act(async () => answers[3].resolve('film'));
  await comeBack();
  // The film has loaded now and is left alone. The course is asked for again even though its
  // reload, request 2, was never answered.
  expect(asked.slice(4)).toEqual(['course']);
  // Merely turning inactive does not count as leaving the app; going to the background does.
  await act(async () => ['inactive', 'active'].forEach(showApp));
  expect(asked.slice(5)).toEqual([]);
  await act(async () => ['background', 'active'].forEach(showApp));
  await waitFor(() => expect(asked.slice(5)).toEqual(['course']));
});

test('whatever has led to something that is gone loads again', async () => {
  answerRequests({ 'api/*': { data: [] } });
  await openPage('news', {}, { news: <LoadDataContainerView onFetch={onFetch} /> });
  await act(async () => answers[0].resolve('news'));
  // The detail page finds nothing and goes back by itself, and that return makes the list below
  // load a second time.
  await act(async () => globalRouter.push('newsDetail', { id: 9 }));
  await waitFor(() => expect(globalRouter.getCurrentRoute()?.name).toBe('news'));
  await waitFor(() => expect(answers).toHaveLength(2));
});

// With no page below to go back to, the words stay on the screen together with a button that leads
// home.
test.each([
  ['courseDetail', '商品不存在'],
  ['classesDetail', '商品不存在'],
  ['goodsDetail', '商品不存在'],
  ['packageCourseDetail', '课程包不存在'],
  ['classPackageDetail', '课时包不存在'],
  ['discountDetail', '商品不存在'],
  ['teacherDetail', '老师不存在'],
  ['PeriodsTeacherDetail', '老师不存在'],
  ['libraryDetail', '文档不存在'],
  ['newsDetail', '文章不存在'],
  ['communityPostDetail', '帖子不存在'],
  ['communityGroupDetail', '圈子不存在'],
  ['clockinDetail', '活动不存在'],
] as const)('a link to a %s that is gone leads on to the home page', async (name, words) => {
  answerRequests({ 'api/*': { data: [] } });
  await openPage(name, { id: 9 } as any, { home: <Text>首页</Text> });
  expect(await screen.findByText(words)).toBeOnTheScreen();
  await fireEvent.press(screen.getByRole('button', { name: '返回首页' }));
  expect(globalRouter.getCurrentRoute()?.name).toBe('home');
});
