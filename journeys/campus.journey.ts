import assert from 'node:assert/strict';
import { journey } from './journey';

journey('the school that a user chooses is asked from then on', async ({ page, host, school }) => {
  const askedSchool = async () => (await school.requests()).at(-1)?.headers.schoolid;
  await host.use('ios');
  await page.goto('/');
  const entry = page.getByRole('link', { name: 'campus', exact: true });
  await entry.click();
  await page.getByRole('heading', { name: '选择访问校区' }).waitFor();
  // The second press comes while the page is leaving, and leads no further back.
  await page.getByRole('button', { name: '文三路校区' }).dblclick();
  await page.getByText('选择访问校区').waitFor({ state: 'detached' });
  assert.equal(await page.getByRole('timer').isVisible(), false);

  await entry.click();
  await page.getByText('文三路校区').nth(1).waitFor();
  assert.equal(await askedSchool(), '3');

  await page.reload();
  await entry.click();
  assert.equal(await askedSchool(), '3');
});
