/*
 * Drives a browser through one-to-one lessons: booking, paying and cancelling one, and then
 * dragging the row of days with a mouse. The first journey starts as a guest and logs in halfway;
 * the second needs no login.
 */
import assert from 'node:assert/strict';
import { button, journey, logIn, press } from './journey';
import { until } from './waiting';

journey('a one-to-one lesson is paid, is then the student’s own, and is cancelled', async ({ page, school }) => {
  // Set before any page opens, for the last step looks for this very minute as the time of the
  // cancelling.
  await school.clock(new Date('2030-02-04T09:30:00+08:00'));
  await page.goto('/oto');
  await button(page, '预约').first().click();
  await page.getByRole('button', { name: '可预约' }).first().click();
  await press(page, '立即预约');
  await press(page, '确认');
  // The first try ends at the login, so the lesson is chosen and confirmed once more after it.
  await logIn(page);
  await press(page, '立即预约');
  await press(page, '确认');
  await press(page, '提交订单');
  await page.getByRole('radio', { name: '支付宝支付' }).click();
  await press(page, '提交订单');
  await press(page, '确认付款');

  await page.waitForURL('/appointment_record_list');
  // Once the page has slid in.
  await page.getByRole('tab', { name: '待上课' }).click();
  await press(page, '取消约课');
  await press(page, '确定');
  await page.getByRole('tab', { name: '已取消' }).click();
  await page.getByText('于2030.02.04 09:30取消').waitFor();
});

journey('a mouse reaches the days further right, and chooses none on its way', async ({ page }) => {
  await page.goto('/appointment_plan?id=1');
  const last = page.getByRole('button', { name: /^周/ }).last();
  await last.waitFor();
  // A locator looks again at each use, so it shows the day chosen at that moment, not the one
  // found here.
  const chosen = page.locator('[aria-pressed=true]');
  const today = await chosen.innerText();
  const { y } = (await last.boundingBox()) ?? { y: 0 };
  await page.mouse.move(350, y + 9);
  await page.mouse.down();
  await page.mouse.move(100, y + 9);
  await page.mouse.move(10, y + 9);
  await page.mouse.up();
  assert.equal(await chosen.innerText(), today);
  // The drag has moved the row, so the earlier place no longer holds.
  const { x } = (await last.boundingBox()) ?? { x: 0 };
  await page.mouse.click(x + 9, y + 9);
  await until(async () => (await chosen.innerText()) === (await last.innerText()));
});
