import assert from 'node:assert/strict';
import { journey, logIn } from './journey';

journey('a recorded lesson goes on where the student stopped', async ({ page }) => {
  await page.goto('/video?chapter_id=14002&course_id=14&title=循环');
  await logIn(page);

  const video = page.locator('video');
  const position = () => video.evaluate((film: HTMLVideoElement) => film.currentTime);
  await page.waitForFunction(() => Number(document.querySelector('video')?.currentTime) > 0);
  const saved = page.waitForResponse('**/api/app/remember/video/time');
  await video.evaluate((film: HTMLVideoElement) => {
    film.currentTime = 12;
    film.onseeked = () => film.pause();
  });
  await saved;

  await page.reload();
  await page.waitForFunction(() => Number(document.querySelector('video')?.currentTime) > 0);
  assert.equal(Math.floor(await position()), 12);

  await page.goto('/video?chapter_id=15002&course_id=15');
  await page.getByText('没有播放权限').first().waitFor();
});
