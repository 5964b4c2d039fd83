/*
 * Tries the order pages by opening them in the app with prepared answers in place of a school's.
 * `answerRequests` also returns a record of what was sent, so a test can judge both by the
 * requests and by what is on the screen. Tests that depend on time switch to fake timers before
 * they open the page, and `afterEach` gives the real ones back.
 */
import { openPage } from '@common/app/openPage';
import { type Answers, answerRequests, type SentRequest } from '@common/network/answerRequests';
import { Text } from '@common/ui';
import { act, fireEvent, screen } from '@testing-library/react-native';

/**
 * Waits for payment; 9900 fen are 99 yuan. The other orders below are spread from it.
 */
const unpaid = {
  id: 5,
  order_number: '10000005',
  order_status: 1,
  pay_status: 1,
  order_price: 9900,
  title: '高等数学',
};
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
const to = (path: string) => (request: SentRequest) => request.path === path;

afterEach(() => jest.useRealTimers());

test('the drawer chooses which kind of orders the lists ask for', async () => {
  const sent = answerRequests({ '*': { data: { list: [unpaid] } } });
  await openPage('orderList', { order_type: 4, page: 1 });
  await screen.findByText('高等数学');
  // Empties the record while reading it, so each call tells only what was sent since the last.
  const asked = () => sent.splice(0).map(({ body }) => body);
  const query = { page: 1, order_status: 1, pay_status: 1 };
  expect(asked()).toEqual([{ ...query, order_type: 4 }]);

  // A kind picked in the drawer counts only once it is confirmed: closing sends nothing. The pick
  // is still there when the drawer opens again, so confirming alone asks for 2.
  await press('筛选');
  await press('课程');
  await press('关闭');
  expect(asked()).toEqual([]);
  await press('筛选');
  await press('确定');
  expect(asked()).toEqual([{ ...query, order_type: 2 }]);
  // After a reset no kind is chosen, and `getParams` leaves `order_type` out.
  await press('筛选');
  await press('重置');
  expect(asked()).toEqual([query]);
});

// Tab 4, counted from 0, holds the shipped orders of complete groups.
test('a list of group buys asks for their own states', async () => {
  const sent = answerRequests({ '*': { data: { list: [] } } });
  await openPage('orderList', { from: 'group', page: 4 });
  // This request has its query in the address, where every value is a text.
  const [path, query] = sent[0].address.split('?');
  expect(path).toBe('api/app/mySpellGroup/order');
  expect(Object.fromEntries(new URLSearchParams(query))).toEqual({
    page: '1',
    order_status: '1',
    pay_status: '2',
    group_status: '1',
    ship_status: '3',
  });
});

test('a list tells what was paid with the freight, and what the page of an order has told meanwhile', async () => {
  // The list must show 109: 9900 and 1000 fen together.
  const paid = { ...unpaid, ship_price: 1000, pay_status: 2, ship_status: 1 };
  const sent = { ...paid, ship_status: 3 };
  const answers: Answers = {
    'api/app/myOrder': { data: { list: [paid] } },
    'api/app/myOrder/detail': { data: sent },
  };
  answerRequests(answers);
  await openPage('orderList', {});
  expect(await screen.findByText('109')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('待发货'));
  await screen.findByText('已发货');
  // Changed before going back, so that a list that asks again gets the new state.
  answers['api/app/myOrder'] = { data: { list: [sent] } };
  await act(async () => globalRouter.goBack());
  expect(await screen.findByText('已发货')).toBeOnTheScreen();
  expect(screen.queryByText('待发货')).toBeNull();
});

test('an order is cancelled once the user has agreed, and shows how it stands whatever the school answers', async () => {
  const answers: Answers = { 'api/app/myOrder/cancel': {}, '*': { data: { list: [unpaid] } } };
  const sent = answerRequests(answers);
  await openPage('orderList', {});
  await screen.findByText('高等数学');
  const cancel = async (answer: string) => {
    // Forgets what opening the page or an earlier round has sent.
    sent.length = 0;
    await press('取消订单');
    await press(answer);
    return sent.map(({ path, body }) => [path, body.order_id]);
  };
  expect(await cancel('取消')).toEqual([]);
  // Two refusals and one success must look alike: the cancellation goes out, then the list is
  // asked again, which sends no `order_id`.
  for (const answer of [{ code: 201, msg: '稍后再试' }, { code: 203, msg: '订单已关闭' }, {}]) {
    answers['api/app/myOrder/cancel'] = answer;
    expect(await cancel('确定')).toEqual([
      ['api/app/myOrder/cancel', 5],
      ['api/app/myOrder', undefined],
    ]);
  }
});

// In the first row a list of kind 2 lies below and is kept, though the refund was of kind 4. In
// the second there is none, so one opens with 4. One step back from either is the page of courses.
test.each([
  [{ order_type: 2 }, { order_type: 2 }],
  [undefined, { order_type: 4 }],
])('from a refund the way leads back to the list of %j, and on from there', async (listed, params) => {
  answerRequests({ '*': { data: { list: [] } } });
  await openPage('study', undefined, { study: <Text>我的课程</Text> });
  if (listed) await act(async () => globalRouter.push('orderList', listed));
  await act(async () => globalRouter.push('orderRefundSuccess', { order_type: 4 }));
  // The header has a button of the same name, and it is found first.
  const [_header, button] = screen.getAllByText('返回');
  await fireEvent.press(button);
  expect(globalRouter.getCurrentRoute()).toMatchObject({ name: 'orderList', params });
  await act(async () => globalRouter.goBack());
  expect(globalRouter.getCurrentRoute()?.name).toBe('study');
});

// Each row gives the time left, the text shown and the number of cancellations. 3900 seconds read
// as 65 minutes, not as an hour and five. A missing time falls back to -1 and, like -5, cancels
// nothing.
test.each([
  ['in a while', { order_time_out: 3900 }, '65分00秒', 0],
  ['in a moment', { order_time_out: 2 }, '00分02秒', 1],
  ['now', { order_time_out: 0 }, '00分00秒', 1],
  ['in the past', { order_time_out: -5 }, '00分00秒', 0],
  ['at an unknown time', {}, '00分00秒', 0],
])('an order whose time to pay ends %s', async (_, time, text, cancelled) => {
  jest.useFakeTimers();
  // The school keeps the order open, whatever it is told.
  const sent = answerRequests({ 'api/app/myOrder/detail': { data: { ...unpaid, ...time } }, '*': {} });
  await openPage('orderDetail', { order_id: 5 });
  // Long enough for the answer, too short for the countdown to lose a second.
  await act(() => jest.advanceTimersByTimeAsync(10));
  expect(screen.getByText(/^您的订单已提交/)).toHaveTextContent(
    `您的订单已提交，请在${text}内完成支付，超时订单自动取消`,
  );
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(sent.filter(to('api/app/myOrder/cancel'))).toHaveLength(cancelled);
  // One load on opening, and one more after a cancellation. The reload tells the same 0 or 2
  // seconds again, and only `isCancelled` in the store prevents a second request.
  expect(sent.filter(to('api/app/myOrder/detail'))).toHaveLength(1 + cancelled);
});

test("the receipt of goods is confirmed by the school's clock", async () => {
  jest.useFakeTimers();
  // Read after the fake timers are on, so it lies five seconds ahead on the clock they move.
  const auto_confirm_at = Math.floor(Date.now() / 1000) + 5;
  const shipped = { ...unpaid, pay_status: 2, ship_status: 3, logistics_info: [{ auto_confirm_at }] };
  const answers: Answers = { 'api/app/myOrder/detail': { data: shipped }, '*': {} };
  const sent = answerRequests(answers);
  await openPage('orderDetail', { order_id: 5 });
  await act(() => jest.advanceTimersByTimeAsync(20_000));
  // The answer keeps its old time after the confirmation, yet the 20 seconds may bring only one
  // request, and the countdown stops at zero.
  expect(sent.filter(to('api/app/orderShip/confirm/5'))).toHaveLength(1);
  expect(screen.getByText(/0天0时0分0秒/)).toBeOnTheScreen();
});

// Without a time, or with -1 sent as a text, the page shows no countdown but asks the buyer to
// confirm.
test.each([{}, { auto_confirm_at: '-1' }])('the parcel %j waits for its buyer', async (parcel) => {
  const shipped = { ...unpaid, pay_status: 2, ship_status: 3, logistics_info: [parcel] };
  answerRequests({ 'api/app/myOrder/detail': { data: shipped } });
  await openPage('orderDetail', { order_id: 5 });
  expect(await screen.findByText('买家已发货，请尽快确认收货')).toBeOnTheScreen();
});
