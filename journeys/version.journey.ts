/*
 * Checks how an open app copes when its code changes on the server. One journey rewrites the
 * addresses of the code in the browser's traffic, so that a new version can be published in the
 * middle of a visit. The other runs a real server that cuts code files in half until it is told
 * that they are whole. Both switch the state between two steps of the user, so the place of each
 * switch decides what the app meets next.
 */
import assert from 'node:assert/strict';
import type { AddressInfo } from 'node:net';
import { Hono } from 'hono';
import type { Page } from 'playwright-core';
import { builtApp } from '../demo/builtApp';
import { listen, site } from '../demo/server';
import { journey, newContext, press, seeHome, type } from './journey';

/** Each version of the app has names of its own for its code, and the school keeps none of an earlier one. */
async function serveVersions(page: Page) {
  // Shared by the route and the returned function: raising it changes the answers from then on,
  // while a page that is already open keeps the names it was loaded with.
  let version = 1;
  await page.route('**', async (route) => {
    const request = route.request();
    const { pathname } = new URL(request.url());
    const isCode = pathname.startsWith('/_expo/');
    if (!isCode && pathname !== '/' && request.resourceType() !== 'document') return route.fallback();
    const folder = `/_expo/${version}/`;
    // After the second version is out, a page of the first still asks for `/_expo/1/…` and finds
    // nothing.
    if (isCode && !pathname.startsWith(folder)) return route.fulfill({ status: 404 });
    // The real files know no versions: `/_expo/2/a.js` is fetched as `/_expo/a.js`, and each
    // `/_expo/` in its text becomes `/_expo/2/`, so that whatever it loads later belongs to the
    // same version.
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
    // One load by `goto` and one by the app itself after the publishing: exactly two also means
    // that it does not reload over and over.
    assert.equal(loads, 2);
    await page.goto('/login');
    await type(page, '请输入手机号', '13800000001');
    publish();
    const agreement = page.getByRole('link', { name: '《服务协议》' });
    await agreement.click();
    await press(page, '稍后');
    await page.getByText('应用已更新，重新加载后才能继续').waitFor();
    await page.goBack();
    // The number is still there, so putting the update off has not reloaded the page.
    assert.equal(await page.getByRole('textbox', { name: '请输入手机号' }).inputValue(), '13800000001');
    await agreement.click();
    await press(page, '重新加载');
    await page.frameLocator('iframe').getByRole('heading', { name: '服务协议' }).waitFor();
  },
);

/** The app, of whose code a server has only half so far. */
async function serveWhileCopying() {
  // An object, because the caller flips the value later: a bare boolean would be handed over as a
  // copy.
  const copied = { isWhole: false };
  const app = new Hono()
    .use('/_expo/*', async (c, next) => {
      // The app answers first, as there is nothing to cut before. Of 1001 bytes 500 are kept.
      await next();
      if (copied.isWhole) return;
      const code = await c.res.arrayBuffer();
      c.res = new Response(code.slice(0, code.byteLength / 2), c.res);
      // The old length would make the browser reject the answer as broken off, instead of taking
      // the half for a complete file. It goes last, since Hono carries the earlier headers over to
      // a new response.
      c.res.headers.delete('content-length');
    })
    .route('/', builtApp());
  const server = await listen(0, site(app).fetch);
  // Nobody closes this server, and it must not keep the process alive. Port 0 lets the system pick
  // a free one, which is read from `address()`.
  server.unref();
  const baseURL = `http://localhost:${(server.address() as AddressInfo).port}`;
  return { copied, baseURL };
}

journey('who came while a version was being copied to the server finds all of it afterwards', async () => {
  const { copied, baseURL } = await serveWhileCopying();
  // Not the journey's own page: the browser keeps no files for one whose requests are looked at.
  const context = await newContext({ baseURL });
  const page = await context.newPage();
  const retry = page.getByRole('button', { name: '重试' });
  await page.goto('/');
  await retry.waitFor();
  copied.isWhole = true;
  await retry.click();
  await seeHome(page);

  // The same again for a later visit, mended this time by the browser's reload instead of the
  // app's button.
  copied.isWhole = false;
  await page.goto('/course_list');
  await retry.waitFor();
  copied.isWhole = true;
  await page.reload();
  await page.getByRole('button', { name: '考研政治公开课' }).waitFor();
  await context.close();
});
