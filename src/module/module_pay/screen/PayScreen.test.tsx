/*
 * Pays order 9 under changing conditions, and checks which requests reach the school and where the
 * buyer ends up. `answers` is what the school says and `recordHostCalls` what the cashier says;
 * several tests let the two disagree, and then the school decides. `open` returns a function that
 * names the requests made since its last call. A begun payment is kept in storage, which is
 * therefore emptied before each test.
 */
import { openPage } from '@common/app/openPage';
import { EventListenerHelper } from '@common/event/EventListenerHelper';
import { ORDER_DETAIL_REFRESH } from '@common/event/eventNames';
import { tellFrontPage } from '@common/ground/ground';
import { wait } from '@common/helper/value/wait';
import { recordHostCalls } from '@common/host/recordHostCalls';
import type { RouteParams } from '@common/navigation/routes';
import { type Answers, answerRequests } from '@common/network/answerRequests';
import { StorageHelper } from '@common/storage/StorageHelper';
import { Text } from '@common/ui';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';

const page = <Text>另一页</Text>;
const pages = { courseDetail: page, orderDetail: page, groupDetail: page, study: page, mygold: page, payMiddle: page };
/**
 * 1990 + 500 for the freight = 2490 fen, which the tests below expect as 24.90 yuan or as 2490
 * coins.
 */
const order = {
  order_number: '10000009',
  order_price: 1990,
  ship_price: 500,
  pay_status: 1,
  items: [{ shop_type: 5, shop_id: 15 }],
};
const begun = { data: { response: 'order text', payment_number: '77' } };
const notYet = { code: 203, msg: '支付尚未完成' };
/** Of the very order that is being paid. */
const warning = { code: 203, msg: '您有一笔未支付的拼团订单' };
const arrived = { data: { shop_type: 5, shop_id: 15, group_id: 0 } };
const config = { wxPay: { is_available: 1 }, aliPay: { is_available: 1 } };

const answers = (changed: Answers = {}): Answers => ({
  'api/app/myOrder/detail': { data: order },
  'api/app/systemSet/available/payConfig': { data: config },
  'api/app/pay/getHbFqCost': { data: [{ nper: 3, per_amount: '8.30', per_charge: '0.19', rate: 0.023 }] },
  'api/app/pay': begun,
  'api/pay/sync/notify': notYet,
  'api/app/getUCenterInfo': { data: { integral: 2490 } },
  ...changed,
});
const front = () => globalRouter.getCurrentRoute()?.name;

/**
 * `splice(0)` takes the requests out, so each call of the returned function starts from the last
 * one. A payment is named by its type, such as wx, and anything else by the end of its path:
 * `checkSpell/5/0` reads as 0. The query for the coins is left out.
 */
async function open(school: Answers, params: Partial<RouteParams['pay']> = {}) {
  const sent = answerRequests(school);
  await openPage('courseDetail', { id: 15 }, pages);
  await act(async () => globalRouter.push('pay', { order_id: 9, ...params }));
  return () =>
    sent
      .splice(0)
      .map(({ path, body }) => (path === 'api/app/pay' ? body.type : path.split('/').at(-1)))
      .filter((request) => request !== 'getUCenterInfo');
}

beforeEach(() => {
  StorageHelper.clear();
  jest.spyOn(console, 'warn').mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

/**
 * Alipay's code for a payment that the user broke off; 9000 is its success.
 */
const CANCELLED = { resultStatus: '6001', memo: '用户中途取消' };

// A success at the cashier leads to the waiting page without a question to the school. After
// anything else the school is asked first, because the money may have arrived all the same: in the
// last case WeChat reports −1, yet the buyer gets to his course.
test.each([
  ['微信支付', { errCode: 0 }, notYet, 'payMiddle', ['wx']],
  ['支付宝支付', { resultStatus: '9000' }, notYet, 'payMiddle', ['ali']],
  ['支付宝支付', CANCELLED, notYet, 'pay', ['ali', 'notify']],
  ['微信支付', { errCode: -1 }, arrived, 'study', ['wx', 'notify']],
])('%s, where the cashier says %j and the school %j, leads to %s', async (method, says, notify, target, requests) => {
  recordHostCalls({ pay: says });
  const sent = await open(
    answers({ 'api/app/pay': { data: { ...begun.data, response: '{}' } }, 'api/pay/sync/notify': notify }),
  );
  // Drops the requests made while the page was loading.
  sent();
  await fireEvent.press(screen.getByRole('radio', { name: method }));
  await fireEvent.press(screen.getByText('提交订单'));
  expect(front()).toBe(target);
  expect(sent()).toEqual(requests);
});

test('of those who come back from WeChat by hand the school knows more, and WeChat may tell later', async () => {
  // The cashier's answers stay open here, and the test settles them one by one.
  const cashiers: Record<'resolve' | 'reject', (answer: object) => void>[] = [];
  const pay = () => new Promise((resolve, reject) => cashiers.push({ resolve, reject }));
  // As a getter, `pay` is evaluated anew for each payment, so each gets a promise of its own.
  recordHostCalls(Object.defineProperty({}, 'pay', { get: pay }));
  const school = answers({ 'api/app/pay': { data: { ...begun.data, response: '{}' } } });
  const sent = await open(school);
  // Spied on only after the page has opened, so `calls` holds the listeners added from here on.
  // `comeBack` tells them what the system tells an app that is in front again.
  const { calls } = jest.spyOn(AppState, 'addEventListener').mock;
  // Nobody answers the press.
  const press = () => act(async () => void screen.getByRole('button', { name: '提交订单' }).props.onClick());
  const comeBack = () => act(async () => calls.forEach(([, tell]) => tell('active')));
  await press();
  await press();
  // The second press has done nothing: one payment was begun, and one cashier is open.
  expect([sent().slice(-1), cashiers.length]).toEqual([['wx'], 1]);
  await comeBack();
  await press();
  // The first cashier fails late, when the second payment is already under way, and this must not
  // disturb the page.
  await act(async () => cashiers[0].reject({ code: -1 }));
  // Coming back asks the school once. The next press asks again and, as nothing has arrived,
  // begins a new payment.
  expect([sent(), front()]).toEqual([['notify', 'notify', 'wx'], 'pay']);
  await act(async () => cashiers[1].resolve({ errCode: 0 }));
  expect(front()).toBe('payMiddle');

  await act(async () => globalRouter.replace('pay', { order_id: 9 }));
  await press();
  school['api/app/myOrder/detail'] = { data: { ...order, pay_status: 2 } };
  await act(async () => tellFrontPage());
  // Gives a wrong change of page the time to happen, so that staying is really tested.
  await act(() => wait(20));
  // The order now reads as paid while its cashier is still open: the page has read it again, but
  // leaves only when the buyer comes back and the school confirms.
  expect([sent().includes('detail'), front()]).toEqual([true, 'pay']);
  school['api/pay/sync/notify'] = arrived;
  await comeBack();
  expect(front()).toBe('study');
});

test('after a payment whose end is unknown, the school is asked before another one begins', async () => {
  recordHostCalls({ pay: CANCELLED });
  const school = answers();
  // With no usable answer from `notify`, the end of the payment stays unknown.
  const { 'api/pay/sync/notify': _, ...silent } = school;
  const sent = await open(silent);
  const press = async () => {
    sent();
    await fireEvent.press(screen.getByText('提交订单'));
    return sent();
  };
  await fireEvent.press(screen.getByRole('radio', { name: '支付宝支付' }));
  expect(await press()).toEqual(['ali', 'notify']);
  // As long as that is so, a press only asks again; a new payment could make the buyer pay twice.
  expect(await press()).toEqual(['notify']);
  // An answer, even that nothing was found, ends the doubt: the same press begins a new payment
  // and, since that is cancelled too, asks about it as well.
  silent['api/pay/sync/notify'] = { code: 201, msg: '没有找到支付记录' };
  expect(await press()).toEqual(['notify', 'ali', 'notify']);
  silent['api/pay/sync/notify'] = arrived;
  expect([await press(), front()]).toEqual([['notify'], 'study']);
});

test('the app was ended inside the cashier: the next press finds the payment, which has filled the group', async () => {
  // What a begun payment leaves behind. It names order 9, the one that is opened here, so it
  // counts.
  StorageHelper.save('begun_payment', { pay_type: 'wx', payment_number: '77', order_id: 9 });
  const sent = await open(
    answers({
      'api/app/myOrder/detail': { data: { ...order, spell_id: 5 } },
      'api/app/checkSpell/5/0': { code: 201, msg: '这个团已满' },
      'api/pay/sync/notify': arrived,
    }),
  );
  sent();
  await fireEvent.press(screen.getByText('提交订单'));
  // The group was not checked, which would show as 0. It is full because of this very payment, so
  // the check would have kept the buyer from his course.
  expect([sent(), front()]).toEqual([['notify'], 'study']);
});

test('a payment of another order that was begun before counts for nothing', async () => {
  recordHostCalls({ pay: CANCELLED });
  // The same record, but for order 8.
  StorageHelper.save('begun_payment', { pay_type: 'wx', payment_number: '77', order_id: 8 });
  const sent = await open(answers({ 'api/pay/sync/notify': arrived }));
  sent();
  await fireEvent.press(screen.getByText('提交订单'));
  // A `notify` in front would have found the arrived payment and taken order 9 for paid.
  expect(sent()[0]).toBe('wx');
});

test('an order that was paid in another window leads on, and its page hears of it', async () => {
  recordHostCalls();
  const heard = jest.fn();
  const listener = EventListenerHelper.addEventListener(ORDER_DETAIL_REFRESH, heard);
  const school = answers({ 'api/app/pay': { code: 201, msg: '订单已支付' } });
  await open(school);
  // Paid only after the page has opened, so the page learns of it when the school refuses the
  // payment and the order is read again.
  school['api/app/myOrder/detail'] = { data: { ...order, pay_status: 2 } };
  await fireEvent.press(screen.getByText('提交订单'));
  expect([front(), heard.mock.calls.length]).toEqual(['study', 1]);
  listener.remove();
});

// The last case leaves `pay_status` at 1, so either of the two fields is enough to close an order.
test.each([{ pay_status: 2 }, { pay_status: 5 }, { order_status: 3 }])(
  'an order with %j cannot be paid: it opens its own page',
  async (state) => {
    await open(answers({ 'api/app/myOrder/detail': { data: { ...order, ...state, group_id: 3 } } }));
    expect(globalRouter.getCurrentRoute()).toMatchObject({
      name: 'orderDetail',
      params: { order_id: 9, order_type: 5 },
    });
  },
);

test('an order that was paid elsewhere is shown by the page that led here, which loads again', async () => {
  const school = answers({ 'api/app/myOrder/detail': { data: { ...order, id: 9 } } });
  answerRequests(school);
  // Opened without the plain texts in `pages`, because here the order page itself has to load
  // again.
  await openPage('orderDetail', { order_id: 9, order_type: 2 });
  // The order page still shows the unpaid order and its button; only the pay page gets to see the
  // new state.
  school['api/app/myOrder/detail'] = { data: { ...order, id: 9, pay_status: 2 } };
  await fireEvent.press(await screen.findByRole('button', { name: '立即支付' }));
  // Nothing lies below, so the buyer is back on the page that he came from and not on a second one
  // above it.
  expect([front(), globalRouter.canGoBack()]).toEqual(['orderDetail', false]);
  expect(await screen.findByText('交易完成')).toBeOnTheScreen();
});

// The order costs 2490 with the freight and 1990 without it, and either may have been shown
// before. 1690 fits neither, so the buyer is told. With `with_coupon`, 1990 passes only if the
// order has a `coupon_discount`; otherwise the coupon is lost, and he is told as well.
test.each([
  ['the same', false, { shown_price: 2490 }, 0],
  ['less', true, { shown_price: 1690 }, 0],
  ['all but the freight', false, { shown_price: 1990 }, 0],
  ['that with a coupon, which counts', false, { shown_price: 1990, with_coupon: true }, 500],
  ['that with a coupon, which is lost', true, { shown_price: 1990, with_coupon: true }, 0],
])(
  'whoever was shown %s hears once that the order costs something else: %s',
  async (_, isTold, shown, coupon_discount) => {
    const alert = jest.spyOn(globalThis, 'showAlert').mockImplementation();
    recordHostCalls();
    const refused = { code: 201, msg: '稍后再试' };
    const detail = { data: { ...order, coupon_discount } };
    await open(answers({ 'api/app/pay': refused, 'api/app/myOrder/detail': detail }), shown);
    await fireEvent.press(screen.getByText('提交订单'));
    expect(alert).toHaveBeenCalledTimes(Number(isTold));
  },
);

test('without instalments the other ways to pay are left, and the amount holds the freight', async () => {
  const { 'api/app/pay/getHbFqCost': _, ...others } = answers();
  const sent = answerRequests(others);
  await openPage('pay', { order_id: 9 }, pages);
  // The instalments are asked for in yuan with two decimals: (1990 + 500) / 100.
  expect(sent.find(({ path }) => path.endsWith('getHbFqCost'))?.body).toMatchObject({ totalAmount: '24.90' });
  expect(screen.getAllByText(/^24/)).toHaveLength(2);
  await fireEvent.press(screen.getByRole('radio', { name: '花呗分期' }));
  await fireEvent.press(screen.getByText('提交订单'));
  // Without a list of instalments there is no number to pay with, so the press begins nothing.
  expect(sent.some(({ path }) => path === 'api/app/pay')).toBe(false);
  expect(screen.getByRole('radio', { name: '微信支付' })).toBeOnTheScreen();
});

test('the chosen number of instalments is paid', async () => {
  recordHostCalls({ pay: CANCELLED });
  const sent = answerRequests(answers());
  await openPage('pay', { order_id: 9 }, pages);
  await fireEvent.press(screen.getByRole('radio', { name: '花呗分期' }));
  // The label comes from `per_amount` and `nper`, and the 3 has to return as `hb_fq_num`.
  await fireEvent.press(screen.getByText('¥8.30x3期'));
  await fireEvent.press(screen.getByText('提交订单'));
  expect(sent.find(({ path }) => path === 'api/app/pay')?.body).toMatchObject({ type: 'hbfq', hb_fq_num: 3 });
});

test('who leaves while the school looks at the group pays nothing', async () => {
  recordHostCalls({ getIsAppstore: '1' });
  const school = answers({ 'api/app/myOrder/detail': { data: { ...order, spell_id: 5 } } });
  // Runs while the request about the group is being answered, so the buyer is gone before the page
  // can go on.
  const leave = () => {
    globalRouter.goBack();
    return {};
  };
  const sent = await open(Object.defineProperty(school, 'api/app/checkSpell/5/0', { enumerable: true, get: leave }));
  sent();
  await fireEvent.press(screen.getByText('提交订单'));
  // The check of the group was sent, and no payment after it.
  expect([front(), sent()]).toEqual(['courseDetail', ['0']]);
});

/**
 * Group 4 stands first, and is the one opened where the order does not name its group.
 */
const groups = {
  data: {
    list: [
      { group_id: 4, left_num: 2 },
      { group_id: 6, left_num: 1 },
    ],
  },
};

// Coins are paid at once, so the target depends on the group: one that is in the list of open
// groups gets its page, while 9 is not in it, counts as complete and leads to the course. A failed
// lookup does so too. With 2489 coins one is missing to 2490, and nothing is paid.
test.each<[string, Answers, object, object]>([
  ['a course', {}, {}, { name: 'study' }],
  [
    'the own group',
    { 'api/app/spellGroup/5': groups },
    { group_id: 6 },
    { name: 'groupDetail', params: { group_id: 6 } },
  ],
  ['an unknown group', { 'api/app/spellGroup/5': groups }, {}, { name: 'groupDetail', params: { group_id: 4 } }],
  ['a complete group', { 'api/app/spellGroup/5': groups }, { group_id: 9 }, { name: 'study' }],
  ['a group that cannot be looked up', {}, {}, { name: 'study' }],
  ['too little', { 'api/app/getUCenterInfo': { data: { integral: '2489' } } }, {}, { name: 'pay' }],
])('the App Store build pays %s with coins', async (what, changed, paid, target) => {
  const calls = recordHostCalls({ getIsAppstore: '1' });
  // The name of the case decides whether the order belongs to offer 5.
  const spell_id = what.includes('group') ? 5 : 0;
  // The check of the group answers with a warning about the order being paid, which must not stop
  // the payment.
  const school = answers({ 'api/app/checkSpell/5/0': warning, 'api/app/pay': {}, ...changed });
  school['api/app/myOrder/detail'] = { data: { ...order, spell_id } };
  const sent = await open(school, { type: 5 });
  // The group is put into the order only after the page has opened, so the right target shows that
  // the order is read again.
  school['api/app/myOrder/detail'] = { data: { ...order, spell_id, ...paid } };
  expect(screen.getByRole('radio', { name: '金币支付' })).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('提交订单'));
  expect(globalRouter.getCurrentRoute()).toMatchObject(target);
  expect(sent().includes('virtual')).toBe(what !== 'too little');
  // Coins are settled with the school alone; no cashier of the phone is opened.
  expect(calls.some(([method]) => method.endsWith('.pay'))).toBe(false);
  if (what !== 'too little') return;
  expect(screen.getByText('金币不足,立即充值')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('取消'));
  expect(front()).toBe('courseDetail');
});
