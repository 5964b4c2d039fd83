import assert from 'node:assert/strict';
import { journey, press, type } from './journey';

journey('goods are followed on their way, received and rated', async ({ page, school }) => {
  await page.goto('/');
  await page.evaluate(() => (globalThis as any).globalStore.accountStore.loginSuccess('demo-1', 1, false));
  await page.goto('/order_list?order_type=4');
  await page.getByText('四级词汇 30 天').click();
  await press(page, '查看物流');
  await page.getByText('快件已签收，感谢使用').waitFor();
  await page.goBack();

  await press(page, '确认收货');
  await press(page, '确定');
  await press(page, '去评价');
  await type(page, '评价内容', '词根讲得很清楚');
  await press(page, '发布');
  await page.getByText('已评价', { exact: true }).first().waitFor();
  const sent = (await school.requests()).filter(({ path }) => /confirm|comment/.test(path));
  assert.equal(sent.length, 2);
});
