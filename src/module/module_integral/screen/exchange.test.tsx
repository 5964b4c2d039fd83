/*
 * Opens the item's page through the router with prepared replies, presses its buttons and looks at
 * the orders that were sent. `open` signs the user in and returns a reader for the bodies of those
 * orders. The tests cover double presses, the choice of address, refusals, leaving during an
 * exchange and the buttons on offer.
 */
import { openPage } from '@common/app/openPage';
import { EventListenerHelper } from '@common/event/EventListenerHelper';
import { ChooseAddressEvent } from '@common/event/eventNames';
import { type Answers, answerRequests } from '@common/network/answerRequests';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

const item = {
  id: 3,
  goods_id: 8,
  goods_type: 2,
  course_type: 12,
  name: '保温杯',
  exchange_price: 300,
  is_materials: 1,
};
const address = { user_name: '林晓雨', mobile: '13800000001', address: '体育西路 100 号' };
const order = 'api/app/order/downOrder';
const shop_infos = '[{"shop_id":8,"shop_type":12,"product_number":1}]';
/**
 * Takes the last button of that name, because the open address sheet has one named like the button
 * in the bar.
 */
const press = async (name: string) => fireEvent.press((await screen.findAllByRole('button', { name })).at(-1) as any);
const front = () => globalRouter.getCurrentRoute()?.name;

async function open(details: object, answers: Answers = {}) {
  // `answers` is spread after the named replies, so a test can replace them.
  const sent = answerRequests({
    'api/integral/shop/detail/3': { data: { ...item, ...details } },
    'api/app/address/7': { data: { ...address, id: 7 } },
    'api/app/address/9': { data: { ...address, id: 9 } },
    'api/app/address': { data: [{ ...address, id: 7 }] },
    ...answers,
    '*': { data: { list: [] } },
  });
  globalStore.accountStore.setLoginStatus(true);
  await openPage('integralGoods', { id: 3 });
  await screen.findByText('保温杯');
  // A function and not a list: it is called after the presses and reads what was sent up to then.
  return () => sent.filter(({ path }) => path === order).map(({ body }) => body);
}

// The login state is global and would otherwise leak into the next test.
afterEach(() => globalStore.accountStore.setLoginStatus(false));

test('what is not sent by post is exchanged by one press, once', async () => {
  const orders = await open({ is_materials: 0 });
  const button = screen.getByRole('button', { name: '立即兑换' });
  // Both presses fall into one `act`, so the second does not wait for the first order to finish.
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  expect(orders()).toEqual([{ integral_id: 3, order_type: 6, shop_infos }]);
  expect(front()).toBe('exchangeRecord');
});

test('goods go to the address that was chosen last, and a refusal changes nothing', async () => {
  const answers: Answers = { [order]: { code: 203, msg: '{"msg":"积分不足"}' } };
  const orders = await open({}, answers);
  await press('立即兑换');
  // The order would have gone to 7, the first address of the list; the event replaces it with 9.
  await act(async () => EventListenerHelper.sendEvent(ChooseAddressEvent, 9));
  await press('立即兑换');
  expect(orders()).toEqual([{ integral_id: 3, order_type: 6, shop_infos, address_id: 9 }]);
  expect(await screen.findByText('积分不足', { includeHiddenElements: true })).toBeOnTheScreen();
  expect([front(), screen.queryByText('兑换成功')]).toEqual(['integralGoods', null]);
});

test('who looks at a message while goods are exchanged finds no sheet that would do so again', async () => {
  const orders = await open({});
  await press('立即兑换');
  await screen.findByText(/体育西路/);
  // The user leaves while the order is under way, so the sheet has to close behind another page.
  await act(async () => {
    fireEvent.press(screen.getAllByRole('button', { name: '立即兑换' }).at(-1) as any);
    globalRouter.push('messageList');
  });
  expect(orders()).toHaveLength(1);
  await act(async () => globalRouter.goBack());
  await waitFor(() => expect(screen.queryByText(/体育西路/, { includeHiddenElements: true })).toBeNull());
});

// `is_check` 2 leads to studying only together with `goods_type` 1; goods with 2 keep the exchange
// button.
test.each([
  ['a course of his own', { goods_type: 1, is_check: 2 }, ['立即学习']],
  ['another course', { goods_type: 1, is_check: 1 }, ['查看详情信息', '立即兑换']],
  ['goods', { is_check: 2 }, ['查看详情信息', '立即兑换']],
])('what the user can do with %s', async (_, details, names) => {
  await open(details);
  const buttons = ['立即学习', '查看详情信息', '立即兑换'].filter((name) => screen.queryByRole('button', { name }));
  expect(buttons).toEqual(names);
});
