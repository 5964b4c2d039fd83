/*
 * Follows orders from the purchase to the rating, and compares what the page shows with what the
 * school received. Reloads, a way back and a sleeping phone come in between, and the address, the
 * number of items and the time left must hold through them.
 */
import assert from 'node:assert/strict';
import { journey, logInAs, press, type } from './journey';
import { hold, pass, until } from './waiting';

journey('goods are followed on their way, received and rated', async ({ page, school }) => {
  await page.goto('/');
  await logInAs(page, 1);
  await page.goto('/order_list?order_type=4');
  await page.getByText('四级词汇 30 天').click();
  await press(page, '查看物流');
  await page.getByText('快件已签收，感谢使用').waitFor();
  await page.goBack();

  await press(page, '确认收货');
  await press(page, '确定');
  await press(page, '去评价');
  await type(page, '评价内容', '词根讲得很清楚');
  await press(page, '发布');
  // Pages below may hold the same words unseen, so only a visible one counts.
  await page.getByText('已评价', { exact: true }).filter({ visible: true }).waitFor();
  const sent = (await school.requests()).filter(({ path }) => /confirm|comment/.test(path));
  // Exactly two requests, so neither the receipt nor the rating was sent twice.
  assert.equal(sent.length, 2);
});

journey('a parcel goes where the buyer chose, whichever page is loaded anew on the way', async ({ page, school }) => {
  await page.goto('/goods_detail?id=1');
  await logInAs(page, 1);
  // The address waited for is the one offered at first. When `buy` runs again at the end, it
  // therefore also shows that the earlier choice of address is forgotten.
  const buy = async () => {
    await press(page, '立即购买');
    await page.getByText(/体育西路 100 号/).waitFor();
  };
  await buy();
  await press(page, '增加');
  await page.getByText('x2').waitFor();
  await page.getByText(/体育西路 100 号/).click();
  await page.waitForURL('/address_list?*');
  await page.reload();
  await page.getByText(/珠江新城华夏路 8 号/).click();
  // Used before and after the reload, so that both the address and the number of items are seen to
  // survive it.
  const seeChoice = async () => {
    await page.waitForURL('/pay_confirm?*');
    await page.getByText(/珠江新城华夏路 8 号/).waitFor();
    await page.getByText('x2').waitFor();
  };
  await seeChoice();
  await page.reload();
  await seeChoice();
  await press(page, '提交订单');
  await page.waitForURL('/pay?*');
  const order = (await school.requests()).find(({ path }) => path === '/api/app/order/downOrder');
  const { address_id, shop_infos } = JSON.parse(String(order?.body));
  // `shop_infos` is a JSON text inside the JSON body and has to be parsed a second time.
  assert.deepEqual([address_id, JSON.parse(shop_infos)[0].product_number], [2, 2]);

  // The next order of the same thing begins anew.
  await page.goBack();
  await buy();
  await page.getByText('x1').waitFor();
});

for (const platform of ['android', 'ios'] as const) {
  journey(`after a sleep of the ${platform} phone an order tells the time that is left to pay`, async (actors) => {
    const { page, host, school } = actors;
    await host.use(platform);
    await page.goto('/');
    // The router's global appears only after the app has started, and the script below would fail
    // without it.
    await page.waitForFunction(() => (globalThis as any).globalRouter?.getNavigation());
    await logInAs(page, 1);
    await page.evaluate("globalRouter.push('orderDetail', { order_id: 1 })");
    const hint = page.getByText(/请在\d+分\d+秒内完成支付/);
    // For 请在29分50秒内完成支付 this gives 29. Without a match it gives NaN, which no comparison accepts,
    // so `until` goes on.
    const minutesLeft = async () => Number(/(\d+)分/.exec((await hint.textContent()) ?? '')?.[1]);
    const before = await minutesLeft();
    await host.sleep(5);
    // With 29 before, five minutes of sleep should leave 24; one minute either way allows for the
    // seconds that pass meanwhile.
    await until(async () => Math.abs(before - 5 - (await minutesLeft())) <= 1);

    // Nothing is cancelled before the school has told the time.
    const cancelled = async () => (await school.requests()).filter(({ path }) => /cancel/.test(path)).length;
    // With this answer held back, the phone sleeps past the time to pay. The order must not be
    // cancelled until `release` lets the answer through.
    const release = await hold(page, '**/api/app/systemSet/available/shareConfig');
    await host.sleep(60);
    await pass(page, 1000);
    assert.equal(await cancelled(), 0);
    release();
    await page.getByText('订单已取消').waitFor();
  });
}
