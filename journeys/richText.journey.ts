/*
 * Shows the school's texts, which stand in frames of their own, and checks their height, links,
 * pictures, forms and scripts. The frames are found by a piece of their srcdoc. One journey uses a
 * server that never answers, to see when the browser gives up a picture and when it asks again.
 */
import assert from 'node:assert/strict';
import { type EventEmitter, once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { findNewer } from '../scripts/oldestBrowsers';
import { journey } from './journey';
import { LIMIT, until } from './waiting';

/**
 * The first callback runs before a frame is painted, so the second one means that a frame has
 * passed in between.
 */
const drawn = () => new Promise((done) => requestAnimationFrame(() => requestAnimationFrame(done)));

journey('texts of the school show whole, run nothing, and open their pictures', async ({ page }) => {
  await page.goto('/rich_text');
  const text = (part: string) => page.locator('iframe[title=图文]').and(page.locator(`[srcdoc*="${part}"]`));
  // The page itself follows a link, also one in a drawing: a text never shows another page.
  await text('xlink').contentFrame().locator('rect').click();
  await page.waitForURL('**/demo/chat');
  await page.goto('/rich_text');
  const pictures = text('news/campus');
  await pictures.contentFrame().locator('img').last().waitFor();
  await text('<math').contentFrame().locator('svg').last().waitFor();
  for (const frame of await page.locator('iframe[title=图文]').elementHandles()) {
    const content = await frame.contentFrame();
    // A text wider than its frame gives false, which equals no height, so the check goes on until
    // the text fits across and its frame is exactly as high as its content.
    await until(async () => {
      const height = await content?.evaluate(
        () => document.body.scrollWidth <= innerWidth && document.body.scrollHeight,
      );
      return height === (await frame.evaluate((element) => (element as HTMLElement).clientHeight));
    });
  }
  await text('考场规则').contentFrame().getByText('第 6 条').click();
  await text('refresh').contentFrame().getByText('这段文字带有脚本，不会运行。').waitFor();
  await text('没有写完').contentFrame().getByText('后面的内容丢失了').waitFor();

  // Phones take them to their web views as they are, however old those may be.
  for (const frame of await page.locator('iframe').all()) {
    // The s flag lets the script span several lines. A frame without a script leaves undefined
    // here and fails the next check.
    const [, script] = /<script nonce[^>]*>(.*?)<\/script>/s.exec((await frame.getAttribute('srcdoc')) ?? '') ?? [];
    assert(script);
    // Undefined means that nothing newer than ES2019 was found.
    assert.equal(await findNewer(script, { target: 'es2019' }), undefined);
  }

  const height = await pictures.evaluate((frame) => frame.clientHeight);
  // Sent by the page itself and not by a text, so it must change no height; the last line of this
  // journey compares.
  await page.evaluate(() => window.postMessage('{"type":"setHeight","height":5000}'));
  // Until the browser has drawn a text that comes into sight, it gives a press on it to the page around.
  const last = pictures.contentFrame().locator('img').last();
  for (const place of [pictures, last]) {
    await place.scrollIntoViewIfNeeded();
    await last.evaluate(drawn);
  }
  await last.click();
  await page.getByRole('button', { name: '图片 2/2' }).waitFor();
  await page.keyboard.press('ArrowLeft');
  await page.getByRole('button', { name: '图片 1/2' }).click();
  await pictures.contentFrame().locator('img').last().waitFor();
  assert.equal(await pictures.evaluate((frame) => frame.clientHeight), height);
});

journey('pictures on their way to a text that is covered leave the line to the next page', async ({ page, school }) => {
  // Answers nothing.
  const photos = createServer().listen(0).unref();
  // Rejects after LIMIT, so an event that never comes fails the journey instead of hanging it.
  const next = (source: EventEmitter, event: string) => once(source, event, { signal: AbortSignal.timeout(LIMIT) });
  const asked = next(photos, 'request');
  const html = `<p><img src="http://localhost:${(photos.address() as AddressInfo).port}"></p>`;
  const about_us = { code: 200, msg: '', data: { about_us: { about_us: html } } };
  await school.next({ path: 'api/app/config/about_us', body: about_us });
  // The unanswered picture can hold back the load event, for which goto would otherwise wait.
  await page.goto('/about_us', { waitUntil: 'commit' });
  // A request event carries the request and its response; the response closes when the browser
  // drops the connection.
  const [, answer] = await asked;
  const stopped = next(answer, 'close');
  await page.evaluate("globalRouter.push('courseSearch')");
  await stopped;
  // Listening starts before the way back, which must ask for the picture a second time.
  const askedAgain = next(photos, 'request');
  await page.goBack();
  await askedAgain;
});

journey('what scrolls within a text shows whole on Android', async ({ page, host }) => {
  await host.use('android');
  await page.goto('/rich_text');
  const text = page.frameLocator('[srcdoc*="考场规则"]');
  // How many pixels of the content lie beyond the box; 0 means that it shows whole.
  const hidden = (box: Element) => box.scrollHeight - box.clientHeight;
  await until(async () => (await text.locator('ul').evaluate(hidden)) === 0);
  assert.equal(await text.locator('div').evaluate(hidden), 20);
});

journey(
  'a page that the school has written plays films, and sends its forms, but gives them no login',
  async ({ page }) => {
    await page.goto('/custom/3');
    const film = page.locator('iframe[title=校区视频]');
    await film.contentFrame().locator('video').waitFor();
    // The box is null while the film is not visible, and that ends the journey here.
    const { width, height } = (await film.boundingBox()) ?? assert.fail();
    // At sixteen to nine, a width of 375 gives 210.94, hence the rounding to 211.
    assert.deepEqual([width, Math.round(height)], [375, 211]);
    const text = (part: string) => page.locator(`iframe[srcdoc*="${part}"]`).contentFrame();
    await text('<form').getByRole('textbox', { name: '姓名' }).fill('林晓雨');
    // The form answers in a new window, so the wait for it comes before the press.
    const answer = page.waitForEvent('popup');
    await text('<form').getByRole('button', { name: '预约参观' }).click();
    await (await answer).waitForURL(/demo\/chat\?name=/);
    // A page of the app's own origin would find the login.
    await text('/demo/room').getByRole('link', { name: '打开嵌入的内容' }).click();
    await page.waitForURL('**/demo/room');
  },
);
