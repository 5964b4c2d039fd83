/*
 * Downloads two posters from the share page and tells them apart by the colour of one pixel. That
 * pixel lies where the page draws its closing button, so it also shows that the button has stayed
 * out of the picture.
 */
import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import type { Page } from 'playwright-core';
import { journey, press, seeHome } from './journey';
import { seeAt } from './waiting';

/** Shares the poster in front, and gives the colour of the picture where the page shows the button that closes it. */
async function share(page: Page) {
  const download = page.waitForEvent('download');
  await press(page, '微信好友');
  const poster = readFileSync(await (await download).path(), 'base64');
  // The picture is decoded in the page, which has a canvas, and travels there as base64 because
  // arguments have to be serialised.
  return page.evaluate(async (base64) => {
    const picture = await createImageBitmap(await (await fetch(`data:image/png;base64,${base64}`)).blob());
    const canvas = new OffscreenCanvas(picture.width, picture.height).getContext('2d');
    canvas?.drawImage(picture, 0, 0);
    // One pixel, 42 in from the right and 42 down. Without a canvas the zeros fail both checks of
    // colour.
    const [red = 0, green = 0, blue = 0] = canvas?.getImageData(picture.width - 42, 42, 1, 1).data ?? [];
    return { red, green, blue };
  }, poster);
}

journey('a browser downloads the poster in front, without the buttons on it', async ({ page }) => {
  await page.goto('/');
  await seeHome(page);
  await page.evaluate(() => {
    const link = { shareUrl: 'https://school.example/course_detail?id=5', shareTitle: '高等数学' };
    (globalThis as any).globalRouter.push('share', link);
  });
  const title = page.getByText('高等数学', { exact: true });
  const spot = await title.first().boundingBox();
  const first = await share(page);
  assert(first.red > 200 && first.green < 100 && first.blue < 100, JSON.stringify(first));

  await page.mouse.move(180, 300);
  await page.mouse.wheel(345, 0);
  // The second poster is in front once its title stands where the first one's stood.
  await seeAt(title.nth(1), spot);
  const second = await share(page);
  assert(second.blue > 190 && second.red < 110, JSON.stringify(second));
});
