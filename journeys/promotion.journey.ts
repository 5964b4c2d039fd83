/*
 * Switches between a promoter and a friend in one browser: the link copied from the promoter's
 * page leads the friend to an unpaid order, which the promoter then finds listed.
 */
import { journey, logInAs, press } from './journey';

journey('a promoter recommends a course, and sees what a friend orders by his link', async ({ page }) => {
  await page.goto('/');
  await logInAs(page, 2);
  await page.goto('/promotion');
  await page.getByRole('tab', { name: '课程' }).click();
  await press(page, '立即推广 初级会计实务考点精讲');
  const link = await page.getByText(/^下单链接：http/).innerText();

  await page.goto('/');
  await logInAs(page, 1);
  await page.goto(link.replace('下单链接：', ''));
  await press(page, '立即报名');
  await press(page, '提交订单');
  await page.waitForURL('/pay?*');

  await page.goto('/');
  await logInAs(page, 2);
  await page.goto('/promotion');
  await press(page, '订单明细');
  // The second entry with this reason is awaited; one alone is not enough.
  await page.getByText('失效原因：待支付订单').nth(1).waitFor();
});
