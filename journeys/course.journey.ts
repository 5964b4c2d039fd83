/*
 * Checks that going back finds the course list and the lesson at the spots where they were left,
 * and that an unpaid group order stops a student from opening another group. Each spot is noted
 * before its page is left and compared after the return.
 */
import assert from 'node:assert/strict';
import { journey, logIn, press } from './journey';
import { hear, scrollTo, seeAt } from './waiting';

journey('a student finds a course, presses buy, and comes back to the same places', async ({ page }) => {
  await page.goto('/login');
  await logIn(page, '13800000002');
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

  // The pages return in reverse order, first the course with its lesson and then the list.
  await page.goBack();
  await seeAt(lesson, lessonSpot);
  await page.goBack();
  await seeAt(row, rowSpot);
});

journey('a student joins a group, but none beside an order that waits to be paid', async ({ page }) => {
  await page.goto('/course_detail?id=8');
  const join = page.getByRole('button', { name: '我要参团' }).first();
  await join.click();
  await logIn(page, '13800000002');
  await join.click();
  await page.waitForURL('**/pay_confirm?*');
  const { spell_id, group_id } = Object.fromEntries(new URL(page.url()).searchParams);
  // A missing id becomes NaN and an empty one 0, so both fail here as well as a plain 0.
  assert(Number(spell_id) && Number(group_id));
  await press(page, '提交订单');
  await page.waitForURL('**/pay?*');

  await page.goto('/course_detail?id=8');
  await page.getByRole('button', { name: '我要开团' }).click();
  await hear(page, '您有一笔未支付的拼团订单，请先处理');
});
