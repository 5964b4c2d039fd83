/*
 * Drives `Spending` through answers, refusals and silence on a faked clock, then checks whether
 * the task counted as done and which toasts came. `records` scripts what `look` finds, `open`
 * stands for a visit to the page, and `press` sends a request and lets a minute pass. The
 * instances share one subject, so an end that one leaves in storage is taken up by the next for
 * the same user and school.
 */
import { HttpCodeEnum } from '@common/enum/CommonEnums';
import { Declined, NoAnswer, Refusal } from '@common/network/failures';
import { StorageHelper } from '@common/storage/StorageHelper';
import * as dialogs from '@common/ui/modal/dialogs';
import { Spending } from './Spending';
import { showFailure } from './showFailure';

const told = jest.spyOn(dialogs, 'showToast').mockImplementation();
const CHECKING = '没有收到答复，正在核对…';
const cut = new NoAnswer('cut');

/** What the school's records show, each time they are asked for; the last answer holds. */
let records: (string[] | Error)[];
/**
 * With [['a'], ['b', 'a']], `send` notes ['a'] before the request goes out, and a question after
 * it finds the new 'b'.
 */
const look = async () => {
  const answer = records.length > 1 ? records.shift() : records[0];
  if (answer instanceof Error) throw answer;
  return answer as string[];
};
const open = () => new Spending({ subject: 'bonus', look });

async function press(spending: Spending, request: () => Promise<unknown>) {
  const done = jest.fn();
  const run = spending.run(async () => {
    await spending.send(request);
    done();
  });
  // Not awaited: a run that pauses goes on only once the clock below is moved. Failures become
  // toasts, so `told` holds their words too.
  run.catch(showFailure);
  await jest.advanceTimersByTimeAsync(60_000);
  return done.mock.calls.length === 1;
}

beforeEach(() => {
  // This fakes `Date.now` and `performance.now` as well, by which `findOut` measures how long to
  // ask.
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation();
  // An open end left by one test would be taken up by the next.
  StorageHelper.clear();
});

// An empty note still counts as known: after [] and three failed questions, 'b' is new and proves
// the task done. Records that are refused do not hold the request back.
test.each<[string, () => Promise<unknown>, typeof records, boolean, string[]]>([
  ['is answered', async () => 1, [[]], true, []],
  [
    'is refused',
    () => Promise.reject(new Refusal(HttpCodeEnum.ERROR_NOT_INTERCEPT, '余额不足')),
    [[]],
    false,
    ['余额不足'],
  ],
  ['is stopped by the phone', () => Promise.reject(new Declined('太大')), [[]], false, ['太大']],
  ['was done, but nobody says so', () => Promise.reject(cut), [['a'], ['b', 'a']], true, [CHECKING]],
  ['is done a little later', () => Promise.reject(cut), [['a'], ['a'], ['b', 'a']], true, [CHECKING]],
  [
    'is done long after a question was given up',
    () => Promise.reject(new NoAnswer('silence', true)),
    [['a'], ['a'], ['a'], ['a'], ['b', 'a']],
    true,
    [CHECKING],
  ],
  ['is lost on its way', () => Promise.reject(cut), [['a']], false, [CHECKING, '没有成功，请重新提交']],
  ['was done while nothing can be asked', () => Promise.reject(cut), [[], cut, cut, cut, ['b']], true, [CHECKING]],
  [
    'leaves no record that the school shows',
    async () => 1,
    [new Refusal(HttpCodeEnum.ERROR_NOT_INTERCEPT, '')],
    true,
    [],
  ],
  ['cannot be checked afterwards is not sent', async () => 1, [cut], false, ['你的手机网络出问题啦~']],
])('what %s', async (_, request, answers, isDone, words) => {
  records = answers;
  const spending = open();
  expect(await press(spending, request)).toBe(isDone);
  expect(told.mock.calls.flat()).toEqual(words);
  expect([spending.isRunning, spending.notice]).toEqual([false, undefined]);
});

test.each<[string, string[], string]>([
  ['has been done', ['b', 'a'], '上次的提交已经成功'],
  ['has not', ['a'], '上次的提交没有成功，可以重新提交'],
])('whoever comes back learns whether it %s before anything is sent again', async (_, shown, words) => {
  records = [['a']];
  const left = open();
  // The request never settles, so its end stays in storage with ['a'] as the note.
  left.run(() => left.send(() => new Promise(() => {})));
  await jest.advanceTimersByTimeAsync(1000);

  // The first question finds nothing new, so the check after one second falls into the pause of
  // five.
  records = [['a'], shown];
  const request = jest.fn();
  const spending = open();
  await jest.advanceTimersByTimeAsync(1000);
  expect([spending.isRunning, spending.notice]).toEqual([true, CHECKING]);
  expect(await press(spending, request)).toBe(false);
  expect(request).not.toHaveBeenCalled();
  expect(told.mock.calls.flat()).toEqual([CHECKING, words]);
  expect(await press(spending, request)).toBe(true);
});

test('what the next user of the device has done is not taken for it', async () => {
  const { accountStore } = globalStore;
  records = [['a']];
  const left = open();
  const done = jest.fn();
  left.run(() => left.send(() => Promise.reject(cut)).then(done)).catch(showFailure);
  await jest.advanceTimersByTimeAsync(1000);
  // The key contains the user id, so `stopForOthers` ends the run after its pause, before ['b'] is
  // read.
  accountStore.user_id = 2;
  records = [['b']];
  await jest.advanceTimersByTimeAsync(60_000);
  expect([done.mock.calls.length, left.isRunning]).toEqual([0, false]);

  accountStore.user_id = 0;
  open();
  await jest.advanceTimersByTimeAsync(1000);
  expect(told.mock.calls.flat()).toEqual([CHECKING, CHECKING, '上次的提交已经成功']);
});

test.each<[string, string[], number]>([
  ['before the first request', [], -1],
  ['while the records are asked for', [], 0],
  ['before the answer', ['sent'], 500],
])('nothing is sent or told in the name of somebody who logs in %s', async (_, sent, pause) => {
  const { accountStore } = globalStore;
  const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));
  const requests: string[] = [];
  accountStore.user_id = 1;
  const spending = new Spending({ subject: 'bonus', look: () => wait(100).then(() => []) });
  if (pause < 0) accountStore.user_id = 2;
  const done = jest.fn();
  const request = () => {
    requests.push('sent');
    return wait(1000);
  };
  spending.run(() => spending.send(request).then(done)).catch(showFailure);
  // The records take 100 ms and the answer 1000 more: a login at 0 comes before sending, one at
  // 500 before the answer.
  await jest.advanceTimersByTimeAsync(Math.max(pause, 0));
  accountStore.user_id = 2;
  await jest.advanceTimersByTimeAsync(60_000);
  // The store is shared, so it is reset before an expectation can fail.
  accountStore.user_id = 0;
  expect([requests, done.mock.calls.length, told.mock.calls]).toEqual([sent, 0, []]);
});

test('another page waits no longer than the one whose answer comes after all', async () => {
  records = [[]];
  const refuse = (_: unknown, reject: (refusal: Refusal) => void) =>
    setTimeout(reject, 2000, new Refusal(HttpCodeEnum.ERROR_NOT_INTERCEPT, '余额不足'));
  const left = open();
  left.run(() => left.send(() => new Promise(refuse))).catch(showFailure);
  await jest.advanceTimersByTimeAsync(1000);
  const other = open();
  // The refusal after two seconds deletes the stored end. The other page checks for that each
  // second of its pause, and stops without a toast of its own.
  await jest.advanceTimersByTimeAsync(6000);
  expect([other.isRunning, told.mock.calls.flat()]).toEqual([false, [CHECKING, '余额不足']]);
});
