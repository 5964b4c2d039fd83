import { browserOptions, journey, logInAs, press } from './journey';

// Playwright's Chromium forgets the pages that were left. Users' browsers show them again as they were.
browserOptions.ignoreDefaultArgs = ['--disable-back-forward-cache'];

journey('after a logout the way back shows no orders, but asks for a login', async ({ page }) => {
  // The news that another tab would hear of does not reach such a page.
  await page.addInitScript(() =>
    addEventListener('storage', (change) => change.isTrusted && change.stopImmediatePropagation(), true),
  );
  await page.goto('/home');
  await logInAs(page, 1);
  await page.goto('/order_list');
  await page
    .getByText(/^订单编号：/)
    .first()
    .waitFor();
  // Another document, as after a payment.
  await page.goto('/setting');
  await press(page, '退出登录');
  await page.waitForURL('/home?screen=person');
  await page.evaluate(() => history.back());
  await page.getByRole('textbox', { name: '请输入手机号' }).waitFor();
});
