/*
 * Plays lessons, rates a course and turns the study calendar. Films are judged by the video
 * element itself and the rating by the request that the school received. The calendar is also
 * opened in a second browser context with another time zone, whose lessons must read the same.
 */
import assert from 'node:assert/strict';
import { journey, logInAs, newContext, press } from './journey';

journey('a course goes on where its last lesson stopped, and from one lesson to the next', async ({ page, host }) => {
  await host.use('ios');
  await page.goto('/');
  await page.getByRole('tab', { name: '首页' }).waitFor();
  await page.evaluate(() => {
    const { globalRouter, globalStore } = globalThis as any;
    globalStore.accountStore.loginSuccess('demo-1', 1, false);
    globalRouter.push('study');
  });
  await page.getByRole('tab', { name: '点播课' }).click();
  await page.getByRole('button', { name: 'Python 编程从零到项目实战 6节课' }).click();

  // Waits until the film of this lesson runs and is past the given second. With the default 0 it
  // has to have really begun.
  const playing = (lesson: number, second = 0) =>
    page.waitForFunction(
      ([id, from]) => {
        const film = document.querySelector('video');
        return film?.src.endsWith(`video=${id}`) && film.currentTime > from && !film.paused;
      },
      [lesson, second],
    );
  // Without a video the time goes to an empty object and nothing happens; the next wait for a
  // playing film would then fail.
  const seek = (second: number) =>
    page.evaluate((to) => Object.assign(document.querySelector('video') ?? {}, { currentTime: to }), second);
  await playing(14_005);

  await seek(20);
  await playing(14_005, 20);
  await press(page, '课程详情');
  await page.getByRole('button', { name: '返回' }).last().click();
  // Past 20 seconds again, so the way through the details has not sent the lesson back to its
  // start.
  await playing(14_005, 20);

  // Browsers cut a time beyond the end down to the end, so this finishes the lesson, and the next
  // one has to start by itself.
  await seek(1000);
  await playing(14_006);
  const marked = page.locator('[aria-pressed=true]');
  assert.match(await marked.innerText(), /做一个记账小程序/);
});

journey('a course is rated in a card, by finger and keyboard', async ({ page, school }) => {
  await page.goto('/');
  await logInAs(page, 1);
  await page.goto('/study_detail?course_id=5');
  await press(page, '写评价');
  await press(page, '5星');
  await page.getByRole('textbox', { name: '内容' }).click();
  await page.keyboard.type('讲得清楚');
  await press(page, '发布');
  await page.getByText('评论成功').waitFor();
  // If no such request was sent, there is nothing to match and the check fails.
  const sent = (await school.requests()).find(({ method, path }) => method === 'POST' && path.includes('comment'));
  assert.match(JSON.stringify(sent?.body), /讲得清楚/);
});

journey('a quick flick turns the calendar on, and back', async ({ page }) => {
  await page.goto('/study_calendar');
  const title = page.getByText(/^\d{4}年\d\d月$/);
  const first = await title.innerText();
  // Presses, moves and lets go without a pause: from 300 to 100 is a flick to the left and turns
  // to a later month.
  const flick = async (from: number, to: number) => {
    await page.mouse.move(from, 150);
    await page.mouse.down();
    await page.mouse.move(to, 150);
    await page.mouse.up();
  };
  await flick(300, 100);
  await page.getByText(first).waitFor({ state: 'detached' });
  // Year and month have fixed widths, so comparing the texts compares the time: 2024年12月 comes
  // before 2025年01月.
  assert(first < (await title.innerText()));
  await flick(100, 300);
  await page.getByText(first).waitFor();
});

journey('abroad the calendar shows the same lessons at the same hours', async ({ page }) => {
  const abroad = await newContext({ timezoneId: 'America/New_York' });
  // Both calendars are started before either is awaited, so they run side by side, each with a
  // login in its own context.
  const seen = [page, await abroad.newPage()].map(async (calendar) => {
    await calendar.goto('/home');
    await logInAs(calendar, 1);
    await calendar.goto('/study_calendar');
    const times = calendar.getByText(/\d\d:\d\d-\d\d:\d\d/);
    await times.first().waitFor();
    return [await times.allInnerTexts(), await calendar.getByText(/^\d{4}年\d\d月$/).innerText()];
  });
  const [here, there] = await Promise.all(seen);
  // Closed before the comparison, so that a difference does not leave it open.
  await abroad.close();
  assert.deepEqual(there, here);
});
