/*
 * Walks through the tabs of the main page and the ways that lead to them or away from them: the
 * school's list, browser tabs, short links and push messages. A journey prepares the school's
 * reply or the phone before it opens the page concerned, since the app asks for its tabs as it
 * loads. Steps that no button offers go through the app's `globalRouter` in the page. Results are
 * read from the screen, the address and the requests that reached the school.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journey, openTab, seeHome } from './journey';
import { hear, hold, pass } from './waiting';

const entry = (id: number, name: string, url: string) => ({ id, name, url, nav_img: '', nav_img_checked: '' });

/**
 * Playwright refuses to read from two matches, so this also fails when more than one tab is
 * selected.
 */
const shownTab = (page: Page) => page.getByRole('tab', { selected: true }).textContent();

journey('the school chooses the tabs, and the shown one survives a reload', async ({ page, school }) => {
  // Of these four the app shows three: `Alumni` is left out. The first and the last share the
  // address `Index`, so a tab remembered by that address alone could come back as 首页 after the
  // reload instead of 发现.
  const index = [
    entry(1, '首页', 'Index'),
    entry(2, '校友', 'Alumni'),
    entry(3, '咨询', new URL('/demo/chat', 'http://localhost').href),
    entry(4, '发现', 'Index'),
  ];
  const reply = { path: 'api/app/nav/bottom', body: { code: 200, msg: '', data: { index, style: [] } } };
  await school.next(reply);
  await page.goto('/');
  await seeHome(page);
  assert.deepEqual(await page.getByRole('tab').allTextContents(), ['首页', '咨询', '发现']);

  await page.getByRole('tab', { name: '发现' }).click();
  assert.equal(await shownTab(page), '发现');
  await school.next(reply);
  await page.reload();
  await seeHome(page);
  assert.equal(await shownTab(page), '发现');

  await page.getByRole('tab', { name: '首页' }).click();
  assert.equal(new URL(page.url()).search, '');
});

journey('a link that has opened a tab leads on to the first page, also after a look at another', async ({ page }) => {
  await page.goto('/');
  await seeHome(page);
  const tab = await openTab(page, '/course_list');
  await tab.getByRole('button', { name: '考研数学高等数学全程班' }).click();
  await tab.waitForURL('/course_detail?*');
  await tab.goBack();
  await tab.waitForURL('/course_list');
  // The app's own way back, not the browser's: the list is the first page of this tab, so there is
  // none before it to return to.
  await tab.evaluate(() => (globalThis as any).globalRouter.goBack());
  await seeHome(tab);
});

journey('a web address among the tabs is opened', async ({ page }) => {
  await page.goto('/home?screen=closed');
  await page.getByRole('tab', { name: '咨询' }).click();
  await page.waitForURL('**/demo/chat');
});

journey('a short link leads to its page, an unknown one to the first', async ({ page, school }) => {
  // Gives the history a page before the short link. Had `/s/live` stayed in the history, going
  // back from the list would lead there and not to the login.
  await page.goto('/login');
  await page.goto('/s/live');
  await page.waitForURL('**/course_list?course_type=4');
  await page.goBack();
  await page.waitForURL('/login');
  await school.next({ path: 'api/app/links/gone', code: 400, msg: '链接已失效' });
  await page.goto('/s/gone');
  await hear(page, '链接已失效');
  await seeHome(page);
});

journey('a short link whose page was left opens nothing', async ({ page, host }) => {
  await host.use('android');
  await page.goto('/');
  await seeHome(page);
  await page.evaluate(() => (globalThis as any).globalRouter.push('list'));
  await page.getByText('Hello World!').waitFor();
  // The order matters: the answer is held and the request listened for before the page that asks
  // is opened, or both could come too late.
  const release = await hold(page, '**/api/app/links/live');
  const question = page.waitForRequest('**/api/app/links/live');
  await page.evaluate(() => (globalThis as any).globalRouter.push('abc', { id: 'live' }));
  // Not awaited yet: the answer is still held, and waiting here would never reach the release.
  const answer = (await question).response();
  await page.evaluate(() => (globalThis as any).globalRouter.goBack());
  release();
  // There is no response if the app has given the request up, hence the `?.`. The half second
  // after it is the time in which a late answer could still open a page.
  await (await answer)?.finished();
  await pass(page, 500);
  assert(await page.getByText('Hello World!').isVisible());
});

for (const platform of ['ios', 'android'] as const) {
  journey(`a push message leads back to the first tab on ${platform}`, async ({ page, host, school }) => {
    await host.use(platform);
    await page.goto('/');
    await seeHome(page);
    await page.evaluate(() => (globalThis as any).globalRouter.push('list'));
    await page.getByText('Hello World!').waitFor();
    await host.send('pushMessageRouter', { template_type: 'open_index' });
    // `hidden` holds for a page that is covered as well as for one that is gone.
    await page.getByText('Hello World!').waitFor({ state: 'hidden' });
    assert.equal(await shownTab(page), '首页');
    // The main page has stayed.
    const questions = (await school.requests()).filter(({ path }) => path === '/api/app/nav/bottom');
    assert.equal(questions.length, 1);
  });
}
