/*
 * Spends points and money in the browser, as a student would, and checks the outcome both on the
 * page and, for exchanges, in the requests that reached the school. The count of orders matters
 * most: neither a double press nor a lost answer may make a second one.
 */
import assert from 'node:assert/strict';
import { button, journey, logIn, press } from './journey';
import { hear, hold } from './waiting';

journey('points are earned by signing in and exchanged for goods, which go to a chosen address', async (actors) => {
  const { page, school } = actors;
  await page.goto('/sign');
  await logIn(page);
  await page.getByText('恭喜获得1积分').waitFor();
  await button(page, '关闭').last().click();
  await page.getByText('积分:  861').waitFor();

  await page.goto('/integral_mall?key=1');
  await button(page, '去兑换').nth(1).click();
  await press(page, '立即兑换');
  await page.getByText(/体育西路 100 号/).click();
  await page.waitForURL('/address_list?*');
  // A phone's browser may have given up the tab meanwhile.
  await page.reload();
  await page.getByText(/珠江新城华夏路 8 号/).click();
  const sheet = page.getByRole('dialog');
  await sheet.getByText(/珠江新城华夏路 8 号/).waitFor();
  // Pressed twice at once on purpose; the list of orders below must still hold a single one.
  await sheet.getByRole('button', { name: '立即兑换' }).dblclick();
  await page.waitForURL('/exchange_record');
  // Two are there from before.
  await page
    .getByText(/^兑换时间/)
    .nth(2)
    .waitFor();

  await page.goto('/integral');
  // One exchange takes 300 of the 861 points and leaves 561; a second would have left 261.
  await page.getByText('561积分').waitFor();
  const orders = (await school.requests()).filter(({ path }) => path === '/api/app/order/downOrder');
  // The address picked after the reload has the id 2, so an order to the one shown first would
  // fail here.
  assert.deepEqual(
    orders.map(({ body }) => JSON.parse(String(body)).address_id),
    [2],
  );
});

journey('who buys a membership sees it on every page', async ({ page }) => {
  await page.goto('/vip');
  // Without a login this press leads to the login, so it is repeated afterwards.
  await press(page, '立即开通');
  await logIn(page);
  await page.getByRole('tab', { name: '年度会员' }).click();
  await press(page, '立即开通');
  await press(page, '提交订单');
  await page.getByRole('radio', { name: '支付宝支付' }).click();
  await press(page, '提交订单');
  await page.waitForURL('**/demo/cashier*');
  await press(page, '确认付款');
  await press(page, '会员专区');
  await page.getByText(/^年度会员 有效期至/).waitFor();
});

journey('an exchange whose answer is lost is found by whoever comes back, and made once', async ({ page, school }) => {
  await page.goto('/integral_mall?key=1');
  await button(page, '去兑换').nth(1).click();
  await press(page, '立即兑换');
  await logIn(page);
  await press(page, '立即兑换');
  const sheet = page.getByRole('dialog');
  await sheet.getByText(/体育西路 100 号/).waitFor();
  const address = '**/api/app/order/downOrder';
  const release = await hold(page, address);
  // The school's time for it is not over before it has begun.
  await page.clock.setFixedTime(new Date());
  // The wait starts before the press, since a request that has already gone out is not seen by a
  // later one.
  const order = page.waitForRequest(address);
  await sheet.getByRole('button', { name: '立即兑换' }).click();
  // The reload has to come after the order has left, or there would be nothing to find again.
  await order;
  await page.reload();
  await button(page, '没有收到答复，正在核对…').click();
  release();
  await hear(page, '上次的提交已经成功');
  const orders = (await school.requests()).filter(({ path }) => path === '/api/app/order/downOrder');
  // Neither the reload nor the press on the checking button has sent the order anew.
  assert.equal(orders.length, 1);
});
