/*
 * Takes a challenge from its order over the demo cashier to the first punch, and separately
 * withdraws a bonus with a code sent to the phone.
 */
import { button, journey, logIn, press } from './journey';
import { hear } from './waiting';

journey('a challenge is paid for, and today’s punch made', async ({ page }) => {
  await page.goto('/clockin');
  await page.getByText('21 天英语晨读打卡').click();
  await press(page, '立即参加');
  await logIn(page);
  await press(page, '立即参加');
  await press(page, '提交订单');
  await page.getByRole('radio', { name: '支付宝支付' }).click();
  await press(page, '确认支付');
  await page.waitForURL('**/demo/cashier*');
  await press(page, '确认付款');
  await press(page, '立即打卡');

  await page.getByText('打卡任务（需打卡14次，已完成0次）').waitFor();
  // `all()` takes the questions that are there at that moment and does not wait, so the line above
  // has to see the task first. The first choice is enough for each.
  for (const question of await page.getByRole('radiogroup').all()) await question.getByRole('radio').first().click();
  // Two quick presses must make one punch: the count below goes from 0 to 1.
  await button(page, '立即打卡').dblclick();
  await page.getByText('打卡任务（需打卡14次，已完成1次）').waitFor();
  await page.getByRole('button', { name: '第2次' }).click();
  await page.getByRole('button', { name: '未打卡', disabled: true }).waitFor();
});

journey('a bonus is paid out, and its page knows it', async ({ page, school }) => {
  await page.goto('/clockin_withdraw_record');
  await logIn(page);
  await press(page, '立即提现');
  await page.getByText('请绑定支付宝账号').click();
  await page.getByRole('textbox', { name: '姓名' }).fill('林晓雨');
  await page.getByRole('textbox', { name: '支付宝' }).fill('13800000001');
  await press(page, '确定');
  await press(page, '全部提现');
  await press(page, '提现');
  await press(page, '获取验证码');
  await hear(page, '验证码已成功发送！');
  // Read after the page has said that the code was sent, since the school may have none before.
  await page.getByRole('textbox', { name: '验证码' }).fill(await school.sms('13800000001'));
  await press(page, '确定');
  await page.getByText('提现成功').nth(1).waitFor();
});
