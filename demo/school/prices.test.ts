/*
 * Checks prices, coupons, group offers, orders and refunds by sending requests to the school as
 * one of three students. The helpers order and bundle build a body, price asks for a quote and
 * place makes the order. The tests then compare the answers with fixed sums or with what another
 * route says of the same thing. The /demo routes play the part of the school and the payment
 * service, and are called without a student.
 */
import { DAY } from '../kit';
import { school } from '.';
import { askAs as ask, setClock, startAtNoon } from './askSchool';

const [STUDENT, MEMBER, NEWCOMER] = [1, 2, 3];

interface Order {
  order_type?: number;
  package_id?: number;
  discount_id?: number;
  spell_id?: number;
  group_id?: number;
}
const COURSE = 5;
/**
 * Values for shop_type; some tests pass other ones as bare numbers.
 */
const [GOODS, HOURS, CLASS, PAPERS] = [12, 17, 19, 21];
/**
 * Each id becomes a line with one piece. The fields in more come after order_type and can replace
 * it, as bundle does with 8. A coupon_id that is undefined vanishes in JSON.stringify, so such a
 * line names no coupon.
 */
const order = (ids: number[], shop_type = COURSE, more: Order = {}, coupon_id?: number) => ({
  order_type: 1,
  ...more,
  shop_infos: JSON.stringify(ids.map((shop_id) => ({ shop_id, shop_type, product_number: 1, coupon_id }))),
  address_id: 1,
});
const bundle = (package_id: number, ids: number[]) => order(ids, COURSE, { order_type: 8, package_id });
const price = async (uid: number, body: object) => (await ask(uid, '/api/app/order/shopInfo', body)).data.info;
const place = (uid: number, body: object) => ask(uid, '/api/app/order/downOrder', body);
const offerOf = async (kind: string, id: number) => (await ask(STUDENT, `/api/app/spellGroupInfo/${id}/${kind}`)).data;

beforeEach(startAtNoon);

test.each([
  ['a package', NEWCOMER, bundle(1, [5, 6, 16]), 188_000],
  ['a package of which two courses are owned', STUDENT, bundle(1, [5, 6, 16]), 77_564],
  ['papers', STUDENT, order([1], PAPERS), 4_900],
  ['papers for a member', MEMBER, order([1], PAPERS), 1_960],
  ['papers that have one price', MEMBER, order([3], PAPERS), 1_990],
  ['papers that only members get for nothing', STUDENT, order([7], PAPERS), 3_900],
  ['the same for a member', MEMBER, order([7], PAPERS), 0],
  ['a course with the best coupon', STUDENT, order([15]), 22_780],
  ["a members' course for a member", MEMBER, order([14]), 0],
  ['two courses together', NEWCOMER, order([14, 15], COURSE, { order_type: 7, discount_id: 1 }), 56_700],
  ['goods with a coupon and freight', STUDENT, order([1], GOODS), 6_600],
])('%s for student %i', async (_, uid, body, expected) => {
  // In a quote order_price includes the freight, whereas a placed order states it apart; that is
  // why ship_price is added to the sum further down.
  const { items, ship_price, order_price, ...sums } = await price(uid, body);
  expect(order_price).toBe(expected);
  expect(sums.price - sums.discount_price - sums.coupon_price + ship_price).toBe(expected);

  // The quote picks coupons by itself, but an order names them on its lines. Copying the picked
  // ids over makes both come to the same sum.
  const chosen = items.map(({ id, checked_coupon }: any) => ({
    ...JSON.parse(body.shop_infos).find(({ shop_id }: any) => shop_id === id),
    coupon_id: checked_coupon.coupon_id,
  }));
  const { data } = await place(uid, { ...body, shop_infos: JSON.stringify(chosen) });
  expect(data.order_price + data.ship_price).toBe(expected);
  // Each line has to add up by itself, not just the order as a whole.
  for (const line of data.items) expect(line.price - line.coupon_price - line.discount_price).toBe(line.paid_price);
});

test('what is sold for less costs less, and has as many buyers in its list as on its page', async () => {
  // The high limit asks for up to 99 rows, so that the checks reach beyond a short first page.
  const rows = async (path: string) => (await ask(NEWCOMER, `${path}?limit=99`)).data.list;
  const bundles = await rows('/api/app/packageCourse');
  for (const { price: now, sale_money } of bundles) expect(now).toBeLessThan(sale_money);
  for (const { id, sales_num } of bundles)
    expect((await ask(NEWCOMER, `/api/app/packageCourse/${id}`)).data.sales_num).toBe(sales_num);
  // Here the list gives the real and the added buyers apart, while the page gives their sum.
  for (const { id, sales_num, sales_base } of await rows('/api/app/classpack/packlist/index'))
    expect((await ask(NEWCOMER, `/api/app/classpack/packdetail/${id}`)).data.sales_num).toBe(sales_num + sales_base);
});

test('a coupon serves one order, until that is given up, and ends with its last day', async () => {
  const unused = async () => (await ask(STUDENT, '/api/app/coupon?status=0')).data.list.map(({ id }: any) => id);
  const { data: first } = await place(STUDENT, order([15], COURSE, {}, 101));
  // The two amounts make 26,800, the price before the coupon.
  expect(first).toMatchObject({ order_price: 22_780, coupon_discount: 4_020 });
  // Placing the order is enough to take the coupon; it has not been paid yet.
  expect(await unused()).toEqual([102]);
  // A coupon that is taken does not stop the order: it goes through without the discount.
  expect((await place(STUDENT, order([7], COURSE, {}, 101))).data.coupon_discount).toBe(0);

  await ask(STUDENT, '/api/app/myOrder/cancel', { order_id: first.id });
  expect(await unused()).toEqual([101, 102]);
  // Looks at both sides of the end: the coupons are still there at 7 days and gone at 8.
  await setClock(7 * DAY);
  expect(await unused()).toEqual([101, 102]);
  await setClock(8 * DAY);
  expect(await unused()).toEqual([]);
});

test.each([
  ['a course without a place', order([35]), '已售罄，你来晚了哦~'],
  ['a course that has begun without them', order([36], 7), '报名时间已结束哦'],
  ['what only the service sells', order([37], 3), '该课程不单独售卖，请咨询客服'],
  ['a course of their own', order([14]), '您已拥有该课程'],
  ['a class of their own', order([1], CLASS), '您已加入该班级'],
  ['a full class', order([5], CLASS), '已售罄，你来晚了哦~'],
  ['lesson hours that are sold out', order([4], HOURS), '已售罄，你来晚了哦~'],
])('nobody orders %s', async (_, body, msg) => {
  // The refusals share code 201, so the message is what tells that the right rule has answered.
  expect(await place(STUDENT, body)).toMatchObject({ code: 201, msg });
});

test('nobody buys in a group once its places are gone, or twice at once', async () => {
  const soldOut = await offerOf('course', 45);
  // Makes sure that the offer has no places left, as the first case below relies on it.
  expect(soldOut.stock - soldOut.sales_num).toBe(0);
  const waiting = await offerOf('course', 43);
  for (const [{ id, product }, msg] of [
    [soldOut, '拼团名额已售罄，可单独购买'],
    [waiting, '您已参加该商品的拼团'],
  ]) {
    // The check and the order must both refuse, so that an order sent without the check does not
    // get through.
    expect(await ask(STUDENT, `/api/app/checkSpell/${id}/0`)).toMatchObject({ code: 201, msg });
    expect(await place(STUDENT, order([product], 2, { spell_id: id }))).toMatchObject({ code: 201, msg });
  }
});

test('the counts over a list are those of its rows', async () => {
  const { id } = await offerOf('course', 33);
  // Leaves one order unpaid, so that the counts are not compared at zero alone.
  await place(STUDENT, order([33], 22, { spell_id: id }));
  const counts = (await ask(STUDENT, '/api/app/my/spell/group')).data;
  const total = async (query: string) => (await ask(STUDENT, `/api/app/mySpellGroup/order?${query}`)).data.total;
  expect(counts).toEqual({
    wait_for_pay: await total('order_status=1&pay_status=1'),
    spelling: await total('order_status=1&pay_status=2&group_status=2'),
    finished: await total('order_status=2'),
  });
  expect(counts.wait_for_pay).toBe(1);

  // The numbers for each type of study must add up to the courses that the student's own page
  // states.
  const { typeNum } = (await ask(STUDENT, '/api/app/myStudy/2?type=open')).data;
  const { courses } = (await ask(STUDENT, '/api/app/getUCenterInfo')).data;
  expect(typeNum.reduce((sum: number, { num }: { num: number }) => sum + num, 0)).toBe(courses);
});

test('an address can change until the parcel has left', async () => {
  const { data } = await place(STUDENT, order([1], GOODS));
  const path = `/api/app/myOrder/address/modify/${data.id}`;
  const address = { user_name: '林晓雨', mobile: '13800000001', province_id: 4, address: '华夏路 8 号' };
  expect(await ask(STUDENT, path, address, 'PUT')).toMatchObject({ code: 200 });
  // The same change is sent before and after this, so the shipping alone makes the difference.
  await school.request(`/demo/orders/${data.order_number}/ship`, { method: 'POST' });
  expect(await ask(STUDENT, path, address, 'PUT')).toMatchObject({ msg: '包裹已经寄出，不能修改地址' });
});

// Each pair is a number of pieces and the money expected for it, where 0 stands for a refusal. The
// 20 hours cost 16,000 each: 5 give 80,000, then 20 are too many as 15 are left, those 15 give
// 240,000, and one more finds nothing. Together that is the 320,000 paid.
test.each([
  [
    'hours in parts, but none twice',
    HOURS,
    1,
    320_000,
    [
      [5, 80_000],
      [20, 0],
      [15, 240_000],
      [1, 0],
    ],
  ],
  [
    'a class with its courses',
    CLASS,
    2,
    398_000,
    [
      [1, 398_000],
      [1, 0],
    ],
  ],
])('a refund gives back %s', async (_, kind, id, paid, applications) => {
  const { data } = await place(NEWCOMER, order([id], kind));
  const { payment_number } = (await ask(NEWCOMER, '/api/app/pay', { order_number: data.order_number, type: 'ali' }))
    .data;
  // The order has to be paid first, as the refunds are checked against what was paid.
  await school.request(`/demo/payments/${payment_number}`, { method: 'POST' });
  const courses = async () => (await ask(NEWCOMER, '/api/app/courseInfo/basis_id=7')).data.info.is_buy;
  // Paying for the class opens its course as well; lesson hours open none.
  expect(await courses()).toBe(kind === CLASS ? 1 : 0);
  let total = 0;
  // One after the other, because each application depends on what the earlier ones have left.
  for (const [refund_num, expected] of applications) {
    const items = encodeURIComponent(JSON.stringify([{ order_item_id: id, refund_num }]));
    const { code } = await ask(NEWCOMER, `/api/app/myOrder/application/${data.id}?items=${items}`);
    expect(code).toBe(expected ? 200 : 201);
    const decision = { method: 'POST', body: JSON.stringify({ status: 2 }) };
    // Applying moves no money by itself in this test; the school's decision follows, and just for
    // applications that were accepted.
    if (expected) await school.request(`/demo/orders/${data.order_number}/refund`, decision);
    total += expected;
    const { refund_price } = (await ask(NEWCOMER, '/api/app/myOrder/detail', { order_id: data.id })).data;
    // The running total must also stay the same after a refusal.
    expect(refund_price).toBe(total);
  }
  // Everything paid has come back, and the course that came with the class is closed again.
  expect([total, await courses()]).toEqual([paid, 0]);
});
