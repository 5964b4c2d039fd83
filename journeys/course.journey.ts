import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';
import { journey, press, type } from './journey';

async function logIn(page: Page) {
  await press(page, '密码登录');
  await type(page, '请输入手机号', '13800000002');
  await type(page, '请输入密码', 'study123');
  await page.getByRole('checkbox').click();
  await press(page, '登录');
}

/** Scrolls until the user sees it, and gives its place on the screen. */
async function scrollTo(page: Page, thing: Locator) {
  await page.mouse.move(180, 500);
  for (let tries = 0; tries < 60; tries += 1) {
    const spot = await thing.boundingBox({ timeout: 200 }).catch(() => null);
    if (spot && spot.y < 600) break;
    await page.mouse.wheel(0, 300);
    await page.waitForTimeout(30);
  }
  await page.waitForTimeout(300);
  return thing.boundingBox();
}

journey('a student finds a course, presses buy, and comes back to the same places', async ({ page }) => {
  await page.goto('/login');
  await logIn(page);
  await page.getByRole('tab', { name: '首页' }).click();
  await press(page, '全部课程');
  await press(page, '综合');
  await press(page, '价格升序');
  const row = page.getByRole('button', { name: '算法五百题：逐题讲解' });
  const rowSpot = await scrollTo(page, row);
  await row.click();
  await page.getByRole('heading', { name: '算法五百题：逐题讲解' }).waitFor();
  const lesson = page.getByText('第 60 题：', { exact: false });
  const lessonSpot = await scrollTo(page, lesson);

  await press(page, '立即报名');
  await page.waitForURL('**/pay_confirm?*');
  assert.equal(new URL(page.url()).searchParams.get('id'), '38');

  await page.goBack();
  await lesson.waitFor();
  await page.waitForTimeout(500);
  assert.deepEqual(await lesson.boundingBox(), lessonSpot);
  await page.goBack();
  await row.waitFor();
  await page.waitForTimeout(500);
  assert.deepEqual(await row.boundingBox(), rowSpot);
});

journey('a student joins a group, but none beside an order that waits to be paid', async ({ page }) => {
  await page.goto('/course_detail?id=8');
  const join = page.getByRole('button', { name: '我要参团' }).first();
  await join.click();
  await logIn(page);
  await join.click();
  await page.waitForURL('**/pay_confirm?*');
  const { spell_id, group_id } = Object.fromEntries(new URL(page.url()).searchParams);
  assert(Number(spell_id) && Number(group_id));
  await press(page, '提交订单');
  await page.waitForURL('**/pay?*');

  await page.goto('/course_detail?id=8');
  await page.getByRole('button', { name: '我要开团' }).click();
  await page.getByText('您有一笔未支付的拼团订单，请先处理').waitFor();
});
