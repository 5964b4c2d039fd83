import assert from 'node:assert/strict';
import { journey, press, seeHome } from './journey';

journey('the school that a user chooses is asked from then on', async ({ page, host, school }) => {
  await host.use('ios');
  await page.goto('/campus');
  await page.getByRole('heading', { name: '选择访问校区' }).waitFor();
  await page.getByRole('button', { name: '文三路校区' }).click();
  await seeHome(page);
  const asked = (await school.requests()).find(({ path }) => path === '/api/app/nav/bottom');
  assert.equal(asked?.headers.schoolid, '3');
});

journey('a visitor of a closed school chooses another one', async ({ page }) => {
  const closed = { currentSchool: { id: 4, school: '运河校区', type: 'school' } };
  await page.addInitScript((record) => localStorage.setItem('currentSchool', JSON.stringify(record)), closed);
  await page.goto('/');
  await press(page, '确定');
  // The page below may still be asking for the closed one.
  const shown = page.waitForRequest(
    (request) => request.url().endsWith('/recommend/appIndex') && request.headers().schoolid === '3',
  );
  await page.getByRole('button', { name: '文三路校区' }).click();
  await shown;
  await seeHome(page);
});
