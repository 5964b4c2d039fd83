/*
 * Sends pictures through the app's upload page, in a plain browser and as an Android phone, and
 * checks that they arrive even after a broken request, while files that are pictures by name only
 * are refused before anything is sent.
 */
import assert from 'node:assert/strict';
import { choosePictures, journey, picture, seePicture } from './journey';

for (const phone of ['off', 'android'] as const) {
  journey(`pictures reach the school with the phone ${phone}, also after the line was cut`, async ({ page, host }) => {
    if (phone !== 'off') await host.use(phone);
    await page.goto('/upload_demo');
    await choosePictures(page, '从手机相册选择', picture('red'), picture('green'));
    await seePicture(page, 2);
    // Set once the first two pictures are through. It breaks off a single request, so the retry
    // reaches the school.
    await page.route('**/api/app/public/images', (route) => route.abort(), { times: 1 });
    await choosePictures(page, '拍照', picture('red'));
    const retry = page.getByRole('button', { name: '点击重试' });
    await retry.click();
    await seePicture(page, 3);
    await retry.waitFor({ state: 'detached' });
  });
}

journey('what no teacher could open is not sent, and its user hears what can be', async ({ page, school }) => {
  await page.goto('/upload_demo');
  const image = { name: 'IMG_1.jpg', mimeType: 'image/jpeg' };
  // Nothing, the start of a PDF and the start of a HEIC file, all named and typed as JPEG: their
  // content alone gives them away.
  for (const content of ['', '%PDF-1.7', '\0\0\0\x24ftypheic\0\0\0\0']) {
    await choosePictures(page, '从手机相册选择', picture('red'), { ...image, buffer: Buffer.from(content) });
    const refusal = page.getByRole('alert').filter({ hasText: '打不开“IMG_1.jpg”，请选择 JPG' });
    await refusal.waitFor();
    // The message must be gone before the next round, which would otherwise take it for its own.
    await refusal.waitFor({ state: 'detached' });
  }
  // This covers the red picture too, which was chosen along with each of them.
  assert(!(await school.requests()).some(({ path }) => path.endsWith('/public/images')));
});
