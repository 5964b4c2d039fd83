/*
 * Drives the launch store through fake time and a mocked advert request, and checks when it leads
 * to the main page and what a press on the advert opens. Both ways of navigating are mocked to
 * write into `opened`, which the tests share and `beforeEach` empties. `openPage` does not wait
 * for the answer, so a test has to call `pass` before the store knows its advert.
 */
import { recordHostCalls } from '@common/host/recordHostCalls';
import { Refusal } from '@common/network/failures';
import { LaunchApi } from '../api/LaunchApi';
import { LaunchStore } from './LaunchStore';

const advert = { status: 1, cover_img: 'advert.png', type: 2, count_type: 0, link: '5', title: '开学季' };
let opened: unknown[][];
let answer: jest.SpyInstance;

beforeEach(() => {
  jest.useFakeTimers();
  opened = [];
  answer = jest.spyOn(LaunchApi, 'getLaunchData').mockResolvedValue([advert]);
  for (const way of ['push', 'openHome'] as const) {
    jest.spyOn(globalRouter, way).mockImplementation((...target: unknown[]) => void opened.push([way, ...target]));
  }
});

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

function openPage() {
  const store = new LaunchStore();
  store.requestLaunchData();
  return store;
}

/**
 * The async variant also lets promise callbacks run between timers, which the mocked answer needs
 * to reach the store.
 */
const pass = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);

/** The milliseconds until the main page opens. */
async function timeToHome() {
  const start = Date.now();
  // Gives up after a minute, so that a page that never opens fails the check below instead of
  // hanging.
  while (!opened.length && Date.now() - start < 60_000) await pass(100);
  expect(opened).toEqual([['openHome']]);
  // Emptied so that the next call measures the next arrival.
  opened = [];
  return Date.now() - start;
}

test.each<[string, () => Promise<unknown>, { first: number; again: number }]>([
  ['an advert', async () => [advert], { first: 3300, again: 1300 }],
  ['an advert with its numbers as text', async () => [{ ...advert, status: '1' }], { first: 3300, again: 1300 }],
  ['no advert', async () => [], { first: 100, again: 100 }],
  ['an advert that is over', async () => [{ ...advert, status: 2 }], { first: 100, again: 100 }],
  ['an advert without a picture', async () => [{ ...advert, cover_img: '' }], { first: 100, again: 100 }],
  ['a malformed reply', async () => null, { first: 100, again: 100 }],
  ['a refusal', () => Promise.reject(new Refusal(500, '')), { first: 100, again: 100 }],
  ['no reply', () => new Promise(() => {}), { first: 3000, again: 3000 }],
])('%s leads to the main page, also when the user comes back', async (_, reply, { first, again }) => {
  answer.mockImplementation(reply);
  const calls = recordHostCalls();
  const store = openPage();
  await pass(0);
  const leave = store.start();
  // With an advert, 3 seconds of countdown and the 300 milliseconds of `goHomeIn` make 3300.
  expect(await timeToHome()).toBe(first);
  // Whatever the host calls it.
  expect(calls).toEqual([
    ['AppActionModule.nativeLinkToAppPage'],
    ['AppActionModule.nativeLinkToScriptPage'],
    ['AppActionModule.appLinkToMainSuccess'],
    ['AppActionModule.scriptLinkToMainSuccess'],
  ]);
  leave();
  store.start();
  // The countdown has stopped at 0, which counts as 1 second on the return: 1000 + 300 = 1300.
  expect(await timeToHome()).toBe(again);
});

test('the countdown waits while another page covers the advert, and goes on with its second', async () => {
  const store = openPage();
  const leave = store.start();
  await pass(2200);
  expect(store.secondsLeft).toBe(1);
  leave();
  await pass(60_000);
  expect(opened).toEqual([]);
  const leaveAgain = store.start();
  // The last second is over after 1000 and the wait of 300 is running, so leaving has to clear
  // that wait too.
  await pass(1100);
  leaveAgain();
  await pass(60_000);
  expect(opened).toEqual([]);
});

test('a slow picture keeps its second', async () => {
  const store = openPage();
  store.start();
  await pass(900);
  store.onImageLoadEnd();
  // After 900 there are 2.1 seconds left, kept as 3, and the loaded picture starts the countdown
  // again from there: 3000 + 300.
  expect(await timeToHome()).toBe(3300);
});

test('each running advert has its turn', async () => {
  answer.mockResolvedValue(['0', '1', '2', '3'].map((link) => ({ ...advert, link, status: link === '1' ? 2 : 1 })));
  const shown: unknown[] = [];
  // Link 1 is over, which leaves three adverts: 0 × 3, 0.5 × 3 and 0.99 × 3 round down to the
  // places 0, 1 and 2.
  for (const chance of [0, 0.5, 0.99]) {
    jest.spyOn(Math, 'random').mockReturnValue(chance);
    const store = openPage();
    await pass(0);
    shown.push(store.launchData?.link);
  }
  expect(shown).toEqual(['0', '2', '3']);
});

test.each([
  [{ type: 1 }, undefined],
  [{ type: 2, link: 'https://a.example' }, ['web', { uri: 'https://a.example', title: '开学季' }]],
  [{ type: 2, link: '/custom/3' }, ['web', { uri: 'http://localhost:8080/custom/3', title: '开学季' }]],
  [{ type: 2, link: 'javascript:alert(1)' }, undefined],
  [{ type: 3, count_type: 2 }, ['courseDetail', { id: 5 }]],
  [{ type: 3, count_type: 0 }, undefined],
  [{ type: 4 }, ['newsDetail', { id: 5 }]],
  [{ type: 5 }, ['goodsDetail', { id: 5 }]],
  [{ type: 6 }, ['login', undefined]],
  [{ type: 9 }, undefined],
])('a press on the advert %j opens %j', async (fields, target) => {
  answer.mockResolvedValue([{ ...advert, ...fields }]);
  const store = openPage();
  // Pressed before the answer is there, so it must add nothing to `opened`.
  store.linkToMorePage();
  await pass(0);
  store.linkToMorePage();
  expect(opened).toEqual(target ? [['push', ...target]] : []);
});
