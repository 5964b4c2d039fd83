/*
 * Drives the recommendation API over HTTP as two users, a buyer and a distributor, and compares
 * the distributor's totals before and after each step. Orders are paid, text codes read and time
 * moved through demo helpers. Since the tests order, bind and withdraw on shared records, a reset
 * runs before each one.
 */
import { DAY } from '../kit';
import { school } from '.';
import { askAs as ask, setClock } from './askSchool';

const [BUYER, DISTRIBUTOR] = [3, 2];
const center = async () => (await ask(DISTRIBUTOR, '/api/app/distribute/center')).data;

beforeEach(() => school.request('/demo/reset', { method: 'POST' }));

test('a recommended purchase earns once it is paid, and can be withdrawn after a week', async () => {
  const before = await center();
  await ask(BUYER, `/api/distribute/item/bind/${DISTRIBUTOR}`);
  const shop_infos = JSON.stringify([{ shop_id: 18, shop_type: 5, product_number: 1 }]);
  const { order_number } = (await ask(BUYER, '/api/app/order/downOrder', { order_type: 1, shop_infos })).data;
  // An unpaid order already counts as a sale, but only paid ones add income.
  expect(await center()).toMatchObject({ income: before.income, self_count: before.self_count + 1 });

  const { payment_number } = (await ask(BUYER, '/api/app/pay', { order_number, type: 'ali' })).data;
  await school.request(`/demo/payments/${payment_number}`, { method: 'POST' });
  const [order] = (await ask(DISTRIBUTOR, '/api/distribute/order?order_status=2&pay_status=2')).data.list;
  expect(order).toMatchObject({ order_number, commission: Math.round(order.order_price * 0.12) });
  expect(await center()).toMatchObject({
    income: before.income + order.commission,
    with_drawable: before.with_drawable,
    customers_count: before.customers_count + 1,
  });
  await setClock(8 * DAY);
  // At least, not exactly: seeded sales from the past week also pass the seven-day mark when the
  // clock jumps.
  expect((await center()).with_drawable).toBeGreaterThanOrEqual(before.with_drawable + order.commission);
});

test('an application is looked at, and brings its inviter a friend', async () => {
  const state = async () => (await ask(BUYER, '/api/app/distribute/apply/result')).data;
  expect(await state()).toEqual([]);
  await ask(BUYER, '/api/app/distribute/apply', { parent_uid: DISTRIBUTOR });
  expect((await state()).status).toBe(1);
  await setClock(DAY);
  expect((await state()).status).toBe(2);
  const friends = (await ask(DISTRIBUTOR, '/api/app/distribute/subordinate')).data;
  // Friends come in the order of their applications, so the newest is last.
  expect(friends.at(-1)).toMatchObject({ id: BUYER, subordinate_count: 0 });
});

test('nobody withdraws before the 20th, more than there is, or without a code', async () => {
  const mobile = '13800000002';
  const withdraw = (amount: string, code: string) =>
    ask(DISTRIBUTOR, '/api/app/distribute/incarnate', { mobile, code, amount, incarnate_account_id: 1 });
  // setDate returns milliseconds; the difference to now, in seconds, may be negative.
  const setDay = (day: number) => setClock((new Date().setDate(day) - Date.now()) / 1000);
  await setDay(19);
  expect(await withdraw('100.5', '')).toMatchObject({ msg: '每月20号之后可进行提现' });
  await setDay(20);
  const { incarnate_income } = (await ask(DISTRIBUTOR, '/api/app/distribute/myIncarnated')).data;
  // The balance is in fen while the form takes yuan, so sending the same figure asks for a hundred
  // times too much.
  expect(await withdraw(String(incarnate_income), '')).toMatchObject({ msg: '提现金额不正确' });
  expect(await withdraw('100.5', '000000')).toMatchObject({ msg: '验证码错误' });
  await ask(DISTRIBUTOR, '/api/app/smsCode', { mobile, sms_type: 'login' });
  const { code } = await (await school.request(`/demo/sms?mobile=${mobile}`)).json();
  expect(await withdraw('100.5', code)).toMatchObject({ code: 200 });
  // 100.5 yuan are 10,050 fen.
  expect(await center()).toMatchObject({ with_drawable: incarnate_income - 10_050 });
});
