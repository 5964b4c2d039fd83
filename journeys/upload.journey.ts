import type { Page } from 'playwright-core';
import { journey, press } from './journey';

const picture = (color: string) => ({
  name: `${color}.svg`,
  mimeType: 'image/svg+xml',
  buffer: Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg"><rect width="9" height="9" fill="${color}"/></svg>`),
});

async function choose(page: Page, from: string, ...files: ReturnType<typeof picture>[]) {
  await page.getByRole('button', { name: '添加图片' }).click();
  const chooser = page.waitForEvent('filechooser');
  await press(page, from);
  await (await chooser).setFiles(files);
}

const seePicture = (page: Page, number: number) =>
  page.waitForFunction(
    (index) => document.querySelectorAll<HTMLImageElement>('[aria-label="查看图片"] img')[index]?.naturalWidth > 0,
    number - 1,
  );

for (const phone of ['off', 'android'] as const) {
  journey(`pictures reach the school with the phone ${phone}, also after the line was cut`, async ({ page, host }) => {
    if (phone !== 'off') await host.use(phone);
    await page.goto('/upload_demo');
    await choose(page, '从手机相册选择', picture('red'), picture('green'));
    await seePicture(page, 2);
    await page.route('**/api/app/public/images', (route) => route.abort(), { times: 1 });
    await choose(page, '拍照', picture('red'));
    const retry = page.getByRole('button', { name: '点击重试' });
    await retry.click();
    await seePicture(page, 3);
    await retry.waitFor({ state: 'detached' });
  });
}
