/*
 * Exercises `RefundStore` from ticking items to sending the application. Most tests drive the
 * store directly: they load an order with `setOrder`, tick items with `check`, and read the amount
 * or submit. `answerRequests` stands in for the school and records what was sent. The last test
 * goes through the real pages, to show that the order's page loads again after an application.
 */
import { openPage } from '@common/app/openPage';
import { type Answers, answerRequests } from '@common/network/answerRequests';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { readRefundOrder } from '../bean/refundBeans';
import { type RefundKind, RefundStore } from './RefundStore';

/**
 * `paid_price` covers the whole line: two pieces for 5000, not 5000 each.
 */
const items = [
  { id: 1, paid_price: 5000, product_number: 2 },
  { id: 2, paid_price: 3000, product_number: 1 },
];

/**
 * The 7 comes back in the path of the application, the 2 as the `order_type` of the success page.
 */
const open = (kind: RefundKind, list: object[] = items) => {
  const store = new RefundStore(kind, 7, 2);
  store.setOrder(readRefundOrder({ ship_price: 1000, items: list }));
  return store;
};

afterEach(() => jest.restoreAllMocks());

// With a freight of 1000, the first tick gives 5000 + 1000 = 6000 and the second adds just 3000.
// For a course package the same ticks give 5000 and 8000.
test('a whole order gives its freight back once, a package of courses none', () => {
  const amounts = (kind: RefundKind) => {
    const store = open(kind);
    const [first, second] = store.order.items;
    // Read before anything is ticked: the freight alone must not count.
    const prices = [store.getCheckedPrice()];
    for (const item of [first, second]) {
      store.check(item, true);
      prices.push(store.getCheckedPrice());
    }
    return prices;
  };
  expect(amounts('order')).toEqual([0, 6000, 9000]);
  expect(amounts('coursePackage')).toEqual([0, 5000, 8000]);
});

test.each([
  // Typed, hours left of 10, shown, worth.
  ['10', 10, '10', 95_000],
  ['9', 10, '9', 90_000],
  ['6', 6, '6', 60_000],
  ['15', 6, '10', 100_000],
  ['05', 10, '5', 50_000],
  ['-5', 10, '0', 0],
  ['x', 10, '', 0],
])('typing %s lesson hours with %i left', (typed, can_refund_num, shown, worth) => {
  // Ten hours at 10,000 would be 100,000, but 95,000 was paid. Giving back all ten untouched hours
  // yields the 95,000 paid; nine yield 9 × 10,000 = 90,000.
  const hours = { id: 1, paid_price: 95_000, fact_price: 10_000, product_number: 10, can_refund_num };
  const store = open('periodPackage', [hours]);
  const [item] = store.order.items;
  store.check(item, true);
  store.setWillRefundNum(item, typed);
  expect([item.will_refund_num, store.getCheckedPrice()]).toEqual([shown, worth]);
});

// The second `setOrder` brings fresh items without ticks or typed numbers, as a reload does; the
// store has to carry both over.
test('what was ticked and typed outlives a login', () => {
  const store = open('periodPackage');
  store.check(store.order.items[0], true);
  store.setWillRefundNum(store.order.items[0], '2');
  store.setOrder(readRefundOrder({ items }));
  expect(store.order.items[0]).toMatchObject({ isChecked: true, will_refund_num: '2' });
  expect(store.checkedItems).toEqual([store.order.items[0]]);
});

// Here `can_refund` 1 means that an item can be given back and 2 that it can't. The reload turns
// the first item to 2, so its tick goes while the second keeps its own. The new answer has no
// freight, which leaves 3000.
test('what another device has given back meanwhile is ticked no longer', () => {
  const withState = (can_refund: number) => items.map((item) => ({ ...item, can_refund }));
  const store = open('order', withState(1));
  for (const item of store.order.items) store.check(item, true);
  const [first, second] = withState(1);
  store.setOrder(readRefundOrder({ items: [{ ...first, can_refund: 2 }, second] }));
  expect(store.order.items.map(({ isChecked }) => isChecked)).toEqual([false, true]);
  expect(store.getCheckedPrice()).toBe(3000);
});

test('an application is sent once, in the order of the ticks, and a refused one opens nothing', async () => {
  const refuse = { code: 203, msg: '该订单不能申请退款' };
  // The path of order 7 is refused at first; `*` answers other requests.
  const answers = { 'api/app/myOrder/application/7': refuse, '*': { code: 200, msg: '', data: [] } };
  const sent = answerRequests(answers);
  const push = jest.spyOn(globalRouter, 'push').mockImplementation();
  jest.spyOn(globalThis, 'showToast').mockImplementation();
  const store = open('order');
  // Nothing is ticked yet, so this must not send anything.
  store.onSubmit();
  expect(sent).toHaveLength(0);
  // Ticked in reverse, so that the order of the ticks can be told from the order of the items.
  for (const item of [...store.order.items].reverse()) store.check(item, true);
  await store.onSubmit();
  expect(push).not.toHaveBeenCalled();
  // The same object is changed in place, so the next request gets the new answer.
  answers['api/app/myOrder/application/7'] = { code: 200, msg: '' };
  // Two presses at once make one request. With the refused one before, that is two applications in
  // total.
  await Promise.all([store.onSubmit(), store.onSubmit()]);
  const applications = sent.filter(({ path }) => path.includes('application'));
  expect(applications).toHaveLength(2);
  // The items travel as JSON in the query string, not in a body.
  const query = new URLSearchParams(applications[1].address.split('?')[1]);
  expect(JSON.parse(query.get('items') ?? '')).toEqual([
    { order_item_id: 2, refund_num: 1 },
    { order_item_id: 1, refund_num: 2 },
  ]);
  expect(push).toHaveBeenCalledWith('orderRefundSuccess', { order_type: 2 });
  // A successful application clears the ticks.
  expect(store.checkedItems).toEqual([]);
});

test('an order shows its refund as soon as it has been applied for', async () => {
  const order = { id: 7, order_status: 2, pay_status: 2, ship_status: 2, items: [{ ...items[0], can_refund: 1 }] };
  const answers: Answers = { 'api/app/myOrder/detail': { data: order }, '*': { data: [] } };
  answerRequests(answers);
  await openPage('orderDetail', { order_id: 7 });
  expect(await screen.findByText('交易完成')).toBeOnTheScreen();
  await act(async () => globalRouter.push('orderRefund', { order_id: 7 }));
  await fireEvent.press(screen.getByRole('checkbox'));
  // Changed before the press, so the page can show 退款申请中 only if it asks again after the
  // application.
  answers['api/app/myOrder/detail'] = { data: { ...order, pay_status: 3 } };
  await fireEvent.press(screen.getByRole('button', { name: '申请退款' }));
  expect(await screen.findByText(/^退款提交成功/)).toBeOnTheScreen();
  await act(async () => globalRouter.popToRoute('orderDetail', { order_id: 7 }));
  expect(await screen.findByText('退款申请中')).toBeOnTheScreen();
});
