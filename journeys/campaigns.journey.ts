/*
 * Plays two giveaways through the browser, a course card and a prize wheel, each with a school
 * that was reset just before. The button that starts them leads a visitor to the login first,
 * which is why it is pressed once more afterwards.
 */
import { button, journey, logIn, press, type } from './journey';

journey('the card in a book gives its course to whoever logs in', async ({ page }) => {
  await page.goto('/bookPage?clouseType=2');
  await press(page, '领取课程');
  await logIn(page);
  await press(page, '领取课程');
  await type(page, '请输入卡号', '10421');
  await type(page, '请输入密码', 'abc123');
  await button(page, '立即领取').dblclick();
  await press(page, '立即学习');
  await page.waitForURL('/study_detail?course_id=421*');
  await page.getByText('基础篇').waitFor();
});

journey('a prize from the wheel of fortune goes to an address', async ({ page }) => {
  await page.goto('/luckyHome');
  await press(page, '立即参与');
  await logIn(page);
  await press(page, '立即参与');
  await page.getByText('您还有3次机会').waitFor();
  await press(page, '开始抽奖');
  await press(page, '立即使用');
  await type(page, '姓名', '林晓雨');
  await type(page, '手机号', '13800000001');
  await page.getByText('请选择省/市/区/街道').click();
  await press(page, '确定');
  await type(page, '详细地址', '体育西路 100 号');
  await press(page, '立即领取');
  // The prize took one draw, so of the 3 chances seen before 2 are left.
  await page.getByText('您还有2次机会').waitFor();
  await press(page, '我的奖品');
  await page.getByText('已领取').waitFor();
});
