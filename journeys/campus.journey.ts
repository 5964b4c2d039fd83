import assert from 'node:assert/strict';
import { journey, seeHome } from './journey';

journey('the school that a user chooses is asked from then on', async ({ page, host, school }) => {
  await host.use('ios');
  await page.goto('/campus');
  await page.getByRole('heading', { name: '选择访问校区' }).waitFor();
  await page.getByRole('button', { name: '文三路校区' }).click();
  await seeHome(page);
  const asked = (await school.requests()).find(({ path }) => path === '/api/app/nav/bottom');
  assert.equal(asked?.headers.schoolid, '3');
});
