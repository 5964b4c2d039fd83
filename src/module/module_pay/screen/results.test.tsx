/*
 * Checks where a buyer ends up after paying, by route name and parameters. Most tests prepare the
 * replies of the school first, open a page with another one beneath it, and then let the waiting
 * page or a press on a button lead on. The routes beneath matter: several tests require that a
 * page already there is returned to and not opened a second time.
 */
import { openPage } from '@common/app/openPage';
import { answerRequests } from '@common/network/answerRequests';
import { Text } from '@common/ui';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { resultPage } from '../store/PayUtils';

const page = <Text>另一页</Text>;
/**
 * One element serves all six routes, so what is drawn cannot tell them apart; the tests have to
 * compare routes.
 */
const pages = { courseDetail: page, orderDetail: page, groupDetail: page, study: page, login: page, vip: page };
/**
 * A function, so that each try of waitFor reads the route anew.
 */
const front = () => globalRouter.getCurrentRoute();

/**
 * Overwrites the state without sending a change event: code that reads currentState sees it,
 * listeners hear nothing.
 */
const showApp = (currentState: string) => Object.assign(AppState, { currentState });

/**
 * The same object answers two requests at different depths: it is the whole reply to the notify
 * request, but only the data of the order's detail. Callers wrap it in data themselves when the
 * notify request is to find an order.
 */
async function openWaiting(data: object) {
  // AppState is shared by the tests of this file, and one of them leaves it in the background.
  showApp('active');
  const sent = answerRequests({ 'api/pay/sync/notify': data, 'api/app/myOrder/detail': { data } });
  await openPage('courseDetail', { id: 15 }, pages);
  await act(async () => globalRouter.push('payMiddle', { pay_type: 'ali', payment_number: '77', order_id: 9 }));
  return sent;
}

// With kind 5 the group decides: group_id 0 leads to study, group_id 4 to the page of group 4.
// Kind 19 carries its shop_id on as the id.
test.each([
  [{ shop_type: 5, shop_id: 15, group_id: 0 }, { name: 'study' }],
  [
    { shop_type: 5, shop_id: 15, group_id: 4 },
    { name: 'groupDetail', params: { group_id: 4 } },
  ],
  [
    { shop_type: 19, shop_id: 2 },
    { name: 'paySuccess', params: { type: 19, id: 2 } },
  ],
])('once %j has been paid, the page that waits leads on', async (order, target) => {
  await openWaiting({ data: order });
  await waitFor(() => expect(front()).toMatchObject(target));
});

test.each<[string, string, object]>([
  ['pays for', 'payMiddle', { pay_type: 'ali', payment_number: '77', order_id: 9 }],
  ['is given', 'payConfirm', { id: 15, type: 5, spell_id: 5, group_id: 4 }],
])('a friend who %s a place in a group comes to its members, not back to the invitation', async (_, name, params) => {
  answerRequests({
    'api/pay/sync/notify': { data: { shop_type: 5, group_id: 4 } },
    'api/app/order/shopInfo': { data: { info: { items: [{ id: 15, title: '会计' }], order_price: 0 } } },
    'api/app/order/downOrder': { data: { is_zero_buy: true, group_id: 4 } },
    '*': { data: [] },
  });
  await openPage('groupDetail', { group_id: 4, invite_uid: 9 }, pages);
  await act(async () => globalRouter.open(name, params));
  // Only the confirming page needs the press. On the waiting page the query gives an empty list,
  // and the loop does nothing.
  for (const button of screen.queryAllByText('提交订单')) await fireEvent.press(button);
  // The group was opened with invite_uid 9; if that were still among the parameters, the match
  // would fail.
  const target = { name: 'groupDetail', params: { group_id: 4, invite_uid: undefined } };
  await waitFor(() => expect(front()).toMatchObject(target));
});

test('a challenge that has been paid for is not opened above itself', async () => {
  answerRequests({ 'api/pay/sync/notify': { data: { shop_type: 18, shop_id: 3 } } });
  await openPage('clockinDetail', { id: 3 }, { clockinDetail: page });
  await act(async () => globalRouter.push('payMiddle', { pay_type: 'ali', payment_number: '77', order_id: 9 }));
  await waitFor(() => expect(front()?.name).toBe('clockinDetail'));
  // The challenge was the first page, so a second copy above it would leave something to go back
  // to.
  expect(globalRouter.canGoBack()).toBe(false);
});

test('the page of the memberships is not opened above itself either', async () => {
  await openPage('vip', undefined, { vip: page });
  await act(async () => globalRouter.push('openSuccess', { type: 20 }));
  await fireEvent.press(screen.getByText('会员专区'));
  expect([front()?.name, globalRouter.canGoBack()]).toEqual(['vip', false]);
});

// hide runs once the waiting page is open, and name is the route expected in front afterwards.
test.each<[string, () => unknown, string]>([
  ['another page covers it', () => globalRouter.push('login'), 'login'],
  ['the app is out of sight', () => showApp('background'), 'payMiddle'],
])('while %s, the page that waits asks nothing', async (_, hide, name) => {
  const sent = await openWaiting({ code: 203 });
  await act(async () => hide());
  // Real time has to pass here. If the page waited longer than this before asking, the test would
  // pass without proving anything.
  await act(() => new Promise((resolve) => setTimeout(resolve, 1200)));
  expect([sent, front()?.name]).toEqual([[], name]);
});

// For kind 20, pay_status 2 leads to openSuccess and pay_status 1 to the order's detail. The last
// case has pay_status 2 as well, but its group_id 4 sends it to the detail.
test.each([
  [
    { items: [{ shop_type: 20 }], pay_status: 2 },
    { name: 'openSuccess', params: { type: 20 } },
  ],
  [
    { items: [{ shop_type: 20 }], pay_status: 1 },
    { name: 'orderDetail', params: { order_id: 9, order_type: 9 } },
  ],
  [
    { items: [{ shop_type: 21 }], pay_status: 1 },
    { name: 'orderDetail', params: { order_type: 10 } },
  ],
  [
    { items: [{ shop_type: 20 }], pay_status: 2, group_id: 4 },
    { name: 'orderDetail', params: { order_type: 5 } },
  ],
])('who says that %j is paid comes to what the school knows of it', async (order, target) => {
  // Passed without a data wrapper, so that the order is found in the reply to the detail request.
  await openWaiting(order);
  await fireEvent.press(screen.getByText('已完成支付'));
  expect(front()).toMatchObject(target);
});

// The 3 handed in as the product's id turns up only for kind 18; the other targets do without it.
test.each([
  [1, ['appointmentRecordList', {}]],
  [5, ['study', {}]],
  [0, ['study', {}]],
  [12, ['orderList', { order_type: 4 }]],
  [17, ['schedule', {}]],
  [18, ['clockinDetail', { id: 3 }]],
  [21, ['openSuccess', { type: 21 }]],
])('what was bought as kind %i is found at %j', (shopType, target) => {
  expect(resultPage(shopType, 3)).toEqual(target);
});

test('the buyer of a class finds its page and the code of its group', async () => {
  // The class id 8 differs from the 2 in the route, so a link built from the wrong one is noticed.
  const code = { min_class_id: 8, qrcode_title: '扫码进群', qrcode_url: 'https://school.example/code.png' };
  answerRequests({ 'api/app/stateSchool/class/qrcode/2': { data: code } });
  await openPage('paySuccess', { type: 19, id: 2 }, { myClassDetail: page });
  expect(screen.getByText('扫码进群')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('我的班级'));
  expect(front()).toMatchObject({ name: 'myClassDetail', params: { id: 8 } });
});
