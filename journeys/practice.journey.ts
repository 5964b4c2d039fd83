/*
 * Answers practice questions while saving fails, in two tabs, and by keyboard. Failed saves are
 * made by aborting the request in the browser, so they never reach the school, and its list of
 * requests shows just what arrived and in which order.
 */
import assert from 'node:assert/strict';
import { button, journey, logInAs, press } from './journey';
import { hear, pass } from './waiting';

const SAVE = '**/practice/storeQuestion';

journey('an answer given without a line arrives when the app opens again', async ({ page, school }) => {
  await page.goto('/');
  await logInAs(page, 1);
  await page.goto('/practise_special?id=132');
  await page.getByRole('radio').first().click();
  await page.getByText(/^2\/\d+$/).waitFor();
  // The first answer has been saved by now; from here on saves fail as they would without a
  // network.
  await page.route(SAVE, (route) => route.abort());
  await page.getByRole('radio', { name: 'B' }).click();
  await hear(page, '网络');
  await page.getByText(/^2\/\d+$/).waitFor();

  await page.unroute(SAVE);
  // The app may send the kept answer as soon as it opens, so the wait has to be there before the
  // page loads.
  const arrival = page.waitForResponse(SAVE);
  await page.goto('/');
  await arrival;
  // Whoever opens the app anew before it has noted that would see the answer sent again.
  await page.waitForFunction(() => localStorage.getItem('unsent_answers') === '{}');
  await page.goto('/practise_record');
  await page.getByRole('tab', { name: '专项练习' }).click();
  await page.getByRole('button', { name: /文学常识.*继续练习/ }).click();
  // The practice goes on at the third question, so both answers count.
  await page.getByText(/^3\/\d+$/).waitFor();
  await press(page, '交卷');
  await press(page, '确定');
  await button(page, '重新练习').waitFor();
  const answers = (await school.requests()).filter(({ path }) => path.endsWith('storeQuestion'));
  // Each answer arrived once: 1 for the first choice, 2 for B.
  assert.deepEqual(
    answers.map(({ body }) => JSON.parse(String(body)).user_answer),
    ['1', '2'],
  );
});

journey('an answer that another tab has changed is not replaced by the older one', async ({ page, school }) => {
  await page.goto('/');
  await logInAs(page, 1);
  await page.goto('/practise_special?id=132');
  // This blocks the first tab alone; the one opened below shares its storage but can save.
  await page.route(SAVE, (route) => route.abort());
  await page.getByRole('radio', { name: 'A' }).click();
  await hear(page, '网络');
  const other = await page.context().newPage();
  const arrival = other.waitForResponse(SAVE);
  await other.goto(page.url());
  // The other tab has sent the A that the first one could not, and now changes it to B.
  await arrival;
  await press(other, '上一题');
  await other.getByText(/^1\/\d+$/).waitFor();
  const change = other.waitForResponse(SAVE);
  await other.getByRole('radio', { name: 'B' }).click();
  await change;

  await page.unroute(SAVE);
  // Browsers send this event when a tab comes back into view, which gives the first tab an
  // occasion to send its old A.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  // Nothing on the page tells that no request went out, so some time has to pass before they are
  // counted.
  await pass(page, 500);
  const answers = (await school.requests()).filter(({ path }) => path.endsWith('storeQuestion'));
  assert.deepEqual(
    answers.map(({ body }) => JSON.parse(String(body)).user_answer),
    ['1', '2'],
  );
});

journey(
  'questions are answered by ear and by keys, and no second press answers one that nobody has heard',
  async ({ page }) => {
    await page.goto('/');
    await logInAs(page, 1);
    await page.goto('/practise_special?id=212');
    const hasFocus = (name: string) =>
      page.waitForFunction((wanted) => document.activeElement?.ariaLabel?.startsWith(wanted), name);
    // Its answers are formulas.
    await page.getByRole('radio', { name: 'D 1/2', exact: true }).press('Enter');
    await hasFocus('第2题 lim');
    // The focus has moved from the answer to the next question, so a second Enter falls on the
    // question and must leave it in front.
    await page.keyboard.press('Enter');
    await pass(page, 300);
    await hasFocus('第2题 lim');
    await button(page, '下一题').press('Enter');
    await hear(page, '第3题 单选');
    // Who moves on by this button keeps the focus on it, while answering moves it to the question.
    assert.equal(await button(page, '下一题').evaluate((element) => element === document.activeElement), true);

    await button(page, '答题卡').press('Enter');
    await hasFocus('答题卡');
    // Still unanswered, so the second Enter has counted for nothing.
    await button(page, '第2题 未作答').waitFor();
    await button(page, '第1题 已答').press('Enter');
    await hasFocus('第1题 lim');
  },
);
