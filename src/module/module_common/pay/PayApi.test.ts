/*
 * Follows an order from its preparation to its payment. The first two tests answer requests with
 * fixed replies and look at what was sent: which paths, in which order, and with which package.
 * The last one runs against the demo school, which keeps state between requests, so its steps
 * build on one another: begin a payment, let it arrive, then try to pay again.
 */
import { ShopTypeEnum } from '@common/enum/ShopEnums';
import { answerRequests } from '@common/network/answerRequests';
import { Refusal } from '@common/network/failures';
import { school } from '../../../../demo/school';
import { PayApi } from './PayApi';
import { OrderTypeEnum } from './payBeans';

const order = { type: ShopTypeEnum.VIDEO_CLASS, order_type: OrderTypeEnum.Normal, shop_infos: '[]', id: 7 };

test.each([
  { of: 'a course', asks: ['api/app/order/shopInfo'] },
  { of: 'goods', type: ShopTypeEnum.GOODS, asks: ['api/app/order/shopInfo', 'api/app/address'] },
  { of: 'a course with books', is_materials: true, asks: ['api/app/order/shopInfo', 'api/app/address'] },
  {
    of: 'a clock-in challenge',
    order_type: OrderTypeEnum.ClockIn,
    asks: ['api/app/order/shopInfo', 'api/app/clockIn/take/info/7'],
  },
  { of: 'what the school refuses', type: ShopTypeEnum.GOODS, code: 203, asks: ['api/app/order/shopInfo'] },
])('the order of $of is prepared with what it needs', async ({ asks, is_materials, code = 200, ...kind }) => {
  // '*' answers the address and the challenge alike; the test is about which of them is asked for.
  const sent = answerRequests({
    'api/app/order/shopInfo': { code, msg: '已下架', data: { info: { is_materials } } },
    '*': { data: [] },
  });
  // `kind` overrides the fields of `order`. Its extra `of` is not sent, because `getShopInfo`
  // picks the fields of its body one by one.
  const { shopInfo, address } = await PayApi.getInfo({ ...order, ...kind });
  expect(sent.map(({ path }) => path)).toEqual(asks);
  // Code 203 comes back as a `Refusal` value instead of being thrown, and the address stays empty
  // without a request, even for goods.
  expect([shopInfo, address]).toEqual([code === 203 ? new Refusal(code, '已下架') : { is_materials }, []]);
});

test.each([
  [OrderTypeEnum.CoursePackage, 7],
  [OrderTypeEnum.Normal, 0],
])('an order of type %i names the package %i', async (order_type, package_id) => {
  const sent = answerRequests({ '*': { data: { info: {} } } });
  // The id 7 is passed both times, but it goes out as `package_id` only for a course package; a
  // normal order sends 0.
  await PayApi.getShopInfo({ ...order, order_type });
  expect(sent[0].body).toMatchObject({ order_type, package_id });
});

test('a payment counts once it has arrived, and pays its order once', async () => {
  const order_number = '10000001';
  globalStore.accountStore.loginSuccess('demo-1', 1, false);
  jest.spyOn(console, 'log').mockImplementation();
  globalThis.fetch = async (url, init) => school.request(String(url), init);
  // Puts the demo school back to its start, so that a payment made earlier cannot count here.
  await school.request('/demo/reset', { method: 'POST' });
  const { payment_number, response } = await PayApi.getAppAliPayForm(order_number);
  expect(response).toContain(payment_number);
  // The payment has begun but not arrived, so asking for it fails with the refusal.
  await expect(PayApi.getPaySyncNotify(payment_number, 'ali')).rejects.toMatchObject({ code: 203 });
  // Lets the payment arrive, after which the same question names what was bought.
  await school.request(`/demo/payments/${payment_number}`, { method: 'POST' });
  expect(await PayApi.getPaySyncNotify(payment_number, 'ali')).toMatchObject({ shop_type: 2, shop_id: 8, group_id: 0 });
  // Another way to pay is refused too, as it is the order that is paid.
  await expect(PayApi.getAppWechatPayUrl(order_number)).rejects.toMatchObject({ message: '订单已支付' });
});
