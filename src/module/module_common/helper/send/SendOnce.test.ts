/*
 * Plays SendOnce through lost answers, reopened pages, changes of the user and pages on top, with
 * fake timers and records laid down by each test. A test sets the records, makes a SendOnce by
 * open and starts it, often by press, which lets a minute pass; then it compares the toasts, the
 * requests and whether the button is free. An attempt outlives its object, so a second open with
 * the same key stands for a page that is opened again. The records that hold at the moment of
 * asking decide the outcome, so the order of the steps matters.
 */
import { HttpCodeEnum } from '@common/enum/CommonEnums';
import { showFailure } from '@common/helper/failure/showFailure';
import { Declined, NoAnswer, Refusal } from '@common/network/failures';
import { StorageHelper } from '@common/storage/StorageHelper';
import * as dialogs from '@common/ui/modal/dialogs';
import { SendOnce, type UniqueAction } from './SendOnce';

const told = jest.spyOn(dialogs, 'showToast').mockImplementation();
const CHECKING = '没有收到答复，正在核对…';
const UNCLEAR = '还没有查到这次提交，请先查看记录';
/**
 * Before sending, the two differ: a reading that ends with this one keeps the request from going
 * out, while one that ends with the broken answer below does not.
 */
const cut = new NoAnswer('cut', 'no line');
const broken = new NoAnswer('<html>');
const refusal = new Refusal(HttpCodeEnum.ERROR_NOT_INTERCEPT, '余额不足');
const expired = new Refusal(HttpCodeEnum.LOGIN_TIME_OUT, '');
/**
 * With this flag, records that stay unchanged prove that the lost request failed, and the user is
 * told to submit again; without it the end stays unclear.
 */
const isRepeatRefused = true;

/** What the school's records show, each time they are asked for; the last answer holds. */
let records: (string[] | Error)[];
/**
 * Each reading takes the next answer until one is left, and that one repeats: [['a'], ['b', 'a']]
 * gives a once, then b and a for good. An Error is thrown in place of an answer.
 */
const readRecords = async () => {
  const answer = records.length > 1 ? records.shift() : records[0];
  if (answer instanceof Error) throw answer;
  return answer as string[];
};
type Action = Partial<UniqueAction>;
/**
 * What a test passes comes last and wins, so it may replace the key or the reading too.
 */
const open = (action?: Action) => new SendOnce({ key: 'bonus', readRecords, ...action });

const lose = () => Promise.reject(cut);

function openPages(...keys: string[]) {
  const routes = keys.map((key) => ({ key }));
  // The state hands out the same array each time, so a page that a test pushes or pops later is
  // seen at once.
  const navigation = { getRootState: () => ({ routes }), getCurrentRoute: () => routes.at(-1) };
  jest.spyOn(globalRouter, 'getNavigation').mockReturnValue(navigation as never);
  return routes;
}

async function press(sending: SendOnce, request: () => Promise<unknown>) {
  const done = jest.fn();
  // As on a page, what follows success stands behind send: done is reached only if send neither
  // fails nor stops.
  const run = sending.run(async () => {
    await sending.send(request);
    done();
  });
  run.catch(showFailure);
  // A minute is longer than the checking after a lost answer goes on, so the outcome is settled
  // when press returns.
  await jest.advanceTimersByTimeAsync(60_000);
  return done.mock.calls.length === 1;
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation();
  // The tests share the key bonus, so an attempt left without an end would meet the next test.
  StorageHelper.clear();
});

// A row holds the request, the answers of the records, whether it counts as done, the toasts in
// order and changes to the action. The first answer is read before sending and is what later ones
// are compared with: after ['a'], a reading of ['b', 'a'] shows something new, so the lost request
// was done. Where that first reading failed, a later ['a'] may be old or new and proves nothing.
test.each<[string, () => Promise<unknown>, typeof records, boolean, string[], Action?]>([
  ['is answered', async () => 1, [[]], true, []],
  ['is refused', () => Promise.reject(refusal), [[]], false, ['余额不足']],
  ['is stopped by the phone', () => Promise.reject(new Declined('太大')), [[]], false, ['太大']],
  ['was done, but nobody says so', lose, [['a'], ['b', 'a']], true, [CHECKING]],
  ['is done long after the line was cut', lose, [['a'], ['a'], ['a'], ['a'], ['a'], ['b', 'a']], true, [CHECKING]],
  ['was done while nothing can be asked', lose, [[], cut, broken, refusal, ['b']], true, [CHECKING]],
  ['is lost on its way', lose, [['a']], false, [CHECKING, UNCLEAR]],
  [
    'is lost, and refused where it was not',
    lose,
    [['a']],
    false,
    [CHECKING, '没有成功，请重新提交'],
    { isRepeatRefused },
  ],
  ['is lost with all that could tell', lose, [['a'], broken], false, [CHECKING, UNCLEAR], { isRepeatRefused }],
  ['is lost beside another thing', lose, [[], ['b']], false, [CHECKING, UNCLEAR], { isRecordOf: async () => false }],
  ['is lost where old records were not shown', lose, [broken, ['a']], false, [CHECKING, UNCLEAR], { isRepeatRefused }],
  ['leaves no record that the school shows', async () => 1, [refusal], true, []],
  ['leaves records that nobody can read', async () => 1, [broken], true, []],
  ['has no line is not sent', async () => 1, [cut], false, ['你的手机网络出问题啦~']],
  ['finds the login expired is not sent', async () => 1, [expired], false, []],
  ['is lost just before the login expires waits for the next one', lose, [['a'], expired], false, [CHECKING]],
])('what %s', async (_, request, answers, isDone, words, action: Action = {}) => {
  records = answers;
  const sending = open(action);
  expect(await press(sending, request)).toBe(isDone);
  expect(told.mock.calls.flat()).toEqual(words);
  expect([sending.isRunning, sending.notice]).toEqual([false, undefined]);
});

test.each<[string, string[], string, Action?]>([
  ['has been done', ['b', 'a'], '上次的提交已经成功'],
  ['has not', ['a'], '上次的提交没有成功，可以重新提交', { isRepeatRefused }],
  ['may have', ['a'], UNCLEAR],
])(
  'whoever comes back learns whether it %s before anything is sent again',
  async (_, shown, words, action: Action = {}) => {
    records = [['a']];
    const left = open(action);
    // The request never ends, like one whose page was closed or loaded anew while it was under
    // way.
    left.run(() => left.send(() => new Promise(() => {})));
    await jest.advanceTimersByTimeAsync(1000);

    // Four answers without anything new keep the check going, so that the locked button can be
    // seen after a second; the last one brings the end.
    records = [['a'], ['a'], ['a'], ['a'], shown];
    const request = jest.fn();
    const sending = open(action);
    await jest.advanceTimersByTimeAsync(1000);
    expect([sending.isRunning, sending.notice]).toEqual([true, CHECKING]);
    expect(await press(sending, request)).toBe(false);
    expect(request).not.toHaveBeenCalled();
    expect(told.mock.calls.flat()).toEqual([CHECKING, words]);
  },
);

test.each<[string, string[], string | undefined, number]>([
  ['sent after a yes', ['a'], '再次提交', 1],
  ['not sent after a no', ['a'], '取消', 0],
  ['not sent once the school shows the first', ['b', 'a'], undefined, 0],
])('what nobody knows the end of is %s', async (_, shown, answer, times) => {
  records = [['a']];
  await press(open(), lose);
  const ask = jest.spyOn(dialogs, 'showConfirm').mockImplementation(({ onConfirm, onCancel }) => {
    // The third row expects no question. Should one come up all the same, it would be confirmed,
    // and both counts would show it.
    (answer === '取消' ? onCancel : onConfirm)?.();
    return undefined as never;
  });
  // Whoever comes back is not told a second time that nothing is known.
  const sending = open();
  await jest.advanceTimersByTimeAsync(100);
  // The two toasts are those of the first press: that it is being checked, and that the end is
  // unclear.
  expect([sending.isRunning, told.mock.calls.length]).toEqual([false, 2]);
  records = [shown];
  const request = jest.fn();
  await press(sending, request);
  expect([ask.mock.calls.length, request.mock.calls.length]).toEqual([answer ? 1 : 0, times]);
});

test.each([
  ['read ahead', [['a'], ['b', 'a']], 1],
  ['not there in time', [cut, ['a'], ['b', 'a']], 2],
])('records that were %s tell what was there before', async (_, answers, asked) => {
  records = answers;
  const ask = jest.fn(readRecords);
  const sending = open({ readRecords: ask });
  sending.prepare();
  await jest.advanceTimersByTimeAsync(100);
  const request = () => {
    // Counted at the moment of sending: a reading made ahead is used again, but one that failed is
    // repeated first, which makes two.
    expect(ask).toHaveBeenCalledTimes(asked);
    return lose();
  };
  expect(await press(sending, request)).toBe(true);
});

test('what could be read only afterwards proves nothing later either', async () => {
  // The reading before the request fails, so the a that follows cannot be called new or old, not
  // even on the next visit.
  records = [broken, ['a']];
  await press(open({ isRepeatRefused }), lose);
  const sending = open({ isRepeatRefused });
  await jest.advanceTimersByTimeAsync(1000);
  expect([sending.isRunning, told.mock.calls.flat()]).toEqual([false, [CHECKING, UNCLEAR]]);
});

test('a clock that was set back locks the button no longer than the school works', async () => {
  records = [['a']];
  const left = open({ isRepeatRefused });
  left.run(() => left.send(() => new Promise(() => {})));
  await jest.advanceTimersByTimeAsync(1000);
  // The attempt now seems to begin a day ahead. A lock reckoned from its time alone would last
  // that day; it must end between 20 and 30 seconds from here.
  jest.setSystemTime(Date.now() - 24 * 3_600_000);
  const sending = open({ isRepeatRefused });
  await jest.advanceTimersByTimeAsync(20_000);
  expect(sending.isRunning).toBe(true);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(sending.isRunning).toBe(false);
});

test.each<[string, typeof records, number, number]>([
  ['the records are asked for', [['a']], 3000, 0],
  // The school lists the new one late.
  ['it is sent', [['a']], 0, 3000],
])('whoever opens the page again while %s does not send it twice', async (_, shown, asking, sending) => {
  records = shown;
  const delayed = (time: number) => new Promise((resolve) => setTimeout(resolve, time));
  const request = jest.fn(() => delayed(sending));
  const left = open({ readRecords: () => delayed(asking).then(readRecords) });
  // Made before the first press, so it has to learn of the other attempt when it is pressed
  // itself.
  const other = open();
  left.run(() => left.send(request));
  await jest.advanceTimersByTimeAsync(1000);
  expect(await press(other, request)).toBe(false);
  expect(request).toHaveBeenCalledTimes(1);
});

test('an attempt without an answer keeps nobody from anything else', async () => {
  records = [['a']];
  const left = open({ key: 'course' });
  left.run(() => left.send(() => new Promise(() => {})));
  await jest.advanceTimersByTimeAsync(1000);
  expect(await press(open({ key: 'membership' }), async () => 1)).toBe(true);
  expect(told).not.toHaveBeenCalled();
});

test('a second page sends nothing while the first is unanswered, and a login that expires meanwhile proves nothing', async () => {
  records = [['a']];
  const other = open();
  await jest.advanceTimersByTimeAsync(10);
  const left = open();
  left.run(() => left.send(() => new Promise(() => {})));
  await jest.advanceTimersByTimeAsync(1000);
  // An expired login shows no records, which must not pass for a failed attempt: it stays open
  // until b appears.
  records = [expired];
  const request = jest.fn();
  await press(other, request);
  records = [['b', 'a']];
  await press(other, request);
  expect(request).not.toHaveBeenCalled();
  expect(told.mock.calls.flat().at(-1)).toBe('上次的提交已经成功');
});

test('what the next user of the device has done is not taken for it', async () => {
  const { accountStore } = globalStore;
  records = [['a']];
  const left = open();
  const done = jest.fn();
  left.run(() => left.send(() => Promise.reject(cut)).then(done)).catch(showFailure);
  await jest.advanceTimersByTimeAsync(1000);
  accountStore.user_id = 2;
  // The b is new compared with a, but it is another user's record, so it must not finish the first
  // user's attempt.
  records = [['b']];
  await jest.advanceTimersByTimeAsync(60_000);
  expect([done.mock.calls.length, left.isRunning]).toEqual([0, false]);

  // Back with the user who pressed, the attempt is still there, and now the same b settles it.
  accountStore.user_id = 0;
  open();
  await jest.advanceTimersByTimeAsync(1000);
  expect(told.mock.calls.flat()).toEqual([CHECKING, CHECKING, '上次的提交已经成功']);
});

// The pause is when the user changes. The records take 100 milliseconds and the request 1000, so 0
// falls into the reading and 500 between sending and answer; -1 means before the press.
test.each<[string, string[], number]>([
  ['before the first request', [], -1],
  ['while the records are asked for', [], 0],
  ['before the answer', ['sent'], 500],
])('nothing is sent or told in the name of somebody who logs in %s', async (_, sent, pause) => {
  const { accountStore } = globalStore;
  const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));
  const requests: string[] = [];
  accountStore.user_id = 1;
  const sending = new SendOnce({ key: 'bonus', readRecords: () => wait(100).then(() => []) });
  if (pause < 0) accountStore.user_id = 2;
  const done = jest.fn();
  const request = () => {
    requests.push('sent');
    return wait(1000);
  };
  sending.run(() => sending.send(request).then(done)).catch(showFailure);
  await jest.advanceTimersByTimeAsync(Math.max(pause, 0));
  accountStore.user_id = 2;
  await jest.advanceTimersByTimeAsync(60_000);
  // The store is shared by the tests, so the user is put back before the check, which may fail.
  accountStore.user_id = 0;
  expect([requests, done.mock.calls.length, told.mock.calls]).toEqual([sent, 0, []]);
});

test.each<[string, string[], () => void, string]>([
  ['refused', ['a'], () => Promise.reject(refusal), '余额不足'],
  ['done', ['b', 'a'], () => 1, '上次的提交已经成功'],
])('another page waits no longer than the one whose answer comes after all: %s', async (_, shown, answer, words) => {
  records = [['a']];
  const left = open();
  left.run(() => left.send(() => new Promise((resolve) => setTimeout(resolve, 2000)).then(answer))).catch(showFailure);
  await jest.advanceTimersByTimeAsync(1000);
  const other = open();
  await jest.advanceTimersByTimeAsync(500);
  // The first page's answer comes after two seconds; this is half a second before it, while the
  // other page is still checking.
  records = [shown];
  await jest.advanceTimersByTimeAsync(1500);
  expect([other.isRunning, told.mock.calls.flat()]).toEqual([false, [CHECKING, words]]);
});

test('nobody is asked over another page, and the button stays free', async () => {
  const ask = jest.spyOn(dialogs, 'showConfirm').mockImplementation();
  records = [['a']];
  await press(open(), lose);
  const pages = openPages('payout');
  const sending = open({ readRecords: () => new Promise((resolve) => setTimeout(resolve, 1000, ['a'])) });
  await jest.advanceTimersByTimeAsync(2000);
  sending.run(() => sending.send(lose)).catch(showFailure);
  // The reading takes a second, so this page is already on top when the question would be due.
  pages.push({ key: 'message' });
  await jest.advanceTimersByTimeAsync(2000);
  expect([ask.mock.calls.length, sending.isRunning]).toEqual([0, false]);
});

test('whoever closes the page asks no more, and the next visit does', async () => {
  const pages = openPages('home', 'payout');
  const ask = jest.fn(readRecords);
  records = [['a']];
  const left = open({ readRecords: ask });
  left.run(() => left.send(lose)).catch(showFailure);
  await jest.advanceTimersByTimeAsync(1000);
  pages.pop();
  await jest.advanceTimersByTimeAsync(60_000);
  // One reading came before sending and one after the loss; closing the page ended the rest.
  expect([ask.mock.calls.length, left.isRunning]).toEqual([2, false]);
  // The old a need not be there any more: a record that was not seen before is enough.
  records = [['b']];
  open();
  await jest.advanceTimersByTimeAsync(1000);
  expect(told.mock.calls.flat()).toEqual([CHECKING, CHECKING, '上次的提交已经成功']);
});
