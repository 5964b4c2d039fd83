/*
 * Drives pages by keyboard and checks where the focus lands, what is announced and what the
 * phone's keyboard covers. `keys` sends the presses, `hasFocus` waits for their effect, and `walk`
 * gathers a run of Tab stops to compare with a list. The steps of a journey build on each other:
 * the focus that one step gives back is where the next begins. Several screens are opened through
 * the page's own globals, such as `globalRouter`, so that they come up without a new load.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { button, journey, logInAs, press, seeHome, type } from './journey';
import { hear, pass, stopTime, until } from './waiting';

/**
 * Each press is awaited before the next, so their order is kept. A name may also be a single
 * character, which is how the captcha's text gets typed.
 */
const keys = async (page: Page, ...names: string[]) => {
  for (const name of names) await page.keyboard.press(name);
};

/** The names of what has the focus after each of so many Tab keys. */
async function walk(page: Page, steps: number) {
  const names = [];
  for (let step = 0; step < steps; step++) {
    await page.keyboard.press('Tab');
    // `||` passes over an empty label as well as a missing one, and takes the text instead. With
    // nothing in focus the active element is the body, so its whole text would land in the list.
    names.push(await page.evaluate(() => document.activeElement?.ariaLabel || document.activeElement?.textContent));
  }
  return names;
}

/** The keys that end a Chinese word, as browsers tell of them: Safari has ended it by then. */
const endWord = (page: Page) =>
  page.evaluate(() => {
    // Four events in all: Escape and Enter, once marked by `isComposing` and once by the key code
    // alone. They bubble, so listeners further up hear them too. None may close or confirm
    // anything, which is why the callers check afterwards that the dialog still answers to keys.
    for (const word of [{ isComposing: true }, { keyCode: 229 }])
      for (const key of ['Escape', 'Enter'])
        document.activeElement?.dispatchEvent(new KeyboardEvent('keydown', { key, ...word, bubbles: true }));
  });

/**
 * Waits instead of asserting at once, as the focus may move a moment after the key. The name has
 * to equal the whole label or the whole text; a part of it is not enough. It is handed over as an
 * argument because the function runs in the page and can't see this scope.
 */
const hasFocus = (page: Page, name: string) =>
  page.waitForFunction(
    (wanted) => [document.activeElement?.ariaLabel, document.activeElement?.textContent].includes(wanted),
    name,
  );

journey('what covers a page holds the keyboard, and gives it back', async ({ page }) => {
  await page.goto('/');
  await button(page, '在线客服').press('Enter');
  // Four steps for three stops: the second 关闭 shows that Tab turns round inside the sheet and
  // doesn't reach the page below.
  assert.deepEqual(await walk(page, 4), ['关闭', '售前咨询', '售后咨询', '关闭']);
  await endWord(page);
  await hasFocus(page, '关闭');
  await keys(page, 'Escape');
  await hasFocus(page, '在线客服');

  await page.evaluate("void showConfirm({ message: '退出登录？', onConfirm: () => void showAlert('已退出') })");
  const text = await page.getByRole('dialog', { name: '提示' }).getAttribute('aria-describedby');
  // An attribute selector takes any id as it stands, also one whose characters `#` would need
  // escaped.
  assert.equal(await page.locator(`[id="${text}"]`).textContent(), '退出登录？');
  await endWord(page);
  // Escape leaves this question open: had it closed, the two Tab presses could not end on 取消
  // below. Back and forth again also shows that the focus stays inside.
  await keys(page, 'Escape', 'Shift+Tab', 'Tab');
  await hasFocus(page, '取消');
  // One step back from 取消 lies the button that confirms, so Enter runs `onConfirm`, which opens
  // the alert.
  await keys(page, 'Shift+Tab', 'Enter');
  await page.getByText('已退出').waitFor();
  await hasFocus(page, '提示');
  await keys(page, 'Enter');
  // The alert was opened out of a dialog that is gone by now, so the focus has to find its way
  // past both to the button that had it before them.
  await hasFocus(page, '在线客服');

  // Its page leaves: it still has a name while it fades out, for which time stands still here.
  await page.evaluate("globalRouter.push('aboutUs')");
  await page.waitForURL('**/about_us');
  // The fade has to play for this part, so motion is allowed here and reduced again once the name
  // has been read.
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  await stopTime(page);
  await page.evaluate("void showModal('限时活动')");
  // This keeps hold of the one element, where a locator would search again each time it is used.
  // `attached` asks only that it is in the document, not that it can be seen yet.
  const leaving = await page.waitForSelector('[role=dialog]:has-text("限时活动")', { state: 'attached' });
  await page.evaluate('globalRouter.popToTop()');
  assert.equal(await leaving.getAttribute('aria-label'), '弹窗');
  await page.clock.resume();
  await page.emulateMedia({ reducedMotion: 'reduce' });

  await page.goto('/dropdown');
  await button(page, 'test2').press('Enter');
  await hasFocus(page, '弹窗');
  // Two entries and three steps: the third comes round to `test`, so that is the one Enter
  // chooses.
  assert.deepEqual(await walk(page, 3), ['test', 'test2', 'test']);
  await keys(page, 'Enter');
  await hasFocus(page, 'test');
  // The menu takes a quicker press for the second of a double tap.
  await pass(page, 310);
  await press(page, '筛选');
  await page.getByText('重置').waitFor();
  await keys(page, 'Escape');
  await page.getByText('重置').waitFor({ state: 'detached' });
  await hasFocus(page, '筛选');
});

journey('a picture captcha is typed and sent without a mouse', async ({ page, school }) => {
  await page.goto('/campus?source=select');
  await press(page, '[南山区]科技园校区');
  await page.goto('/login');
  await type(page, '手机号', '13800000001');
  // The wait starts before the press, or a quick answer could pass unnoticed.
  const reply = page.waitForResponse('**/api/app/captcha');
  await button(page, '获取验证码').press('Enter');
  const { key } = (await (await reply).json()).data;
  // The demo server gives away the text that belongs to a picture's key, so nothing has to be read
  // off the image.
  const { text } = await (await page.request.get(`/demo/captcha?key=${key}`)).json();
  await page.getByRole('dialog').getByRole('textbox').focus();
  // Spreading the text gives one press per character, and the Enter after them sends the form.
  await keys(page, ...text, 'Enter');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  assert.match(await school.sms('13800000001'), /^\d+$/);
});

journey(
  'by ear and by keys: what opens and is found, the last turn of a wheel, and what else takes a long press',
  async ({ page }) => {
    await page.goto('/');
    await seeHome(page);
    await logInAs(page, 1);
    await page.evaluate("globalRouter.push('courseSearch')");
    await hear(page, '课程搜索');
    await page.getByRole('textbox').fill('雅思');
    await keys(page, 'Enter');
    await hear(page, '已找到结果');
    await page.getByRole('textbox').fill('没有这样的课');
    await keys(page, 'Enter');
    await hear(page, '没有找到结果');

    await page.evaluate("globalRouter.push('personalInformation')");
    await button(page, '性别 女').press('Enter');
    await page.getByRole('slider').focus();
    // One ArrowDown turns the wheel by one entry, from 女 to 保密. Enter follows at once, so the
    // choice must already count that last turn.
    await keys(page, 'ArrowDown', 'Enter');
    await button(page, '性别 保密').waitFor();

    await page.evaluate("globalRouter.push('study')");
    const course = page.getByRole('button', { name: 'Python 编程从零到项目实战' });
    await page.getByRole('tab', { name: '点播课' }).click();
    // The keyboard's menu key stands in for the long press that opens the row's actions.
    await course.press('ContextMenu');
    await button(page, '取消置顶').press('Enter');
    await course.getByText('已置顶').waitFor({ state: 'detached' });
    // The row stands while its list loads again.
    assert(await course.evaluate((row) => row === document.activeElement));
  },
);

/** By how much the phone's keyboard covers a field, or what is open over the page. */
const covered = (page: Page, selector: string) =>
  page.evaluate((wanted) => {
    // The field's lower edge less the keyboard's upper edge, in pixels: 380 against 400 gives -20,
    // which is clear, and 420 gives 20, which is covered. If either is missing the result is NaN,
    // which fails `<= 0` and `>= 0` alike, so a wait goes on and an assertion fails.
    const [place, keyboard] = [wanted, '#phone-keyboard'].map((name) => document.querySelector(name));
    return Number(place?.getBoundingClientRect().bottom) - Number(keyboard?.getBoundingClientRect().top);
  }, selector);

for (const platform of ['ios', 'android'] as const) {
  journey(`on ${platform} what is written stays above the phone's keyboard`, async ({ page, host }) => {
    await host.use(platform);
    await page.setViewportSize({ width: 375, height: 600 });
    await page.goto('/');
    await seeHome(page);
    // Logging in and opening the form happen in one script through the app's store, without the
    // login page.
    await page.evaluate("globalStore.accountStore.loginSuccess('demo-1', 1, false); globalRouter.push('addressEdit')");
    await page.getByRole('textbox').last().click();
    await page.locator('#phone-keyboard').waitFor();
    await until(async () => (await covered(page, ':focus')) <= 0);

    await press(page, '收起键盘');
    await page.evaluate("globalRouter.push('schedule')");
    await page.getByRole('tab', { name: '一对一' }).click();
    await press(page, '沟通记录 有新消息');
    await press(page, '发起沟通');
    await page.getByRole('textbox', { name: '沟通内容' }).click();
    await page.locator('#phone-keyboard').waitFor();
    await until(async () => (await covered(page, ':focus')) <= 0);
    // This sheet goes out of the way by itself, and must not do so twice.
    await pass(page, 300);
    // Zero or more means that the sheet still reaches down to the keyboard. Lifted twice, it would
    // hang above it with a gap, and the number would be negative.
    assert((await covered(page, '[role=dialog]')) >= 0);
  });
}
