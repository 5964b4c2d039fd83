/*
 * Plays films in a lesson, in a post and by a bare address, and checks what the app says where it
 * cannot play them. Progress is read from the `video` element itself, since its time moves only if
 * the film really runs.
 */
import assert from 'node:assert/strict';
import { button, journey, logIn, press } from './journey';

journey('a recorded lesson goes on where the student stopped', async ({ page }) => {
  await page.goto('/video?chapter_id=14002&course_id=14&title=循环');
  await logIn(page);

  const video = page.locator('video');
  const position = () => video.evaluate((film: HTMLVideoElement) => film.currentTime);
  // Without a video this compares `NaN`, which is never above 0, so it waits for the element as
  // well as for its start.
  await page.waitForFunction(() => Number(document.querySelector('video')?.currentTime) > 0);
  await video.evaluate((film: HTMLVideoElement) => {
    film.currentTime = 12;
  });
  // The jump alone gives exactly 12: more than that shows that the film runs on from there.
  await page.waitForFunction(() => Number(document.querySelector('video')?.currentTime) > 12);

  await page.reload();
  await page.waitForFunction(() => Number(document.querySelector('video')?.currentTime) > 0);
  // Read just after the film has started again: from the beginning it would be little above 0.
  assert(12 <= (await position()));

  await page.goto('/video?chapter_id=15002&course_id=15');
  await page.getByText('没有播放权限').first().waitFor();
});

journey('lessons without an address for browsers are left to the app', async ({ page, school }) => {
  await school.plain();
  await page.goto('/video?chapter_id=14002&course_id=14');
  await logIn(page);
  await page.getByText('请在学校的App中观看').waitFor();
  await page.goto('/live_play?course_id=0&chapter_id=0&type=5&meeting_id=1');
  await page.getByText('请在学校的App中观看').waitFor();
  await press(page, '下载App');
  await page.waitForURL('**/download');
});

journey('a film in a post plays, and covers its still picture', async ({ page }) => {
  await page.goto('/community_group_detail?id=103');
  await press(page, '播放视频');
  await button(page, '暂停').waitFor();
  await page.waitForFunction(() => Number(document.querySelector('video')?.currentTime) > 0);
  // The topmost element comes first in the list. The point lies 9 pixels inside the film's corner,
  // where a picture left over it would be hit instead.
  const isOnTop = await page.locator('video').evaluate((film) => {
    const { x, y } = film.getBoundingClientRect();
    return document.elementsFromPoint(x + 9, y + 9)[0] === film;
  });
  assert(isOnTop);

  await page.goto('/video_play?url=https://other.example/film.mp4');
  await page.getByText('视频暂时无法播放').waitFor();
  // `count` does not wait, so the message has to be there first.
  assert(!(await button(page, '重新加载').count()));
});
