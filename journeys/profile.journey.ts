/*
 * Follows one account from its first login through the profile form to its deletion. The form must
 * survive a reload, but leaving it must also end the login, which opening its address directly
 * then proves.
 */
import { button, journey, logIn, press, type } from './journey';

journey('a student gives the profile that the school wants first, and later deletes the account', async (actors) => {
  const { page, school } = actors;
  const mobile = '13800000003';
  await page.goto('/login');
  await logIn(page, mobile);
  await page.getByRole('textbox', { name: '昵称' }).waitFor();
  await page.reload();
  await page.getByRole('textbox', { name: '昵称' }).waitFor();
  // Whoever gives up leaves the account to nobody.
  await page.goBack();
  await button(page, '密码登录').waitFor();
  await page.goto('/collect_user_info');
  await page.getByText('请重新登录').waitFor();
  await page.goto('/login');
  await logIn(page, mobile);
  await type(page, '昵称', '小新');
  await page.getByRole('button', { name: '当前身份' }).click();
  await press(page, '确认');
  // The sheet has to be gone before the next field is pressed.
  await button(page, '确认').waitFor({ state: 'detached' });
  await page.getByRole('button', { name: '所在城市' }).click();
  await press(page, '确定');
  await page.getByText('北京市北京市东城区').waitFor();
  await press(page, '完成');
  await page.getByText('小新').waitFor();

  await press(page, '设置');
  await press(page, '注销账号');
  await press(page, '我理解并同意，仍要注销');
  // Of 13800000003 the first three and last four digits stay readable.
  await page.getByText('138****0003').waitFor();
  await press(page, '获取验证码');
  await page.getByText('秒后可重新获取').waitFor();
  // The code is fetched after the countdown has appeared, as it exists only once it was asked for.
  await type(page, '请输入验证码', await school.sms(mobile));
  await press(page, '确认');
  await press(page, '确认注销');
  await page.getByText('登录/注册').waitFor();
});
