/*
 * Runs the sign page against canned answers, with the date fixed at 14 February 2024 and the
 * timers left real. The helper open waits for the user's name and returns a function that lists
 * the addresses asked for under one path, so that tests can count sign-ins and record requests.
 * Where the order of replies matters, a test holds one back in a promise and resolves it by hand.
 */
import { openPage } from '@common/app/openPage';
import { EventListenerHelper } from '@common/event/EventListenerHelper';
import { SIGN_INFO_REFRESH } from '@common/event/eventNames';
import { tellFrontPage } from '@common/ground/ground';
import { wait } from '@common/helper/value/wait';
import { type Answers, answerRequests } from '@common/network/answerRequests';
import { TimeManager } from '@common/network/TimeManager';
import { followDays } from '@common/view/calendar/days';
import { IntegralApi } from '@feature/integral/api/IntegralApi';
import type { IntegralBean } from '@feature/integral/bean/IntegralBean';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { SignApi, type SignRecord } from '../api/SignApi';

const points = 'api/app/user/integral';
/** Only the date stands still. */
const clocks = ['setTimeout', 'setInterval', 'setImmediate', 'nextTick', 'queueMicrotask', 'performance'] as const;
let announced: number;
let listener: { remove(): void };
let stopDays: () => void;

beforeEach(() => {
  // Months count from 0 here, so this is 14 February, nine o'clock local time. The timers stay
  // real because the waiting queries need them to go on.
  jest.useFakeTimers({ now: new Date(2024, 1, 14, 9), doNotFake: [...clocks] });
  announced = 0;
  listener = EventListenerHelper.addEventListener(SIGN_INFO_REFRESH, () => announced++);
  stopDays = followDays();
  // SignStore.renew returns at once for a user who is not logged in; without this no sign-in and
  // no record would be asked for.
  globalStore.accountStore.setLoginStatus(true);
});

afterEach(() => {
  listener.remove();
  stopDays();
  jest.useRealTimers();
  globalStore.accountStore.setLoginStatus(false);
});

/** Also below the congratulation. */
const find = (text: string) => screen.findByText(text, { includeHiddenElements: true });

async function open(answers: Answers) {
  // The test's own answers come after the defaults, so they replace those for the same path.
  const sent = answerRequests({
    'api/app/userInfo': { data: { nickname: '林晓雨' } },
    [points]: { data: { current: 860 } },
    [`${points}/signRecord`]: { data: [{ date: '2024-02-13', point: 3 }] },
    ...answers,
    '*': { data: { list: [] } },
  });
  await openPage('sign');
  await find('林晓雨');
  return (path: string) => sent.filter((request) => request.path === path).map(({ address }) => address);
}

test('opening the page signs in once; the day stays marked whatever the school told before', async () => {
  // Asked for before the sign-in, answered after it.
  let answer = (_: SignRecord[]) => {};
  const record = new Promise<SignRecord[]>((resolve) => {
    answer = resolve;
  });
  // Only the first request for the record gets this promise; later ones reach the canned answers.
  jest.spyOn(SignApi, 'getCurrentMonthSignDay').mockReturnValueOnce(record);
  const asked = await open({
    [`${points}/isSign`]: { data: { is_sign: 0 } },
    [`${points}/sign`]: { data: { date: '2024-02-14', point: 5 } },
  });
  expect(await screen.findByText('恭喜获得1积分')).toBeOnTheScreen();
  // The sign-in is done by now, and this late reply lacks the 14th. The +5 can therefore come only
  // from signedNow, which the store keeps beside the records.
  answer([{ date: '2024-02-13', point: 3 }]);
  await find('+3');
  await find('+5');
  expect([asked(`${points}/sign`).length, announced]).toEqual([1, 1]);
});

test('the points hold those of the sign-in, also where the school tells the former ones last', async () => {
  let answer = (_: IntegralBean) => {};
  const former = new Promise<IntegralBean>((resolve) => {
    answer = resolve;
  });
  jest.spyOn(IntegralApi, 'getIntegral').mockReturnValueOnce(former);
  const balance = {
    get data() {
      // The first request for the points is still open when the second is answered, and the
      // timeout lets its 860 arrive after the 865. In loadIntegral it has number 1, which is below
      // the shown number 2, so it is dropped.
      setTimeout(answer, 0, { current: 860 });
      return { current: 865 };
    },
  };
  await open({
    [points]: balance,
    [`${points}/isSign`]: { data: { is_sign: 0 } },
    [`${points}/sign`]: { data: { date: '2024-02-14', point: 5 } },
  });
  await find('积分: 865');
});

test('the goods below the calendar are asked for while the page itself loads, and only once', async () => {
  const goods = ({ path }: { path: string }) => path === 'api/integral/shop/index';
  // The page gets nothing to show.
  const sent = answerRequests({ 'api/integral/shop/index': { data: { list: [] } } });
  await openPage('sign');
  // One request for each of the two shelves.
  expect(sent.filter(goods)).toHaveLength(2);
  await screen.unmount();
  const asked = await open({ [`${points}/isSign`]: { data: { is_sign: 1 } } });
  await screen.findByText('+3');
  // Still two after the page has been drawn: the shelves take the replies that were asked for
  // ahead.
  expect(asked('api/integral/shop/index')).toHaveLength(2);
});

// The store compares Number(is_sign), so the number and the string must both count as signed in.
test.each([1, '1'])('who has signed in already (%j) looks through the months', async (is_sign) => {
  const asked = await open({ [`${points}/isSign`]: { data: { is_sign } } });
  await screen.findByText('+3');
  expect([asked(`${points}/sign`), screen.queryByText('恭喜获得1积分')]).toEqual([[], null]);
  // Counts plain day numbers and marks such as +3 alike. February 2024 has 29 days, and the 13th
  // shows its points in place of its number, so the sum stays 29.
  const days = () => screen.getAllByText(/^(\d+|\+\d)$/).length;
  expect([screen.getByText('2024年2月'), days()]).toEqual([expect.anything(), 29]);
  await fireEvent.press(screen.getByRole('button', { name: '上个月' }));
  await fireEvent.press(screen.getByRole('button', { name: '上个月' }));
  await screen.findByText('2023年12月');
  expect(days()).toBe(31);
  await fireEvent.press(screen.getByRole('button', { name: '下个月' }));
  // January is asked for twice, because the store keeps the records of just one reply and turnTo
  // asks each time.
  expect(asked(`${points}/signRecord`).map((address) => address.split('=')[1])).toEqual([
    '2024-2',
    '2024-1',
    '2023-12',
    '2024-1',
  ]);
});

test('whoever comes back while the school is at work is not signed in twice', async () => {
  const state = { is_sign: 0 };
  let answer = (_: object) => {};
  const isSigned = new Promise<object>((resolve) => {
    answer = resolve;
  });
  // Only the first check is held back, so the page's return below meets a sign-in that is still
  // under way.
  jest.spyOn(SignApi, 'isSign').mockReturnValueOnce(isSigned);
  const asked = await open({
    [`${points}/isSign`]: { data: state },
    [`${points}/sign`]: { data: { date: '2024-02-14', point: 5 } },
  });
  await act(async () => tellFrontPage());
  // It has loaded again.
  await waitFor(() => expect(asked(`${points}/signRecord`)).toHaveLength(2));
  await act(async () => answer(state));
  await find('+5');
  expect(asked(`${points}/sign`)).toHaveLength(1);
});

test('a refused sign-in is told, and tried no second time', async () => {
  const words = '签到功能维护中';
  const asked = await open({
    [`${points}/isSign`]: { data: { is_sign: 0 } },
    [`${points}/sign`]: { code: 201, msg: words },
  });
  expect(await screen.findByText(words)).toBeOnTheScreen();
  // Leaves time for a second request to go out; without the wait the count below could pass too
  // early.
  await act(() => wait(100));
  expect(asked(`${points}/sign`)).toHaveLength(1);
});

test('the next month begins with its first day', async () => {
  const asked = await open({ [`${points}/isSign`]: { data: { is_sign: 1 } } });
  await screen.findByText('+3');
  jest.setSystemTime(new Date(2024, 2, 1, 9));
  TimeManager.getInstance().calculateDiff(Date.now());
  await act(async () => tellFrontPage());
  // The user has turned to no month, so the shown one follows today. The February record, kept as
  // 2024-2, then no longer passes the store's filter for 2024-3.
  expect(await screen.findByText('2024年3月')).toBeOnTheScreen();
  expect(screen.queryByText('+3')).toBeNull();
  await waitFor(() => expect(asked(`${points}/signRecord`).at(-1)).toMatch(/2024-3$/));
});

test('who waits for midnight here is signed in at once', async () => {
  const state = { is_sign: 1 };
  const asked = await open({
    [`${points}/isSign`]: { data: state },
    [`${points}/sign`]: { data: { date: '2024-02-15', point: 5 } },
  });
  await screen.findByText('+3');
  // This must change before the date does: the new day makes the page ask isSign again, and a 1
  // would end that without a sign-in.
  state.is_sign = 0;
  // One second past midnight at UTC+8, whatever time zone the tests run in.
  jest.setSystemTime(Date.parse('2024-02-15T00:00:01+08:00'));
  TimeManager.getInstance().calculateDiff(Date.now());
  await find('+5');
  expect(asked(`${points}/sign`)).toHaveLength(1);
});
