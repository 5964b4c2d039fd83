/*
 * Pays for courses in a plain browser, in WeChat's browser and in the app on a phone, with lost
 * answers, double clicks and given-up payments on the way. What the page shows leads each journey
 * on, and the school's list of requests settles at the end how many orders and payments were made
 * and what they said.
 */
import assert from 'node:assert/strict';
import { button, journey, logIn, openTab, press } from './journey';

journey('a course is paid in a browser, once, and is found in my courses', async ({ page, school }) => {
  await page.goto('/course_detail?id=15');
  await press(page, '立即报名');
  await logIn(page);
  // The first press only led to the login; after it the student is back on the course and has to
  // press again.
  await press(page, '立即报名');
  await page.getByText('满 100 打 8.5折').waitFor();
  // The order arrives, but nobody says so.
  await school.next({ path: 'api/app/order/downOrder', lose: true });
  // Both clicks, and the further tries after the lost answer, must come to a single order, as the
  // count at the end shows.
  await button(page, '提交订单').dblclick();
  await page.getByRole('radio', { name: '支付宝支付' }).click();
  await button(page, '提交订单').dblclick();

  await page.waitForURL('**/demo/cashier*');
  await page.goBack();
  await button(page, '其他方式支付').waitFor();
  await page.goForward();
  await press(page, '付款失败');
  await press(page, '其他方式支付');
  await page.getByRole('radio', { name: '支付宝支付' }).click();
  await press(page, '提交订单');
  // The money arrives, but the school's next words about it are lost.
  await school.next({ path: 'api/pay/sync/notify', drop: true });
  await press(page, '确认付款');
  await page.waitForURL('/pay_middle?*');
  // Kept to be opened in a second tab, which has to find its way to the courses from the address
  // alone.
  const wayBack = page.url();
  await page.waitForURL('/study');
  // A phone's browser may take it into another tab, which knows nothing of this one.
  await (await openTab(page, wayBack)).waitForURL('/study');
  // Back before the purchase, past the pages that waited for the money.
  await page.goBack();
  await page.waitForURL('/course_detail?id=15');

  const sent = (await school.requests()).map(({ path }) => path);
  const count = (path: string) => sent.filter((other) => other === path).length;
  // One order and two payments: the one that failed at the cashier and the one that went through.
  // The double clicks add none.
  assert.deepEqual([count('/api/app/order/downOrder'), count('/api/app/pay')], [1, 2]);
});

journey("in WeChat's browser a friend joins a group, and whoever invited him is named", async ({ page, school }) => {
  await page.addInitScript(() => Object.defineProperty(navigator, 'userAgent', { value: 'MicroMessenger' }));
  await page.goto('/group_detail?group_id=7&invite_uid=109&join_from=7');
  await press(page, '立即参团');
  await logIn(page);
  await press(page, '立即参团');
  await press(page, '提交订单');
  await page.waitForURL('/pay?*');
  await press(page, '提交订单');
  await press(page, '确认付款');
  await page.waitForURL('/group_detail?group_id=7');

  const order = (await school.requests()).find(({ path }) => path === '/api/app/order/downOrder');
  const { inviter_uid, join_from } = JSON.parse(String(order?.body));
  // The strict comparison wants numbers, though both values came as text in the address.
  assert.deepEqual([inviter_uid, join_from], [109, 7]);
});

journey('on a phone a group is opened with WeChat, after a first try was given up', async ({ page, host, school }) => {
  await host.use('android');
  await page.goto('/course_detail?id=11');
  await page.getByRole('button', { name: '我要开团' }).click();
  await logIn(page);
  await page.getByRole('button', { name: '我要开团' }).click();
  await page.getByText('支付成功，即可开团成功').waitFor();
  await press(page, '提交订单');
  // The phone's cashier lies in a frame. This looks it up anew with each use, so it can be named
  // before it opens and serves both tries.
  const cashier = page.frameLocator('#phone-cashier');
  await page.getByRole('heading', { name: '确定支付' }).waitFor();
  await press(page, '提交订单');
  await cashier.getByRole('button', { name: '取消付款' }).click();
  await press(page, '提交订单');
  await cashier.getByRole('button', { name: '付款后手动返回' }).click();
  await button(page, '邀请好友拼团').waitFor();
  const payments = (await school.requests()).filter(({ path }) => path === '/api/app/pay');
  // Two payments, the cancelled one and the one that was made, and both have to ask for WeChat.
  assert.deepEqual(
    payments.map(({ body }) => JSON.parse(String(body)).type),
    ['wx', 'wx'],
  );
});
