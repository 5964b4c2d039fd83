/*
 * Opens the app in the ways it can be started: in a plain browser, from a quick build, with
 * another server set, as a phone's preview, and in wide windows. The journeys look at what appears
 * first and, where it matters, at which server was asked and how wide the app has become.
 */
import assert from 'node:assert/strict';
import type { AddressInfo } from 'node:net';
import type { Page } from 'playwright-core';
import { builtApp } from '../demo/builtApp';
import { listen, site } from '../demo/server';
import { buildWeb } from '../scripts/build';
import { journey, logInAs, seeHome } from './journey';

/**
 * The title can be set before anything is drawn, so a visible text that is not blank is awaited as
 * well.
 */
async function seesFirstPage(page: Page) {
  await page.waitForFunction(() => document.title === '首页');
  await page.locator('#root').getByText(/\S/).filter({ visible: true }).first().waitFor();
}

journey('a browser shows the first page, also for an unknown address', async ({ page }) => {
  await page.goto('/');
  await seesFirstPage(page);
  // The escape at the end is cut short, and decodeURIComponent throws on such a one; the page has
  // to appear all the same.
  await page.goto('/no/such/page?id=%E0%A4%A');
  await seesFirstPage(page);
});

journey('the app opens also as npm start builds it, which is quicker than for a school', async ({ page }) => {
  const folder = 'build/quick';
  await buildWeb({ folder });
  // Port 0 lets the system choose a free one, which is read back from the address below.
  const web = await listen(0, site(builtApp(folder)).fetch);
  // A journey that fails ends all the same.
  web.unref();
  await page.goto(`http://localhost:${(web.address() as AddressInfo).port}`);
  await seeHome(page);
});

journey('the whole app asks the server that the school has set', async ({ page }) => {
  // A plain text file gives the server's address without starting the app.
  await page.goto('/robots.txt');
  const server = page.url().replace('localhost', '127.0.0.1').replace('robots.txt', '');
  const body = `schoolSettings = { SERVER_URL: '${server}' }`;
  await page.route('/config/settings.js', (route) => route.fulfill({ contentType: 'text/javascript', body }));
  const asked = new Set<string>();
  // Each request is cut down to its origin with a slash, so the set holds one entry for each
  // server asked.
  page.on('request', (request) => request.url().includes('/api/') && asked.add(new URL('/', request.url()).href));
  await page.goto('/');
  await seeHome(page);
  assert.deepEqual([...asked], [server]);
});

for (const platform of ['ios', 'android'] as const) {
  journey(`the ${platform} preview shows the first page and is served as a phone`, async ({ page, host, school }) => {
    await host.use(platform);
    await page.goto('/');
    await seesFirstPage(page);
    assert.notEqual((await host.calls('getAppNetworkHost')).length, 0);
    // The first ones may still come from the journey before.
    const request = (await school.requests()).at(-1);
    assert.equal(request?.headers.devicetype, platform.toUpperCase());
  });
}

journey(
  'a reply that stops half-way holds an iPhone up for ten seconds, not for ever',
  async ({ page, host, school }) => {
    await host.use('ios');
    // Set before the page opens, so that the app meets the broken reply as it starts.
    await school.next({ path: 'api/app/getSchool', stall: true });
    await page.clock.install();
    await page.goto('/');
    await page.getByRole('tab', { name: '首页' }).waitFor();
  },
);

journey('a wide window shows the app in a phone, and follows it', async ({ page }) => {
  await page.setViewportSize({ width: 1280, height: 700 });
  await page.goto('/');
  const phone = page.frameLocator('iframe');
  await phone.locator('#root').getByText(/\S/).first().waitFor();
  assert.equal(await phone.locator('html').evaluate(() => window.innerWidth), 375);
  // The app's root is in the frame and not in the page around it.
  assert.equal(await page.locator('#root').count(), 0);
  // The address changes within the frame, and the outer page has to take it over.
  await phone.locator('html').evaluate(() => history.pushState(null, '', '/here?id=1'));
  await page.waitForURL('/here?id=1');
  await page.getByRole('link', { name: 'iPhone' }).click();
  await page.locator('a[aria-current]', { hasText: 'iPhone' }).waitFor();
});

journey(
  "on a desk a school's own page is a column in a phone's proportions, and a live room fills it",
  async ({ page }) => {
    // Without the frame in which the demo shows a choice of phones.
    await page.addInitScript(() => Object.defineProperty(screen, 'width', { value: 500 }));
    const spot = () => page.locator('#root').boundingBox();
    await page.setViewportSize({ width: 400, height: 900 });
    await page.goto('/course_list');
    await page.setViewportSize({ width: 1440, height: 900 });
    // Widening the window alone leaves the app as wide as it was; the reload makes it a column.
    assert.equal((await spot())?.width, 400);
    await page.reload();
    const lesson = page.getByRole('button', { name: '考研政治公开课' });
    const letters = () => lesson.getByText('考研政治公开课').evaluate((title) => getComputedStyle(title).fontSize);
    assert.equal(await letters(), '17px');
    // The column stands in the middle: 1440 less 416 leaves 1024, half of it on each side.
    assert.deepEqual(await spot(), { x: 512, y: 0, width: 416, height: 900 });
    await logInAs(page, 1);
    await lesson.click();
    await page.getByTitle('直播教室').waitFor();
    assert.equal((await spot())?.width, 1440);
    await page.goBack();
    await lesson.waitFor();
    // The room's full width must not stay behind on the page it was opened from.
    assert.equal((await spot())?.width, 416);

    // An iPad has the whole of its screen for the design's own sizes, though it calls itself a Mac.
    await page.addInitScript(() => {
      // A Mac has no touch points, so the 5 below are what marks this one as an iPad. Both values
      // count from the reload on.
      Object.defineProperty(navigator, 'userAgent', { value: 'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7)' });
      Object.defineProperty(navigator, 'maxTouchPoints', { value: 5 });
    });
    await page.reload();
    assert.equal(await letters(), '15px');
    assert.equal((await spot())?.width, 1440);
  },
);
