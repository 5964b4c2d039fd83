import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journey, press, seeHome, type } from './journey';

/** Each version of the app has names of its own for its code, and the school keeps none of an earlier one. */
async function serveVersions(page: Page) {
  let version = 1;
  await page.route('**', async (route) => {
    const request = route.request();
    const { pathname } = new URL(request.url());
    const isCode = pathname.startsWith('/_expo/');
    if (!isCode && pathname !== '/' && request.resourceType() !== 'document') return route.fallback();
    const folder = `/_expo/${version}/`;
    if (isCode && !pathname.startsWith(folder)) return route.fulfill({ status: 404 });
    const response = await route.fetch({ url: request.url().replace(folder, '/_expo/') });
    await route.fulfill({ response, body: (await response.text()).replaceAll('/_expo/', folder) });
  });
  return () => {
    version += 1;
  };
}

journey(
  'a new version of the app takes the place of one that is open, and asks before a text is lost',
  async ({ page }) => {
    const publish = await serveVersions(page);
    let loads = 0;
    page.on('load', () => {
      loads += 1;
    });
    await page.goto('/');
    await seeHome(page);
    publish();
    await page.getByRole('button', { name: '名师' }).first().click();
    await page.getByRole('button', { name: '搜索名师关键字' }).waitFor();
    assert.equal(loads, 2);
    await page.goto('/login');
    await type(page, '请输入手机号', '13800000001');
    publish();
    const agreement = page.getByRole('link', { name: '《服务协议》' });
    await agreement.click();
    await press(page, '稍后');
    await page.getByText('应用已更新，重新加载后才能继续').waitFor();
    await page.goBack();
    assert.equal(await page.getByRole('textbox', { name: '请输入手机号' }).inputValue(), '13800000001');
    await agreement.click();
    await press(page, '重新加载');
    await page.frameLocator('iframe').getByRole('heading', { name: '服务协议' }).waitFor();
  },
);
