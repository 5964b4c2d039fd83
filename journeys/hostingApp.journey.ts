import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { button, journey, logIn, press } from './journey';

/** Shows pages as the phone app does: it tells each of them, at every step, who is logged in. */
function openInApp(page: Page, user: { token: string; user_id?: number }) {
  const tell = () =>
    page
      .evaluate((param) => {
        const data = JSON.stringify({ type: 'chackLoginAction', param, UA: 'tvry' });
        document.dispatchEvent(new MessageEvent('message', { data, bubbles: true }));
      }, JSON.stringify(user))
      // The next page comes already, and is told in its turn.
      .catch(() => undefined);
  page.on('framenavigated', tell);
  page.on('load', tell);
  return (next: typeof user) => {
    Object.assign(user, next);
    return tell();
  };
}

journey("inside the phone app the school's own pages know its student, and the next one", async ({ page }) => {
  const change = openInApp(page, { token: 'demo-1', user_id: 1 });
  await page.goto('/personal_information');
  await page.getByText('林晓雨').waitFor();
  // The page had read its own saved login before the app could say who is there now.
  await change({ token: 'demo-2', user_id: 2 });
  await page.getByText('王梓轩').waitFor();
  await change({ token: '' });
  await page.waitForURL('/login');
  // The school may give the same token again.
  await change({ token: 'demo-2' });
  await page.getByText('王梓轩').waitFor();
});

journey('a login that has expired in the phone app leaves room for one on the page itself', async ({ page }) => {
  openInApp(page, { token: 'old', user_id: 1 });
  await page.goto('/vip');
  await logIn(page);
  await page.getByText('林晓雨').waitFor();
  await page.reload();
  await page.getByText('林晓雨').waitFor();
});

journey('a film that cannot play inside the phone app sends nobody there to download it', async ({ page }) => {
  openInApp(page, { token: 'demo-1', user_id: 1 });
  await page.goto('/newYearAdv');
  await press(page, '试听孟老师');
  await page.getByText('这段视频暂时不能在这里播放').waitFor();
  assert.equal(await button(page, '下载App').count(), 0);
});

journey("the school's texts work on the pages that an Android phone shows in the app", async ({ page }) => {
  await page.addInitScript(() => Object.assign(window, { ReactNativeWebView: { postMessage() {} } }));
  await page.goto('/rich_text');
  await page.locator('iframe[srcdoc*="xlink"]').contentFrame().locator('rect').click();
  await page.waitForURL('**/demo/chat');
});
