/*
 * Follows a student's lessons: one is evaluated, one is talked over with the teacher, and one is
 * booked with bought hours and cancelled. The second journey depends on its order, as the hours
 * bought first pay for the booking and the leave gives them back.
 */
import { button, journey, logIn, press, seeHome, type } from './journey';

journey('a student evaluates a lesson, and asks the teacher about the next one', async ({ page }) => {
  await page.goto('/');
  await seeHome(page);
  // Logs in through the app's own store instead of the form, and opens the schedule without
  // loading the page again.
  await page.evaluate(() => {
    const { globalRouter, globalStore } = globalThis as any;
    globalStore.accountStore.loginSuccess('demo-1', 1, false);
    globalRouter.push('schedule');
  });

  await page.getByRole('tab', { name: '一对多' }).click();
  // The one that is just over, below two to come.
  await button(page, '更多').nth(2).click();
  await page.getByRole('menuitem', { name: '评价课次' }).click();
  await type(page, '课次评价', '受力分析讲得很清楚');
  await press(page, '提交评价');

  await page.getByRole('tab', { name: '一对一' }).click();
  await press(page, '沟通记录 有新消息');
  await page.getByText('可以。请先看一下这份清单').waitFor();
  await press(page, '发起沟通');
  await type(page, '沟通内容', '选好了三个话题');
  await press(page, '发布');
  // The second button belongs to the message just written, which must then disappear.
  await button(page, '删除').nth(1).click();
  await press(page, '确定');
  await page.getByText('选好了三个话题').waitFor({ state: 'detached' });
});

journey('lesson hours are bought, pay a lesson that a student books, and come back with a leave', async ({ page }) => {
  await page.goto('/');
  await press(page, '课时包');
  await page.getByText('英语口语一对一 20 课时').click();
  await press(page, '立即购买');
  await logIn(page);
  // The first press led to the login, so the purchase is started again.
  await press(page, '立即购买');
  await press(page, '提交订单');
  await page.getByRole('radio', { name: '支付宝支付' }).click();
  await press(page, '提交订单');
  await press(page, '确认付款');
  await page.waitForURL('/schedule');

  await page.goto('/');
  await press(page, '课时约课');
  await page.getByRole('button', { name: '王若溪' }).click();
  await press(page, '下一周');
  await button(page, '立即预约').first().click();
  // Each sheet is confirmed with the choice that it opens with.
  for (const choice of ['年级', '教学分类', '科目']) {
    await page.getByRole('button', { name: choice }).click();
    await press(page, '确认');
  }
  await press(page, '确定');
  await page.getByRole('link', { name: '我的排课' }).click();

  // Opens the tab anew each time, since the journey leaves it between the two counts: 1 after the
  // booking, 0 after the leave.
  const used = async (hours: number) => {
    await page.getByRole('tab', { name: '我的课时包' }).click();
    await page.getByText(`已用：${hours}`).first().waitFor();
  };
  await used(1);
  await page.getByRole('tab', { name: '一对一' }).click();
  const more = button(page, '更多');
  // Each div around the lesson matches too, out to the whole page. An outer one comes before those
  // inside it, so the last match is the innermost that holds both the text and the button.
  await page.locator('div', { hasText: '同步辅导', has: more }).last().getByRole('button', { name: '更多' }).click();
  await page.getByRole('menuitem', { name: '请假' }).click();
  await press(page, '确定');
  await page.getByText('已取消').first().waitFor();
  await used(0);
});
