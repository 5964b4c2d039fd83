/*
 * Drives the confirmation page through the router against a school that answers from a table, and
 * checks what is ordered, what is shown and which page follows. `answers` builds the table, and
 * `open` puts it in place and pushes the page on top of a course. Tests go on changing the table
 * after that: an entry set later counts for the next request. The function that `open` returns
 * gives the bodies sent to one path, so orders can be counted and compared.
 */
import { openPage } from '@common/app/openPage';
import { EventListenerHelper } from '@common/event/EventListenerHelper';
import { AddressListRefresh, ChooseAddressEvent, COURSE_LIST_KEY } from '@common/event/eventNames';
import type { RouteParams } from '@common/navigation/routes';
import { type Answers, answerRequests } from '@common/network/answerRequests';
import { Text } from '@common/ui';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

const page = <Text>另一页</Text>;
/**
 * The neighbouring pages all show the same text, so the tests tell them apart by their route.
 */
const pages = {
  courseDetail: page,
  orderDetail: page,
  groupDetail: page,
  study: page,
  pay: page,
  addressList: page,
  login: page,
};
/**
 * In fen: from 5900 on, 1000 comes off, which the page writes as 满 59 减 10.
 */
const coupon = { coupon_id: 3, coupon_type: 1, full_reduction: 5900, discounted_price: 1000, discounted_price2: 1000 };
const other = { ...coupon, coupon_id: 8, discounted_price: 500, discounted_price2: 500 };
const home = { id: 7, user_name: '林晓雨', mobile: '13800000001', address: '体育西路', is_default: 1 };

/** Three books are left, of which each costs 68 yuan. */
const priced = (count: number, checked_coupon: object = coupon) => ({
  info: {
    items: [{ id: 1, shop_type: 12, title: '高等数学', price: 6800, stock: 5, sales_num: 2, checked_coupon }],
    price: 6800 * count,
    ship_price: 800,
    order_price: 6800 * count + 800 - ('coupon_id' in checked_coupon ? 1000 : 0),
  },
});
/**
 * The default address stands second in the list: an order sent to 7 shows that the page looks for
 * `is_default` 1 and does not just take the first.
 */
const answers = (changed: Answers = {}): Answers => ({
  'api/app/order/shopInfo': { data: priced(1) },
  'api/app/address': { data: [{ ...home, id: 2, is_default: 2 }, home] },
  'api/app/userCouponWithGoods': { data: [coupon, other].map((own) => ({ ...own, type: '1', valid_type: '1' })) },
  'api/app/myOrder': { data: [] },
  'api/app/order/downOrder': { data: { id: 9, group_id: 6 } },
  ...changed,
});

const front = () => globalRouter.getCurrentRoute();
/**
 * Gives false where a text is missing, whereas a `getBy` query would throw.
 */
const shows = (text: string | RegExp) => screen.queryAllByText(text).length > 0;
const press = (name: string) => fireEvent.press(screen.getByText(name));

/**
 * The course below gives the page something to go back to. The returned function filters when it
 * is called, so it also finds what was sent after `open`; without an argument it lists the orders.
 */
async function open(school: Answers, params: RouteParams['payConfirm'] = { id: 1, type: 12 }) {
  const sent = answerRequests(school);
  await openPage('courseDetail', { id: 1 }, pages);
  await act(async () => globalRouter.push('payConfirm', params));
  return (request = 'order/downOrder') =>
    sent.filter(({ path }) => path === `api/app/${request}`).map(({ body }) => body);
}

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(globalStore.configStore, 'getSwitch').mockReturnValue(true);
});
afterEach(() => jest.restoreAllMocks());

test('what is ordered is what was priced: where no new price comes, the old quantity and coupon hold', async () => {
  const school = answers();
  const orders = await open(school);
  expect(shows('满 59 减 10')).toBe(true);
  // Two books without a coupon: 2 × 6800 + 800 = 14400 fen, the 144 looked for below.
  school['api/app/order/shopInfo'] = { data: priced(2, {}) };
  await fireEvent.press(screen.getByLabelText('增加'));
  expect([shows('x2'), shows('无可用'), shows(/^144/)]).toEqual([true, true, true]);

  // The step to three is refused, so the two books and their price stay, and the order below has
  // to carry exactly these.
  school['api/app/order/shopInfo'] = { code: 201, msg: '稍后再试' };
  await fireEvent.press(screen.getByLabelText('增加'));
  expect([shows('x2'), shows(/^144/)]).toEqual([true, true]);
  await press('提交订单');
  expect(orders()).toEqual([
    {
      order_type: 1,
      shop_infos: '[{"shop_id":1,"shop_type":12,"product_number":2,"coupon_id":""}]',
      address_id: 7,
      promoter_id: 0,
    },
  ]);
  expect(front()).toMatchObject({ name: 'pay', params: { order_id: 9, type: 12, shop_id: 1, isEntityPay: 1 } });
});

test('the orders that are there already are read before the press, which waits for none of them', async () => {
  globalStore.accountStore.loginSuccess('token', 7, false);
  const sent = answerRequests(answers());
  await openPage('payConfirm', { id: 1, type: 12 }, pages);
  await screen.findByText('提交订单');
  // `splice(0)` empties the list, so the second call shows only what the press has sent.
  const asked = () => sent.splice(0).map(({ path }) => path);
  expect(asked()).toContain('api/app/myOrder');
  await press('提交订单');
  // Were the existing orders read only at the press, `myOrder` would come first here.
  expect(asked()[0]).toBe('api/app/order/downOrder');
  // The account store is shared by the tests of this file, so the login is taken back.
  globalStore.accountStore.loginOut();
});

test('another coupon brings its own price, and nothing is ordered before that has come', async () => {
  const school = answers();
  const orders = await open(school);
  await press('满 59 减 10');
  expect(screen.getAllByText('自领取之日起0天内有效')).toHaveLength(2);
  // Becomes the resolver of the held request as soon as that is sent; the test then decides when
  // the price arrives.
  let reply = (_: Response) => {};
  const ask = globalThis.fetch;
  // Only `selectCoupon` is held back; other requests go on to the fetch that was there before.
  globalThis.fetch = (url, init) =>
    String(url).endsWith('selectCoupon') ? new Promise((resolve) => (reply = resolve)) : ask(url, init);
  await fireEvent.press(screen.getAllByText('立即使用')[1]);
  // Hidden elements are searched too, as the choice of coupons may still cover the button.
  await fireEvent.press(screen.getByText('提交订单', { includeHiddenElements: true }));
  expect(orders()).toEqual([]);
  // With the other coupon: 6800 + 800 − 500 = 7100.
  await act(async () =>
    reply(Response.json({ code: 200, msg: '', data: { order_price: '7100', checked_coupon: other } })),
  );
  await fireEvent.press(screen.getByText('提交订单', { includeHiddenElements: true }));
  expect(orders()[0].shop_infos).toContain('"coupon_id":8');
});

/**
 * Course 5 costs 9900 − 1050 = 8850 after the discount, the 88.5 yuan expected below. With 8000
 * for course 6 and 1000 off by the coupon that makes the 15850 of `together`.
 */
const courses = [
  { id: 5, shop_type: 2, title: '高等数学', price: 9900, discount_price: 1050, checked_coupon: coupon },
  { id: 6, shop_type: 7, title: '线性代数', price: 8000 },
];
/**
 * Both courses are offered the same coupon, which course 5 already holds. Choosing it for course 6
 * has to take it from course 5, since it can be spent only once.
 */
const together: Answers = {
  'api/app/order/shopInfo': { data: { info: { items: courses, order_price: 15850, use_coupon: 1 } } },
  'api/app/userCouponMixedGoods': { data: { 5: [coupon], 6: [coupon] } },
};

// Each case gives the page's parameters, the changed answers, the row that opens the choice, the
// request to look at, and the part of its body that has to match.
test.each<[string, RouteParams['payConfirm'], Answers, string, string, object]>([
  [
    'the product with its coupon',
    { id: 1, type: 12 },
    {},
    '满 59 减 10',
    'order/selectCoupon',
    { shop_id: 1, coupon_id: 3, product_number: 1, shop_type: 12, is_spell: 0 },
  ],
  [
    'a coupon with the one item that it has moved to',
    { id: 5, type: 2, order_type: 7, discount_id: 4 },
    together,
    '请选择',
    'order/shopInfo',
    {
      order_type: 7,
      discount_id: 4,
      shop_infos: [
        { shop_id: 5, shop_type: 2, coupon_id: '' },
        { shop_id: 6, shop_type: 7, coupon_id: 3 },
      ],
    },
  ],
  [
    'in yuan what coupons are wanted for',
    { id: 5, type: 2, order_type: 7, discount_id: 4 },
    together,
    '请选择',
    'userCouponMixedGoods',
    {
      shop_infos: [
        { shop_id: 5, type: 2, price: 88.5, checked_coupon_id: 0 },
        { shop_id: 6, type: 7, price: 80, checked_coupon_id: 0 },
      ],
    },
  ],
])('a choice of coupons sends %s', async (_, params, school, row, request, body) => {
  const bodies = await open(answers(school), params);
  await press(row);
  await fireEvent.press(screen.getAllByText('立即使用')[0]);
  // The page has already asked for a price while opening, so the last body is the one that the
  // choice has caused. `shop_infos` travels as JSON text and is parsed here to be compared by its
  // fields.
  const { shop_infos, ...others } = bodies(request).at(-1);
  expect({ ...others, ...(shop_infos && { shop_infos: JSON.parse(shop_infos) }) }).toMatchObject(body);
});

test('a price that does not come, or is missing in its reply, can be tried again; missing coupons cost only the choice', async () => {
  // Without their entries in the table, the coupons and, in `silent`, the price as well get no
  // usable answer.
  const { 'api/app/userCouponWithGoods': _, ...school } = answers();
  const { 'api/app/order/shopInfo': price, ...silent } = school;
  await open(silent);
  expect(shows('提交订单')).toBe(false);
  // A reply without `order_price` must not pass for a free order: the page offers to try again
  // instead.
  silent['api/app/order/shopInfo'] = { data: { info: { items: [{ id: 1, title: '高等数学' }] } } };
  await press('重试');
  expect(shows('提交订单')).toBe(false);
  silent['api/app/order/shopInfo'] = price;
  await press('重试');
  await press('满 59 减 10');
  // The row can be pressed but has no coupon to offer, and the order is still possible.
  expect([shows('提交订单'), shows('立即使用')]).toEqual([true, false]);
});

test('goods need an address, and the chosen one is sent, also once the list has changed, unless it is gone', async () => {
  // The list stays empty throughout; address 2 can only be read by its own id.
  const school = answers({ 'api/app/address': { data: [] }, 'api/app/address/2': { data: { ...home, id: 2 } } });
  const orders = await open(school);
  await press('提交订单');
  await press('添加');
  // The press has ordered nothing. The offer to add an address leads to the list with `needback`,
  // so that the buyer returns from it.
  expect([orders(), front()?.params]).toEqual([[], { needback: 1 }]);
  await act(async () => globalRouter.goBack());
  // The choice arrives as an event that holds just the id.
  await act(async () => EventListenerHelper.sendEvent(ChooseAddressEvent, 2));
  const submit = async () => {
    // The list that is read again still lacks address 2, and this must not drop the choice.
    await act(async () => EventListenerHelper.sendEvent(AddressListRefresh));
    await fireEvent.press(screen.getByText('提交订单', { includeHiddenElements: true }));
  };
  // A refusal keeps the buyer on the page, so that a second submission can follow.
  school['api/app/order/downOrder'] = { code: 201, msg: '稍后再试' };
  await submit();
  // The school no longer knows the address, so the second press sends nothing and one order is all
  // that is expected.
  school['api/app/address/2'] = { data: null };
  await submit();
  expect(orders().map(({ address_id }) => address_id)).toEqual([2]);
});

test('a buyer without an address has chosen the first one that he adds', async () => {
  const school = answers({ 'api/app/address': { data: [] } });
  const orders = await open(school);
  // It is not marked as the default, and is taken all the same.
  school['api/app/address'] = { data: [{ ...home, is_default: 2 }] };
  await act(async () => EventListenerHelper.sendEvent(AddressListRefresh));
  await press('提交订单');
  expect(orders()).toMatchObject([{ address_id: 7 }]);
});

/**
 * What was picked by hand, against what a page starts with: one piece, sent to the default
 * address.
 */
const asChosen = { address_id: 2, shop_infos: expect.stringContaining('"product_number":2') };
const anew = { address_id: 7, shop_infos: expect.stringContaining('"product_number":1') };

// The number is the user who logs in afterwards; the flag tells whether the app is loaded anew for
// it. What was chosen has to survive both ways, but only for user 7, who chose it.
test.each([
  ['a refusal and an expired login, the buyer finds', 7, false, asChosen],
  ['a login on another site, the buyer finds', 7, true, asChosen],
  ['a login on another site, somebody else does not find', 8, true, anew],
])('after %s the quantity and the address as they were chosen', async (_, user, isElsewhere, order) => {
  const { accountStore, loginStore } = globalStore;
  accountStore.loginSuccess('token', 7, false);
  const school = answers({ 'api/app/address/2': { data: { ...home, id: 2 } } });
  const orders = await open(school);
  school['api/app/order/shopInfo'] = { data: priced(2) };
  await fireEvent.press(screen.getByLabelText('增加'));
  // The first order is refused and the buyer stays; the address is changed only after that, so the
  // second order has to combine both choices.
  school['api/app/order/downOrder'] = { code: 201, msg: '稍后再试' };
  await press('提交订单');
  await act(async () => globalRouter.push('addressList', { needback: 1 }));
  await act(async () => {
    globalRouter.goBack();
    EventListenerHelper.sendEvent(ChooseAddressEvent, 2);
  });
  // Code 202 opens the login page on top, while the confirmation page stays below it.
  school['api/app/order/downOrder'] = { code: 202, msg: '登录已过期' };
  await press('提交订单');
  expect(front()?.name).toBe('login');
  expect(orders()[1]).toMatchObject(asChosen);
  school['api/app/order/downOrder'] = answers()['api/app/order/downOrder'];
  if (isElsewhere) {
    // The browser leaves the app, and loads it anew.
    await screen.unmount();
    // The user is known before the new page opens, so the page can tell at once whether a kept
    // choice is his.
    accountStore.loginSuccess('token', user, false);
    await openPage('payConfirm', { id: 1, type: 12 }, pages);
  } else {
    // The page is still there and has to go on with its own state once the login closes.
    await act(async () => {
      accountStore.loginSuccess('token', user, false);
      loginStore.closeLogin();
    });
  }
  await fireEvent.press(await screen.findByText('提交订单'));
  // The third order: the first was refused, and the second met the expired login.
  expect(orders()[2]).toMatchObject(order);
});

const course = { 'api/app/order/shopInfo': { data: { info: { items: [{ id: 15, title: '会计' }], order_price: 0 } } } };

// Each case gives the reply to the order, the route that follows and whether the course list is
// told. For an order that exists already, `msg` is itself JSON text, and the `order_id` in it
// leads to that order.
test.each<[string, RouteParams['payConfirm'], Answers[string], object, boolean]>([
  ['a free course', {}, { data: { is_zero_buy: true } }, { name: 'study' }, true],
  [
    'a free group',
    { spell_id: 5 },
    { data: { is_zero_buy: true, group_id: 6 } },
    { name: 'groupDetail', params: { group_id: 6 } },
    false,
  ],
  [
    'one that is ordered already',
    {},
    { code: 203, msg: '{"msg":"您有一笔未支付的订单","data":{"order_id":4}}' },
    { name: 'orderDetail', params: { order_id: 4, order_type: 2 } },
    false,
  ],
  ['one that is sold out', {}, { code: 201, msg: '已售罄' }, { name: 'payConfirm' }, false],
])('the order of %s leads on', async (_, params, reply, target, isHeard) => {
  const heard = jest.fn();
  const listener = EventListenerHelper.addEventListener(COURSE_LIST_KEY, heard);
  await open(answers({ ...course, 'api/app/order/downOrder': reply }), { id: 15, type: 5, ...params });
  await press('提交订单');
  await waitFor(() => expect(front()).toMatchObject(target));
  // Of the four replies, only the free course sends the event for the course list.
  expect(heard.mock.calls.length > 0).toBe(isHeard);
  listener.remove();
});

test('a refused order is priced anew: another device may have spent its coupon', async () => {
  const school = answers({ 'api/app/order/downOrder': { code: 201, msg: '优惠券已使用' } });
  await open(school);
  // 6800 + 800 − 1000 = 6600 fen. Once the coupon is gone the same book costs 7600, so the page
  // must not go on showing 66.
  expect(shows(/^66/)).toBe(true);
  school['api/app/order/shopInfo'] = { data: priced(1, {}) };
  await press('提交订单');
  expect([shows(/^76/), shows('无可用')]).toEqual([true, true]);
});

test('the school refuses a product: the page says so and goes back', async () => {
  await open(answers({ 'api/app/order/shopInfo': { code: 203, msg: '该商品已下架' } }));
  expect(shows('该商品已下架')).toBe(true);
  // The page leaves by itself a little later, to let the notice be read, so the test waits for the
  // route.
  await waitFor(() => expect(front()?.name).toBe('courseDetail'));
});
