/*
 * Checks that the school a user picks is the one named in the `schoolid` header when the home
 * page's content is requested, for a first choice and for one that replaces a saved school.
 */
import type { Page } from 'playwright-core';
import { journey, press, seeHome } from './journey';

/** The page below may still be asking for the former one. */
const showsSchool = (page: Page, id: string) =>
  page.waitForRequest((request) => request.url().endsWith('/recommend/appIndex') && request.headers().schoolid === id);

journey('the school that a user chooses is asked from then on', async ({ page, host }) => {
  await host.use('ios');
  await page.goto('/campus');
  await page.getByRole('heading', { name: '选择访问校区' }).waitFor();
  // Waiting starts before the press, because a request that goes out earlier would be missed.
  const shown = showsSchool(page, '3');
  await page.getByRole('button', { name: '文三路校区' }).click();
  await shown;
  await seeHome(page);
});

journey('a visitor of a closed school chooses another one', async ({ page }) => {
  const closed = { currentSchool: { id: 4, school: '运河校区', type: 'school' } };
  await page.addInitScript((record) => localStorage.setItem('currentSchool', JSON.stringify(record)), closed);
  await page.goto('/');
  await press(page, '确定');
  const shown = showsSchool(page, '3');
  await page.getByRole('button', { name: '文三路校区' }).click();
  await shown;
  await seeHome(page);
});
