import assert from 'node:assert/strict';
import { journey } from './journey';

journey('texts of the school show whole, run nothing, and open their pictures', async ({ page }) => {
  await page.goto('/rich_text');
  const text = (part: string) => page.locator('iframe[title=图文]').and(page.locator(`[srcdoc*="${part}"]`));
  const pictures = text('news/campus');
  await pictures.contentFrame().locator('img').last().waitFor();
  await text('<math').contentFrame().locator('svg').last().waitFor();
  for (const frame of await page.locator('iframe[title=图文]').elementHandles()) {
    const content = await frame.contentFrame();
    const isWhole = async () => {
      const height = await content?.evaluate(() => document.documentElement.offsetHeight);
      return height === (await frame.evaluate((element) => (element as HTMLElement).clientHeight));
    };
    for (let tries = 0; !(await isWhole()); tries++) {
      assert(tries < 200, 'A text is cut off');
      await page.waitForTimeout(50);
    }
  }
  await text('refresh').contentFrame().getByText('这段文字带有脚本，不会运行。').waitFor();
  await text('没有写完').contentFrame().getByText('后面的内容丢失了').waitFor();

  const height = await pictures.evaluate((frame) => frame.clientHeight);
  await page.evaluate(() => window.postMessage('{"type":"setHeight","height":5000}'));
  await pictures.contentFrame().locator('img').last().click();
  await page.getByRole('button', { name: '图片 2/2' }).waitFor();
  await page.keyboard.press('ArrowLeft');
  await page.getByRole('button', { name: '图片 1/2' }).click();
  await pictures.contentFrame().locator('img').last().waitFor();
  assert.equal(await pictures.evaluate((frame) => frame.clientHeight), height);
});
