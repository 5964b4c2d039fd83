/*
 * Drives the school through its own routes and checks points, courses and memberships by what
 * later requests answer. Most checks compare with a balance or a count read beforehand, so they
 * hold whatever the seeded numbers are. Actions are often repeated on purpose, to show that the
 * second one is refused or earns nothing. startAtNoon runs before each test.
 */
import { school } from '.';
import { askAs, startAtNoon } from './askSchool';

const ask = (path: string, body?: object) => askAs(1, path, body);
const balance = async () => (await ask('/api/app/user/integral')).data.current;
const courses = async () => (await ask('/api/app/getUCenterInfo')).data.courses;

beforeEach(startAtNoon);

test('a day is signed in once, and the user centre knows it', async () => {
  const before = await balance();
  const { data } = await ask('/api/app/user/integral/sign', {});
  // The second sign-in of the day has to be refused; the total checked at the end shows that it
  // added nothing either.
  expect(await ask('/api/app/user/integral/sign', {})).toMatchObject({ code: 201 });
  // Turning the parts into numbers drops a leading zero, so March is asked for as 3 and the route
  // has to pad it to 03.
  const [year, month] = data.date.split('-').map(Number);
  expect((await ask(`/api/app/user/integral/signRecord?date=${year}-${month}`)).data).toContainEqual(data);
  expect((await ask('/api/app/user/integral/isSign')).data).toMatchObject({ is_sign: 1, total_integral: before + 1 });
});

test('points buy what they suffice for, once', async () => {
  const { list } = (await ask('/api/integral/shop/index?type=1&page=1&limit=10')).data;
  // Orders as the shop page does: the list entry gives the id, the detail gives the goods and
  // course type that the order names.
  const order = async ({ id }: { id: number }) => {
    const { goods_id: shop_id, course_type: shop_type } = (await ask(`/api/integral/shop/detail/${id}`)).data;
    const shop_infos = JSON.stringify([{ shop_id, shop_type, product_number: 1 }]);
    return ask('/api/app/order/downOrder', { integral_id: id, order_type: 6, shop_infos });
  };
  const [points, count] = [await balance(), await courses()];
  const [cheap] = list;
  // Far beyond the balance, so the refusal can only be about points. The list must contain such an
  // entry, or ordering it would throw.
  const dear = list.find(({ exchange_price }: { exchange_price: number }) => exchange_price > 10 * points);
  expect(await order(cheap)).toMatchObject({ code: 200, data: { is_zero_buy: true } });
  // The awaits run in turn. The cheap course is refused because it is owned by now, the dear one
  // because the points do not suffice.
  expect([await order(cheap), await order(dear)]).toMatchObject([{ msg: '您已拥有该课程' }, { msg: '积分不足' }]);
  // One price and one course in all: the two refused orders changed neither.
  expect([await balance(), await courses()]).toEqual([points - cheap.exchange_price, count + 1]);
  const [latest] = (await ask('/api/app/user/integral/order?status=3')).data.list;
  expect(latest).toMatchObject({ product_name: cheap.course_name, product_price: cheap.exchange_price * 100 });
});

test('each way to earn points gives what the list promises, and once for the same thing', async () => {
  // The users who act below. In most ways one user both acts and earns, but an invitation pays the
  // distributor for what the friend does.
  const [STUDENT, DISTRIBUTOR, NEWCOMER, FRIEND] = [1, 2, 3, 5];
  const mobile = '13900000005';
  await ask('/api/app/smsCode', { mobile });
  // The code sent to the phone is read back from the demo route, as the login asks for it.
  const { code: sms_code } = await (await school.request(`/demo/sms?mobile=${mobile}`)).json();
  await ask('/api/app/login', { mobile, sms_code });
  const today = (await ask(`/api/app/study/live/${Date.now() / 1000}`)).data;
  // Some lesson must be live at the time the test starts from, or reading its id below fails.
  const live = today.find((lesson: any) => lesson.periods_id && lesson.live_status === 1);
  const profile = { nickname: '林晓雨' };
  const buyFree = { shop_infos: JSON.stringify([{ shop_id: 1, shop_type: 5, product_number: 1 }]) };
  // The keys must be those of the events route, because the two sets are compared as a whole at
  // the end.
  const ways: Record<string, [earner: number, doer: number, path: string, body?: object, method?: string]> = {
    sign: [STUDENT, STUDENT, '/api/app/user/integral/sign', {}],
    live_integral: [STUDENT, STUDENT, `/api/app/getPcRoomCode/course_id=${live.course_basis_id}/chapter_id=${live.id}`],
    first_order: [NEWCOMER, NEWCOMER, '/api/app/order/downOrder', buyFree],
    invite: [DISTRIBUTOR, FRIEND, `/api/distribute/item/bind/${DISTRIBUTOR}`],
    comment: [STUDENT, STUDENT, '/api/app/myStudy/comment', { course_id: 14, grade: 5, content: '讲得清楚' }],
    profile: [STUDENT, STUDENT, '/api/app/user', profile, 'PUT'],
  };
  const earned: Record<string, number> = {};
  // The rest of each tuple is passed on as the path, body and method of askAs, whichever of them
  // are given.
  for (const [way, [earner, doer, ...request]] of Object.entries(ways)) {
    const points = async () => (await askAs(earner, '/api/app/user/integral')).data.current;
    const before = await points();
    // Sent twice, while the gain is measured over both: it must equal the points for one.
    for (const _ of [1, 2]) await askAs(doer, ...request);
    earned[way] = (await points()) - before;
  }
  const promised = (await ask('/api/app/integral/events')).data;
  // Compares whole objects, so a way that the list promises but this table lacks fails the test
  // too.
  expect(earned).toEqual(Object.fromEntries(promised.map(({ key, integral }: any) => [key, integral])));
});

test('a study card gives its course to the first who redeems it, who cannot pay for it any more', async () => {
  const shop_infos = JSON.stringify([{ shop_id: 17, shop_type: 5, product_number: 1 }]);
  // The order is placed before the card is used, so that an unpaid order for the course is at hand
  // for the last check.
  const { order_number } = (await ask('/api/app/order/downOrder', { shop_infos, address_id: 1 })).data;
  const count = await courses();
  const card = { card_number: '10086', card_pwd: 'abc123' };
  expect((await ask('/api/app/check/course/10086/abc123')).data.status).toBe(1);
  expect(await ask('/api/app/checkout/studyCard', card)).toMatchObject({ code: 200 });
  expect(await ask('/api/app/checkout/studyCard', card)).toMatchObject({ code: 201 });
  expect([await courses(), (await ask('/api/app/myStudy', {})).data[0].card_number]).toEqual([count + 1, '10086']);
  // The order was payable when it was made; owning the course through the card is what stops it
  // now.
  expect(await ask('/api/app/pay', { order_number, type: 'ali' })).toMatchObject({ code: 201, msg: '您已拥有该课程' });
});

test('what is left of a membership counts towards a higher one, and nobody steps down', async () => {
  const level = (shop_id: number, type: number) => ({
    order_type: 1,
    shop_infos: JSON.stringify([{ shop_id, shop_type: 20, type, product_number: 1 }]),
  });
  const buy = async (order: object) => {
    const { order_number } = (await ask('/api/app/order/downOrder', order)).data;
    const { payment_number } = (await ask('/api/app/pay', { order_number, type: 'ali' })).data;
    // Plays the cashier: this request lets the money arrive and completes the order.
    await school.request(`/demo/payments/${payment_number}`, { method: 'POST' });
  };
  const [month, year] = [level(1, 2), level(2, 5)];
  const price = async () => (await ask('/api/app/order/shopInfo', year)).data.info.order_price;
  expect(await price()).toBe(29_900);
  await buy(month);
  // The month just bought takes 3,900 fen off the price of the year, 29,900 less 26,000.
  expect(await price()).toBe(26_000);
  await buy(year);
  expect((await ask('/api/app/vip/user_info')).data.name).toBe('年度会员');
  // The lower level is already refused when it is ordered, before any payment begins.
  expect(await ask('/api/app/order/downOrder', month)).toMatchObject({ code: 201 });
});
