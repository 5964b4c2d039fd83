/*
 * Checks the rules of a challenge without drawing a page: which button it offers, how it is
 * joined, how the filters ask for it, how time moves it on and when a step can be handed in. The
 * stores are real and talk to canned answers, so the tests read what was sent from the recorded
 * requests. The step tests share `open`, which builds a challenge of three steps with the first
 * one complete.
 */
import '@common/app/AppModules';
import { goAbroad } from '@common/helper/value/goAbroad';
import { answerRequests } from '@common/network/answerRequests';
import { TimeManager } from '@common/network/TimeManager';
import * as device from '@common/style/device';
import { addDays, secondsOf } from '@common/view/calendar/days';
import type { SingleTab } from '@common/view/filter/FilterTab';
import { QuestionTypeKey } from '@feature/practise/enum/practise';
import { ClockinBean } from '../bean/ClockinBean';
import { ClockinDetailStore } from './ClockinDetailStore';
import { ClockinStepStore } from './ClockinStepStore';
import { getCycle, statusNow } from './countdown';
import { detailButton } from './detailButton';
import { clockinFilters } from './filters';
import { withProgress } from './withProgress';

const showToast = jest.spyOn(globalThis, 'showToast').mockImplementation();
const [WAITS, RUNS, OVER, CANCELLED] = [0, 1, 2, 3];
const [FREE, SOLD] = [1, 2];
const JOINED = { participate: 1 };

const TODAY = '2027-02-25';
/** Three punches are to be made in so many days, today among them. */
const lasting = (days: number) => ({ end_time: secondsOf(addDays(TODAY, days - 1)), clock_num: 3 });

// The fourth entry is the title on iOS and falls back to the third. An undefined title means a
// button without text, while 'no bar' means no button at all.
test.each<[string, object, string | undefined, string?]>([
  ['a free one to come', { status: WAITS, type: FREE }, '立即参加'],
  ['a sold one to come', { status: WAITS, type: SOLD }, '立即参加', 'no bar'],
  ['one to come, joined', { status: WAITS, type: SOLD, ...JOINED }, '立即打卡'],
  ['a running one with time left', { status: RUNS, type: FREE, ...lasting(3) }, '立即参加'],
  ['a running one without', { status: RUNS, type: FREE, ...lasting(2) }, '未参加'],
  ['a sold running one', { status: RUNS, type: SOLD, ...lasting(9) }, '立即参加', '未参加'],
  ['one that was missed', { status: OVER, type: FREE }, '活动已结束'],
  ['one that is over', { status: OVER, type: SOLD, ...JOINED }, '查看详情'],
  ['a cancelled one', { status: CANCELLED, type: FREE, ...JOINED }, undefined],
])('what can be done with %s', (_, challenge, title, titleOnIOS = title) => {
  goAbroad();
  // The clock is pinned to TODAY, because the days left decide whether a running challenge can
  // still be joined.
  const clock = jest.spyOn(TimeManager.getInstance(), 'getServerTimeSec').mockReturnValue(secondsOf(TODAY));
  const isIOS = jest.spyOn(device, 'isIOS').mockReturnValue(false);
  const shown = () => {
    const button = detailButton({ ...new ClockinBean(), ...challenge });
    return button ? button.title : 'no bar';
  };
  expect(shown()).toBe(title);
  isIOS.mockReturnValue(true);
  expect(shown()).toBe(titleOnIOS);
  isIOS.mockRestore();
  clock.mockRestore();
});

test('a free challenge is joined at once, and asks for its first punch', async () => {
  const push = jest.spyOn(globalRouter, 'push').mockImplementation();
  const sent = answerRequests({ 'api/app/clockIn/take/info/4': {}, 'api/app/order/downOrder': {} });
  const store = new ClockinDetailStore({ route: { key: '', name: 'clockinDetail', params: { id: 4 } } } as never);
  store.setBean({ type: FREE });
  // The first attempt, made signed out, may only lead to the login page: it accounts for the
  // 'login' push below and for no order.
  globalStore.accountStore.setLoginStatus(false);
  await store.join();
  globalStore.accountStore.setLoginStatus(true);
  // Two presses at once have to end in one order and one opening of the step page.
  await Promise.all([store.join(), store.join()]);
  const orders = sent.flatMap(({ body }) => body ?? []);
  expect(orders.map(({ order_type, shop_infos }) => [order_type, JSON.parse(shop_infos)])).toEqual([
    [9, [{ shop_id: 4, shop_type: 18, product_number: 1 }]],
  ]);
  store.setBean({ type: SOLD });
  // Needs no await, as a paid challenge is pushed to the payment page before join returns.
  store.join();
  expect(push.mock.calls).toEqual([
    ['login', undefined],
    ['clockinStep', { id: 4 }],
    ['payConfirm', { id: 4, type: 18, order_type: 9 }],
  ]);
  push.mockRestore();
});

test('the menus ask for a state by its number, and for all by none', () => {
  const state = clockinFilters().tabs[1] as SingleTab;
  // The menu index is one ahead of the status: index 1 asks for status 0 and index 3 for status 2.
  // Index 0 and -1 both ask for an empty status, which must stay distinct from 0, a real state.
  const asked = [-1, 0, 1, 3].map((selectIndex) => state.queryParams?.({ ...state, selectIndex }).status);
  expect(asked).toEqual(['', '', WAITS, OVER]);
});

test('a challenge begins and ends while its row is shown', () => {
  const now = Date.now() / 1000;
  // Start and end are given in seconds from now, negative for the past.
  const at = (status: number, start: number, end: number) =>
    statusNow({ status, start_time: now + start, end_time: now + end });
  // A waiting challenge whose whole period has passed goes straight to over. One that already runs
  // stays running even if its start lies 5 seconds ahead, since the start is checked only while
  // waiting.
  expect([at(WAITS, 5, 9), at(WAITS, -1, 9), at(WAITS, -9, -1), at(RUNS, 5, 9), at(RUNS, -9, -1)]).toEqual([
    ...[WAITS, RUNS, OVER],
    ...[RUNS, OVER],
  ]);
  // The clock does not revive a cancelled challenge, although its start has passed and its end has
  // not.
  expect(at(CANCELLED, -1, 9)).toBe(CANCELLED);
  // From 25 February to 6 March 2027 is 9 days apart, and counting both ends makes 10. Without a
  // start time the length is 0.
  const days = { status: RUNS, start_time: secondsOf('2027-02-25'), end_time: secondsOf('2027-03-06') };
  expect([getCycle(days), getCycle({ ...days, start_time: 0 })]).toEqual([10, 0]);
});

/**
 * An unanswered entry unless `known` says otherwise; it is spread last so that it wins.
 */
const question = (id: number, ques_type: QuestionTypeKey, known: object = {}) => ({
  ...{ id, ques_type, is_question: 0, status: 0, answer: '' },
  ...known,
});
const done = { is_question: 1, status: 1, answer: '1,3' };

function open() {
  const sent = answerRequests({ 'api/app/clockIn/take': {} });
  const store = new ClockinStepStore({ route: { key: '', name: 'clockinStep', params: { id: 4 } } } as never);
  const { MULTIPLECHOICE, JUDGMENT } = QuestionTypeKey;
  const steps = [
    {
      id: 1,
      type: 1,
      item_detail: [question(10, MULTIPLECHOICE, done), question(11, JUDGMENT, { ...done, status: 2 })],
    },
    { id: 2, type: 1, item_detail: [question(20, MULTIPLECHOICE), question(21, JUDGMENT)] },
    { id: 3, type: 2, item_detail: [{ ...question(30, JUDGMENT), video_url: '77' }] },
  ];
  // Loads the challenge again as the server would send it after so many completed steps. Above 1,
  // both questions of the second step come back answered.
  const show = (completed: number) => {
    const item_detail = steps[1].item_detail.map((entry) => (completed > 1 ? { ...entry, ...done } : entry));
    const rabbit_activity = steps.map((step, index) => (index === 1 ? { ...step, item_detail } : step));
    store.setBean(withProgress({ ...new ClockinBean(), status: RUNS, rabbit_activity }));
  };
  show(1);
  return { store, show, punches: () => sent.map(({ body }) => JSON.parse(body.dataInfo)) };
}

test('only the first open step can be handed in, once all of it is answered', async () => {
  const { store, punches } = open();
  const [first, second, third] = store.data.rabbit_activity;
  // The first step is complete but not right, as one of its two answers has status 2.
  expect([first, second].map(({ is_question, is_right }) => [is_question, is_right])).toEqual([
    [true, false],
    [false, false],
  ]);
  expect(first.item_detail.map(({ user_answer }) => user_answer)).toEqual([[1, 3], expect.anything()]);
  // The second step is visited last and so remains the current one for the submits below. The
  // third is open too, but not the first open one, so it cannot be punched yet.
  const titles = [first, third, second].map((step) => {
    store.changeItem(step);
    return store.button?.title;
  });
  expect(titles).toEqual(['已打卡', '未打卡', '立即打卡']);

  // questionOf keeps one store per entry id, so the answers given here are the ones that submit
  // reads.
  const [several, judged] = second.item_detail.map((entry) => store.questionOf(entry));
  // Toggling 2 twice takes it out again and leaves '1,3'.
  for (const id of [1, 2, 3, 2]) several.toggle(id);
  await store.submit();
  expect([showToast.mock.lastCall, punches()]).toEqual([['请回答第2题'], []]);
  judged.choose(2);
  await store.submit();
  expect([showToast.mock.lastCall, punches()]).toEqual([
    ['打卡成功'],
    [
      [
        { activity_item_detail_id: 20, user_answer: '1,3' },
        { activity_item_detail_id: 21, user_answer: 2 },
      ],
    ],
  ]);
});

test('a video counts once two minutes of it were watched', async () => {
  const { store, show, punches } = open();
  const watch = (seconds: number) => {
    for (let second = 0; second < seconds; second++) store.updatePlayTime();
  };
  // Of another step.
  watch(60);
  // The 60 seconds went to the first step, which was shown then. Completing the second step makes
  // the video the first open one.
  show(2);
  store.changeItem(store.data.rabbit_activity[2]);
  // One second short of 120: were the earlier 60 counted as well, this would already pass.
  watch(119);
  await store.submit();
  expect([showToast.mock.lastCall, punches()]).toEqual([['至少观看2分钟'], []]);
  watch(1);
  await store.submit();
  // The seconds watched are sent as the answer.
  expect(punches()).toEqual([[{ activity_item_detail_id: 30, user_answer: 120 }]]);
});
