import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journey } from './journey';

async function seesFirstPage(page: Page) {
  await page.waitForFunction(() => document.title === '首页');
  await page.locator('#root').getByText(/\S/).filter({ visible: true }).first().waitFor();
}

journey('a browser shows the first page, also for an unknown address', async ({ page }) => {
  await page.goto('/');
  await seesFirstPage(page);
  await page.goto('/no/such/page?id=%E0%A4%A');
  await seesFirstPage(page);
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
    await school.next({ path: 'api/app/getSchool', stall: true });
    await page.goto('/');
    await page.getByRole('tab', { name: '首页' }).waitFor({ timeout: 20_000 });
  },
);

journey('a wide window shows the app in a phone, and follows it', async ({ page }) => {
  await page.setViewportSize({ width: 1280, height: 700 });
  await page.goto('/');
  const phone = page.frameLocator('iframe');
  await phone.locator('#root').getByText(/\S/).first().waitFor();
  assert.equal(await phone.locator('html').evaluate(() => window.innerWidth), 375);
  assert.equal(await page.locator('#root').count(), 0);
  await phone.locator('html').evaluate(() => history.pushState(null, '', '/here?id=1'));
  await page.waitForURL('/here?id=1');
  await page.getByRole('link', { name: 'iPhone' }).click();
  await page.locator('a[aria-current]', { hasText: 'iPhone' }).waitFor();
});
