import { choosePictures, journey, picture, seePicture } from './journey';

for (const phone of ['off', 'android'] as const) {
  journey(`pictures reach the school with the phone ${phone}, also after the line was cut`, async ({ page, host }) => {
    if (phone !== 'off') await host.use(phone);
    await page.goto('/upload_demo');
    await choosePictures(page, '从手机相册选择', picture('red'), picture('green'));
    await seePicture(page, 2);
    await page.route('**/api/app/public/images', (route) => route.abort(), { times: 1 });
    await choosePictures(page, '拍照', picture('red'));
    const retry = page.getByRole('button', { name: '点击重试' });
    await retry.click();
    await seePicture(page, 3);
    await retry.waitFor({ state: 'detached' });
  });
}
