/*
 * Follows a purchase through a promoter's link from the click to the payment and checks what the
 * promoter is shown, once for a friend's purchase and once for his own.
 */
import { school } from '.';
import { askAs as ask } from './askSchool';

const [BUYER, PROMOTER] = [3, 2];

// Both cases buy the same class, so the first must leave no trace for the second.
beforeEach(() => school.request('/demo/reset', { method: 'POST' }));

test.each([
  ['a friend', BUYER, { clicks: 1, orders: 1, state: 2 }],
  ['the promoter himself', PROMOTER, { clicks: 0, orders: 0, state: 3 }],
])('what %s buys through a link', async (_, buyer, counted) => {
  const count = async () => (await ask(PROMOTER, '/api/app/promoter/count?start_time=0&end_time=9999999999')).data;
  // The seeded data already holds clicks and orders, so the test compares with these figures and
  // not with fixed numbers.
  const before = await count();
  await ask(buyer, `/api/app/courseInfo/basis_id=18?promoter_id=${PROMOTER}`);
  const shop_infos = JSON.stringify([{ shop_id: 18, shop_type: 5, product_number: 1 }]);
  const order = { order_type: 1, shop_infos, promoter_id: PROMOTER };
  const { order_number } = (await ask(buyer, '/api/app/order/downOrder', order)).data;
  // An order that is not paid yet must not count.
  expect((await count()).chooseDataTotalNum).toBe(before.chooseDataTotalNum);

  const { payment_number } = (await ask(buyer, '/api/app/pay', { order_number, type: 'ali' })).data;
  await school.request(`/demo/payments/${payment_number}`, { method: 'POST' });
  expect(await count()).toMatchObject({
    chooseDataClickNum: before.chooseDataClickNum + counted.clicks,
    chooseDataTotalNum: before.chooseDataTotalNum + counted.orders,
  });
  // The list starts with the newest, so the order just placed has to come first under its state.
  const [newest] = (await ask(PROMOTER, `/api/app/promoter/orders?status=${counted.state}`)).data.list;
  expect(newest).toMatchObject({ order_number, user_id: buyer });
});
