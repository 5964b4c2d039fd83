/*
 * Checks that homework reaches the school without a press on a button for it: at the deadline,
 * after the line was gone at the deadline, and when the page is hidden. The school's clock and the
 * browser's are separate, and the journeys move them one by one.
 */
import { journey, logInAs, press, type } from './journey';
import { hear } from './waiting';

journey('a homework is handed in by itself at its deadline, and the list knows it', async ({ page, school }) => {
  await page.goto('/');
  await logInAs(page, 1);
  await page.goto('/homework');
  await page.getByRole('tab', { name: '待提交(4)' }).waitFor();
  await page.getByText('变量与循环 · 编程练习').click();
  await press(page, '立即答题');
  await page.getByText(/只剩2\d分钟/).waitFor();
  await press(page, '确定');
  // Moves the school's time alone; the browser's clock goes on as before.
  await school.clock(new Date(Date.now() + 24 * 60_000));
  await page.getByRole('radio').first().click();
  await hear(page, '系统已为您自动提交作业');
  await page.getByText('完成率：10%').waitFor();

  await page.goBack();
  await page.goBack();
  await page.getByRole('tab', { name: '待提交(3)' }).waitFor();
});

journey(
  'a homework whose end finds no line is handed in once that is back, also after a reload',
  async ({ page, school }) => {
    await page.goto('/');
    await logInAs(page, 1);
    // Comes before the answer page opens, so that the page's timers follow the clock that is wound
    // on below.
    await page.clock.install();
    await page.goto('/answer?id=9003');
    await press(page, '确定');
    await school.clock(new Date(Date.now() + 14 * 60_000));
    await page.getByRole('radio').first().click();
    await page.getByText('2/10').waitFor();
    await page.context().setOffline(true);
    // Ten minutes after the 14 at the school make 24, as many as in the journey above, but now
    // nothing can be sent.
    await page.clock.fastForward(10 * 60_000);
    await page.getByText('网络恢复后会自动交卷').waitFor();

    await page.context().setOffline(false);
    // Listens before the next page opens, since that is when the homework goes out.
    const arrival = page.waitForResponse('**/homework/storeReport');
    await page.goto('/homework');
    await arrival;
    await page.getByRole('tab', { name: '待提交(3)' }).waitFor();
  },
);

journey('what was written last reaches the school when the phone is put away', async ({ page }) => {
  await page.goto('/');
  await logInAs(page, 1);
  await page.goto('/answer?id=9003');
  await press(page, '确定');
  await press(page, '答题卡');
  await press(page, '第10题 未作答');
  await type(page, '答案', '最后一刻');
  const arrival = page.waitForResponse('**/homework/storeQuestion');
  await page.evaluate(() => {
    // The property is read-only, so one of the document's own covers it. It must be there before
    // the event, as listeners look it up when they are called.
    Object.defineProperty(document, 'visibilityState', { value: 'hidden' });
    document.dispatchEvent(new Event('visibilitychange'));
  });
  await arrival;
});
