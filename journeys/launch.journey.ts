/*
 * Follows the app's start to its main page, with an advert in between and without one.
 * `school.next` plans the answer to `startApp` before the first load, since that load asks for it,
 * and the page's clock is taken over early for the same reason.
 */
import assert from 'node:assert/strict';
import type { Plan } from '../demo/controls';
import { journey, press, seeHome } from './journey';
import { hear, stopTime, until } from './waiting';

const advert = {
  status: 1,
  cover_img: '/pictures/adverts/launch.svg',
  type: 6,
  count_type: 0,
  link: '1',
  title: '文库',
};

journey('the advert leads to its page, and after the way back to the main page', async ({ page, host, school }) => {
  await host.use('ios');
  await school.next({ path: 'api/app/startApp', body: { code: 200, msg: '', data: [advert] } });
  // Its three seconds pass no faster than they are looked at.
  await stopTime(page);
  await page.goto('/');
  const second = page.getByRole('timer').getByText('2');
  // Small steps of a tenth of a second, as one long jump could run past the moment when 2 shows.
  await until(async () => {
    await page.clock.runFor(100);
    return second.isVisible();
  });
  const picture = await page.getByRole('button', { name: '文库' }).locator('img').first().boundingBox();
  assert.deepEqual([picture?.width, Math.round(picture?.height ?? 0)], [375, 667]);
  await press(page, '文库');

  // Only members read in the library.
  await press(page, '微信登录');
  await page.getByRole('heading', { name: '绑定手机号' }).waitFor();
  // Longer than the whole countdown, yet 2 still shows after the way back: it stands still while
  // another page covers the advert.
  await page.clock.runFor(3500);
  await press(page, '返回');
  await second.waitFor();
  await page.clock.resume();
  await seeHome(page);
  assert.equal((await host.calls('appLinkToMainSuccess')).length, 1);
});

const troubles: [string, Omit<Plan, 'path'>][] = [
  ['refuses', { code: 500 }],
  ['is silent', { delay: 60_000 }],
];
for (const [trouble, plan] of troubles) {
  journey(`the main page follows when the school ${trouble} instead of sending an advert`, async (actors) => {
    const { page, host, school } = actors;
    await host.use('android');
    await school.next({ path: 'api/app/startApp', ...plan });
    await page.clock.install();
    await page.goto('/');
    // Only the plan without a delay, the refusal, is expected to have its loading message
    // announced.
    if (!plan.delay) await hear(page, '网络加载中...');
    await seeHome(page);
  });
}
