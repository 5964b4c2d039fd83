/*
 * Checks that what the browser remembers of pages left behind shows nothing of an account that has
 * logged out or never finished its login. Each journey leaves a page by a full load, a logout or
 * another tab, returns through the history or a reload, and looks at what is shown. The option set
 * below makes the browser keep such pages in memory, which the journeys with `history.back` are
 * about.
 */
import type { Page } from 'playwright-core';
import { browserOptions, button, journey, logIn, logInAs, openTab, press, seeHome } from './journey';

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
  // The step is made inside the page, and the journey waits for what shows afterwards, since a
  // page brought back from memory need not load again.
  await page.evaluate(() => history.back());
  await page.getByRole('textbox', { name: '请输入手机号' }).waitFor();
});

journey('whoever leaves the profile form by another address leaves the account to nobody', async ({ page }) => {
  await page.goto('/login');
  // This account still has its profile to fill in, so the login stops at a form with 完成 instead of
  // going home.
  await logIn(page, '13800000003');
  await button(page, '完成').waitFor();
  await page.goto('/home');
  await seeHome(page);
  await page.evaluate(() => history.back());
  await page.getByText('请重新登录').waitFor();
  // The old form has to go as well as the message to come, or it could still be sent for an
  // account that is no longer logged in.
  await button(page, '完成').waitFor({ state: 'detached' });
  await press(page, '登录/注册');
  await page.getByRole('textbox', { name: '请输入密码' }).waitFor();
});

journey("an account of WeChat's that has no number yet is left to nobody either", async ({ page }) => {
  await page.addInitScript(() => Object.defineProperty(navigator, 'userAgent', { value: 'MicroMessenger' }));
  await page.goto('/login');
  await page.getByRole('checkbox').click();
  await press(page, '微信登录');
  await page.getByText('请绑定手机号').waitFor();
  await page.goto('/home');
  await seeHome(page);
  await page.evaluate(() => history.back());
  // The button for WeChat's login shows that the way back begins anew and does not return to the
  // form for the number.
  await button(page, '微信登录').waitFor();
});

/** As the first student. Gives its picture. */
async function openCertificate(page: Page) {
  // A locator searches each time it is used, so the caller can still wait with it after reloads
  // and other logins.
  const certificate = page.getByAltText('证书');
  await page.goto('/home');
  await logInAs(page, 1);
  await page.goto('/certificate');
  await page.getByRole('button', { name: '查看证书' }).click();
  await certificate.waitFor();
  return certificate;
}

journey('a certificate waits below the login page for its own student, also loaded anew', async ({ page }) => {
  const certificate = await openCertificate(page);
  const address = page.url();
  // The first round logs the owner in again, who must see the certificate. The second logs in
  // another student over the same waiting page, who must be led home instead. The reload in
  // between shows that the waiting page outlasts a load.
  for (const student of [1, 2]) {
    await page.evaluate(() => {
      const { accountStore } = (globalThis as any).globalStore;
      accountStore.loginOut(false);
      accountStore.goLogin();
    });
    await button(page, '密码登录').waitFor();
    await page.reload();
    await button(page, '密码登录').waitFor();
    await logInAs(page, student);
    if (student === 1) await certificate.waitFor();
    else await seeHome(page);
  }
  // Still logged in as the second student: the certificate's own address gives nothing away
  // either.
  await page.goto(address);
  await page.getByText('证书不存在').waitFor();
});

journey('who logs out in another tab leaves no certificate below the login page', async ({ page }) => {
  await openCertificate(page);
  const other = await openTab(page, '/setting');
  await press(other, '退出登录');
  // A visit to the agreement and back, then a reload, puts the login page through both ways of
  // returning before the other student logs in.
  await page.getByText('《服务协议》').click();
  await page.waitForURL('/agreement*');
  await page.goBack();
  await button(page, '密码登录').waitFor();
  await page.reload();
  await button(page, '密码登录').waitFor();
  await logInAs(page, 2);
  await page.getByText('证书不存在').waitFor();
});
