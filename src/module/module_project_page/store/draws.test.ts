/*
 * Drives a `LuckStore` against prepared answers and a mocked lottery, to check how it counts
 * draws, where it comes to rest and when it tells of a prize. `open` logs a user in and loads a
 * store; `draw` goes on from there through a whole draw on a fake clock. The mocked lottery never
 * rests by itself, so a test calls `rest` in its place.
 */
import { type Answers, answerRequests } from '@common/network/answerRequests';
import * as dialogs from '@common/ui/modal/dialogs';
import { PrizeKind } from '../api/LuckApi';
import { LuckStore } from './LuckStore';

const toast = jest.spyOn(globalThis, 'showToast').mockImplementation();
const failed = jest.spyOn(dialogs, 'showToast').mockImplementation();
const ACTIVITY = 'api/app/activity';
const prize = (price_id: number | string) => ({ price_id, price_name: '', price_image: '' });

const tell = jest.fn();
const lottery = { play: jest.fn(), stop: jest.fn() };

async function open(answers: Answers) {
  globalStore.accountStore.isLogin = true;
  const sent = answerRequests(answers);
  const store = new LuckStore({ chances: 3, steps: 2, tell });
  store.lottery.current = lottery;
  await store.load();
  return { store, sent };
}

test.each([
  [0, 1, 3],
  [1, 2, 2],
  [2, 2, 1],
  [3, 2, 0],
])('after %d draws the user is at step %d and has %d left', async (result, step, left) => {
  const { store } = await open({
    [`${ACTIVITY}/getActiveStatus`]: { data: { result } },
    [`${ACTIVITY}/getPriceFromStep/*`]: { data: [prize(1)] },
  });
  expect([store.step, store.stautNum]).toEqual([step, left]);
  // Not awaited: the checks below need the draw to reach the toast or `play` before its first
  // wait.
  store.start();
  expect(toast.mock.calls).toEqual(left ? [] : [['您的抽奖次数为0']]);
  expect(lottery.play).toHaveBeenCalledTimes(left ? 1 : 0);
  store.dispose();
});

describe('a draw', () => {
  const known = {
    [`${ACTIVITY}/getActiveStatus`]: { data: { result: 0 } },
    [`${ACTIVITY}/getPriceFromStep/1`]: { data: [prize(1), prize(5), prize(5)] },
  };
  const draw = async (reply?: Answers[string]) => {
    const answers: Answers = { ...known, ...(reply && { [`${ACTIVITY}/addResultFromStep`]: reply }) };
    const { store, sent } = await open(answers);
    const isSent = () => sent.some(({ path }) => path.endsWith('addResultFromStep'));
    // From here on the status depends on the request for a draw: 0 draws before it was sent, 1
    // after. A store that checks after a missing answer thus finds the draw counted.
    Object.defineProperty(answers, `${ACTIVITY}/getActiveStatus`, {
      get: () => ({ data: { result: Number(isSent()) } }),
    });
    jest.useFakeTimers();
    store.start();
    // One millisecond short of the suspense of 2500. The 3000 after it lead to 5499, past the
    // second wait that a prize not on show needs, which ends at 5000.
    await jest.advanceTimersByTimeAsync(2499);
    expect(isSent()).toBe(false);
    await jest.advanceTimersByTimeAsync(3000);
    jest.useRealTimers();
    return store;
  };

  test('rests on what the school says, and only then tells of it', async () => {
    const store = await draw({ data: { ...prize('5'), price_type: '2', active_award_id: '7' } });
    // The prize '5' is a string here and a number in the list, where it stands at 1 and 2: the
    // first place counts.
    expect(lottery.stop.mock.calls).toEqual([[1]]);
    expect(tell).not.toHaveBeenCalled();
    store.rest();
    expect(tell).toHaveBeenCalledWith(expect.objectContaining({ price_type: PrizeKind.GOODS, active_award_id: 7 }));
    store.dispose();
  });

  test.each([
    ['is refused', { code: 203, msg: '活动已结束' }, ['活动已结束'], []],
    ['gives what is not shown', { data: prize(9) }, [], [[expect.objectContaining({ price_id: '9' })]]],
    ['has no answer', undefined, ['没有收到答复，正在核对…', '抽奖已完成，请在“我的奖品”中查看'], []],
  ])('that %s rests on nothing', async (_, reply, messages, told) => {
    const store = await draw(reply);
    store.dispose();
    // Exactly one stop, even where both the silence and the failure ask for it.
    expect(lottery.stop.mock.calls).toEqual([[undefined]]);
    expect([...failed.mock.calls, ...toast.mock.calls].flat()).toEqual(messages);
    expect(tell.mock.calls).toEqual(told);
  });
});

test('a school that tells nothing of the draws changes nothing', async () => {
  const { store } = await open({ [`${ACTIVITY}/getActiveStatus`]: { code: 203, msg: '活动未开始' } });
  expect([store.step, store.stautNum]).toEqual([1, 1]);
  // One chance is still left from the defaults, so it is the empty list of prizes that holds the
  // draw back.
  store.start();
  expect(lottery.play).not.toHaveBeenCalled();
  store.dispose();
});
