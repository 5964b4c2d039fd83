import { button, journey, press, seeHome, type } from './journey';

journey('a student evaluates a lesson, and asks the teacher about the next one', async ({ page }) => {
  await page.goto('/');
  await seeHome(page);
  await page.evaluate(() => {
    const { globalRouter, globalStore } = globalThis as any;
    globalStore.accountStore.loginSuccess('demo-1', 1, false);
    globalRouter.push('schedule');
  });

  await page.getByRole('tab', { name: '一对多' }).click();
  // The one that is just over, below two to come.
  await button(page, '更多').nth(2).click();
  await page.getByRole('menuitem', { name: '评价课次' }).click();
  await type(page, '课次评价', '受力分析讲得很清楚');
  await press(page, '提交评价');

  await page.getByRole('tab', { name: '一对一' }).click();
  await press(page, '沟通记录 有新消息');
  await page.getByText('可以。请先看一下这份清单').waitFor();
  await press(page, '发起沟通');
  await type(page, '沟通内容', '选好了三个话题');
  await press(page, '发布');
  await button(page, '删除').nth(1).click();
  await press(page, '确定');
  await page.getByText('选好了三个话题').waitFor({ state: 'detached' });
});
