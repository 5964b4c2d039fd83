/*
 * Tests booking and the list of teachers, partly through whole pages and partly on the stores
 * alone. Requests are answered from a table by path and recorded, so that a test can check what
 * was sent. The clock stands at noon on a Wednesday, and toasts and page changes are replaced by
 * spies that only note their calls.
 */
import { openPage } from '@common/app/openPage';
import { goAbroad } from '@common/helper/value/goAbroad';
import { type Answers, answerRequests, type SentRequest } from '@common/network/answerRequests';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppointmentApi } from '../api/AppointmentApi';
import type { BookingInfo, LessonSlot } from '../bean/appointmentRecords';
import { OtoListStore } from '../store/OtoListStore';
import { PlanStore } from '../store/PlanStore';

/** A Wednesday. */
const at = (hour: number) => new Date(2021, 4, 12, hour).getTime();
/**
 * start_play counts seconds while `at` gives milliseconds, hence the division. Without a status
 * the slot is free.
 */
const slot = (oto_course_id: number, hour: number, invite_status = 0) => ({
  oto_course_id,
  start_play: at(hour) / 1000,
  invite_status,
});
/**
 * Waits for the button to appear, so a press can directly follow a step that loads something.
 */
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
const pressText = async (text: string) => fireEvent.press(await screen.findByText(text));
const to = (path: string) => (request: SentRequest) => request.path === path;

let showToast: jest.SpyInstance;
let push: jest.SpyInstance;

beforeEach(() => {
  // Noon leaves the lesson at 19:00 ahead and the one at 9:00 behind.
  jest.spyOn(Date, 'now').mockReturnValue(at(12));
  goAbroad();
  showToast = jest.spyOn(globalThis, 'showToast').mockImplementation();
  push = jest.spyOn(globalRouter, 'push').mockImplementation();
  globalStore.accountStore.setLoginStatus(true);
});

afterEach(() => {
  // One test uses fake timers; resetting them here keeps them out of the next test even if that
  // one fails.
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/**
 * Teacher 4 has a free slot at 19:00, a full one at 20:00 and an expired one at 9:00. What is
 * passed in comes last and so replaces an answer for the same path.
 */
const plan = (answers: Answers = {}): Answers => ({
  'api/app/teacher/4': { data: { teacher: { id: 4, teacher_name: '李老师', sex: 1, teach_age: 9 } } },
  'api/app/teacher/invite': { data: { otoCourseList: [slot(51, 19), slot(52, 20, 1), slot(53, 9, 3)] } },
  ...answers,
});

test('days are asked for by week and weekday, and those that are over not at all', async () => {
  const sent = answerRequests(plan());
  await openPage('appointment_plan', { id: 4 });
  await screen.findByText('19:00');
  // The 11th is over and sends nothing. The 16th is a Sunday, day 7 of this week, and the 17th a
  // Monday, day 1 of the next. The first request expected below is for today, sent when the page
  // opens.
  for (const day of ['05/11', '05/16', '05/17']) await pressText(day);
  const asked = sent.filter(to('api/app/teacher/invite')).map(({ body }) => body);
  expect(asked).toEqual([
    { teacher_id: 4, week_day: 3, is_next: 0 },
    { teacher_id: 4, week_day: 7, is_next: 0 },
    { teacher_id: 4, week_day: 1, is_next: 1 },
  ]);
});

// Only the number 0 books at once. The text '0' and a missing price both lead to the payment page,
// so that a doubtful price is never taken for free.
test.each([
  ['free', 0, [['成功']], []],
  ['paid', 200, [], [['payConfirm', { id: 51, type: 1 }]]],
  ['paid by a price in text', '0', [], [['payConfirm', { id: 51, type: 1 }]]],
  ['paid by an unknown price', undefined, [], [['payConfirm', { id: 51, type: 1 }]]],
])('a lesson that is %s is booked from another day', async (_, section_price, toasts, pages) => {
  const sent = answerRequests(
    plan({
      'api/app/oto/inviteConfirm': { data: { teacher_name: '李老师', section_price } },
      'api/app/oto/myInviteCourse/index': { data: [] },
      'api/app/order/downOrder': { data: { id: 1 } },
    }),
  );
  await openPage('appointment_plan', { id: 4 });
  await press('立即预约');
  // splice also empties the record, so the check after the booking sees only later toasts.
  expect(showToast.mock.calls.splice(0)).toEqual([['请选择预约时间']]);
  // The slot at 20:00 is full, so pressing it chooses nothing.
  await pressText('20:00');
  expect(screen.queryByText(/您已选择/)).toBeNull();
  await pressText('19:00');
  await pressText('05/14');
  expect(await screen.findByText(/您已选择/)).toHaveTextContent('您已选择：李老师2021.05.12 19:00 的课程');
  await press('立即预约');
  expect(await screen.findByText('预约时间：2021.05.12 (周三) 19:00')).toBeOnTheScreen();
  await press('确认');
  expect(showToast.mock.calls).toEqual(toasts);
  expect(push.mock.calls).toEqual(pages);
  const orders = sent.filter(to('api/app/order/downOrder')).map(({ body }) => body);
  // The slot's own number serves as shop_id, and the items travel as JSON text within the body. A
  // paid lesson sends no order from here.
  const item = { shop_id: 51, shop_type: 1, product_number: 1, coupon_id: '' };
  expect(orders).toEqual(pages.length ? [] : [{ order_type: 1, shop_infos: JSON.stringify([item]) }]);
});

test('whoever chooses another lesson meanwhile is asked about that one alone', async () => {
  const confirm = jest.spyOn(AppointmentApi, 'getInviteConfirm');
  const answers: ((info: BookingInfo) => void)[] = [];
  // Each call leaves its promise open and keeps the function that settles it, so both questions
  // are under way before either is answered.
  confirm.mockImplementation(() => new Promise((answer) => answers.push(answer)));
  const store = new PlanStore({ route: { params: { id: 4 } } } as never);
  const ask = jest.fn();
  const asked = [slot(51, 19), slot(54, 21)].map((chosen) => {
    store.setOtoCourse(chosen as LessonSlot);
    return store.ensure(ask);
  });
  for (const answer of answers) answer({});
  await Promise.all(asked);
  // The reply for slot 51 arrives after slot 54 was chosen and is dropped; only slot 54 reaches
  // the confirmation.
  expect(ask.mock.calls).toEqual([[slot(54, 21), {}]]);
});

test('a free lesson that the school answers with nothing, and does not list, is not booked', async () => {
  // Lets the minute below pass at once, including any waiting and asking again in between.
  jest.useFakeTimers();
  answerRequests(plan({ 'api/app/oto/myInviteCourse/index': { data: [] }, 'api/app/order/downOrder': { data: [] } }));
  const store = new PlanStore({ route: { params: { id: 4 } } } as never);
  store.downOrder(slot(51, 19), { section_price: 0 });
  await jest.advanceTimersByTimeAsync(60_000);
  // The order's reply has no id and the user's bookings are empty, so the store stops being busy
  // without announcing a success.
  expect([store.booking.isRunning, showToast.mock.calls]).toEqual([false, []]);
});

test('a teacher who takes no bookings, and a lesson that was just taken', async () => {
  const answers = plan({ 'api/app/oto/inviteConfirm': { code: 203, msg: '已被预约' } });
  const sent = answerRequests(answers);
  await openPage('appointment_plan', { id: 4 });
  await pressText('19:00');
  await press('立即预约');
  expect(screen.queryByText('预约确认')).toBeNull();
  // After the refusal the slots are fetched again, so that the grid can show the lesson's new
  // state.
  expect(sent.at(-1)?.path).toBe('api/app/teacher/invite');

  // The answers are changed in place and hold for the next request. The refusal of the slots
  // themselves becomes the notice, which takes the button away.
  answers['api/app/teacher/invite'] = { code: 203, msg: '暂未开放' };
  await pressText('05/13');
  expect(await screen.findByText('暂未开放')).toBeOnTheScreen();
  expect(screen.queryByText('立即预约')).toBeNull();
});

test('a lesson that the student has booked on another device is not called taken', async () => {
  const answers = plan({ 'api/app/oto/inviteConfirm': { code: 203, msg: '该时段已被预约，请选择其他时间' } });
  answerRequests(answers);
  await openPage('appointment_plan', { id: 4 });
  await pressText('19:00');
  await pressText('05/14');
  // Set only after the slots have loaded, so that just the reload after the refusal reports slot
  // 51 as the user's own. That status decides the toast, in place of the school's message.
  answers['api/app/teacher/invite'] = { data: { otoCourseList: [slot(51, 19, 2)] } };
  await press('立即预约');
  expect(showToast.mock.calls).toEqual([['您已预约该时段']]);
  expect(screen.getByText('已预约')).toBeOnTheScreen();
});

test('a teacher who did not arrive is asked for again with the next day', async () => {
  // Takes the teacher out of the first answers and puts him back before another day is pressed.
  const { 'api/app/teacher/4': teacher, ...answers } = plan();
  answerRequests(answers);
  await openPage('appointment_plan', { id: 4 });
  await screen.findByText('19:00');
  answers['api/app/teacher/4'] = teacher;
  await pressText('05/13');
  expect(await screen.findByText('李老师')).toBeOnTheScreen();
});

test('visitors are not told which lessons are over', async () => {
  globalStore.accountStore.setLoginStatus(false);
  answerRequests(plan());
  await openPage('appointment_plan', { id: 4 });
  expect(await screen.findByText('已约满')).toBeOnTheScreen();
  // Slot 53 has the expired status, yet its label must not appear without a login.
  expect(screen.queryByText('已过期')).toBeNull();
});

describe('the list of teachers', () => {
  // The subject stands at place 0 and the grade at place 1, the keys under which the store keeps
  // the chosen values.
  const options = {
    otoTeacherLevel: [{ level_id: 2, level_name: '特级讲师' }],
    attrList: [
      { attr_name: '学科', child: [{ attr_val_id: 31, attr_val_name: '数学' }] },
      {
        attr_name: '年级',
        child: [
          { attr_val_id: 41, attr_val_name: '初中' },
          { attr_val_id: 42, attr_val_name: '高中' },
        ],
      },
    ],
  };
  const open = async () => {
    const sent = answerRequests({ 'api/app/otoCourseOptions': { data: options }, '*': { data: { list: [] } } });
    await openPage('appointment');
    await screen.findByText('暂无一对一约课讲师~');
    // Empties the record at each call and so returns only the list requests since the last one.
    // The values come from the address and are therefore all text.
    const asked = () =>
      sent
        .splice(0)
        .filter(to('api/app/otoCourse'))
        .map(({ address }) => Object.fromEntries(new URLSearchParams(address.split('?')[1])));
    return asked;
  };
  const anybody = { limit: '20', page: '1', teacher_name: '', start_time: '', end_time: '', level_id: '' };

  test('is asked for what was chosen, in place of a name', async () => {
    const asked = await open();
    expect(asked()).toEqual([{ ...anybody, attr_val_id: '' }]);
    await press('选择老师条件');
    // The level is pressed twice and stays chosen, since a press sets a value and does not toggle
    // it.
    for (const chip of ['高中', '数学', '特级讲师', '特级讲师']) await press(chip);
    await press('选择老师条件');
    // Closing the panel by its tab asks for nothing; the choices wait for the next search.
    expect(asked()).toEqual([]);

    await act(async () => globalStore.appointmentStore.setSearchText('李&王'));
    expect(await screen.findByText('"李&王"搜索结果')).toBeOnTheScreen();
    // The values are joined in the order of choosing: 高中 (42) was pressed before 数学 (31).
    const chosen = { ...anybody, level_id: '2', attr_val_id: '42,31' };
    expect(asked()).toEqual([{ ...chosen, teacher_name: '李&王' }]);
    await press('选择老师条件');
    await press('确定');
    // Confirming the panel searches by the conditions alone and drops the name.
    expect(asked()).toEqual([chosen]);
    await press('选择老师条件');
    await press('重置');
    expect(asked()).toEqual([{ ...anybody, attr_val_id: '' }]);
  });

  // A day alone runs from its first to its last second. A time alone keeps the space that would
  // follow the day, and the open end stays empty.
  test.each([
    ['2021-05-07', '', '', '2021-5-7 00:00:00', '2021-5-7 23:59:59'],
    ['2021-10-20', '08:30', '', '2021-10-20 08:30', '2021-10-20 23:59:59'],
    ['', '08:30', '', ' 08:30', ''],
  ])('on %j from %j to %j', (day, startTime, endTime, start_time, end_time) => {
    answerRequests({});
    const store = new OtoListStore();
    store.getSetSelectTime(day);
    store.studyTime = { startTime, endTime };
    store.confirm();
    expect(store.query).toMatchObject({ start_time, end_time });
    store.dispose();
  });

  test("begins with the user's own grade, whichever arrives last", async () => {
    const { accountStore } = globalStore;
    const info = accountStore.userInfo;
    await open();
    const attr = [{ attr_id: 1, attr_val_id: '42' }] as typeof info.attr;
    // The profile arrives after the options and holds the grade as the text '42', while the
    // options have the number 42.
    await act(async () => accountStore.setUserInfo({ ...info, attr }));
    await press('选择老师条件');
    expect(screen.getByRole('button', { selected: true })).toHaveTextContent('高中');
    // The account store is shared by the tests, so the old profile is put back.
    accountStore.setUserInfo(info);
  });
});
