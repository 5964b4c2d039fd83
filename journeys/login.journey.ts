/*
 * Goes through the ways to log in, by password, by code and with WeChat, and what becomes of the
 * pages around the login form. `isLoggedIn` presses the last button and proves the login by the
 * token that the next request carries. Elsewhere the journeys read what the school received,
 * through `school.requests`, or what the browser's history does. Init scripts and the host's
 * platform are set before the page loads, because the app may look at them as it starts.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journey, logIn, newContext, openTab, press, seeHome, type } from './journey';
import { hear } from './waiting';

/** The app asks for the user's data as soon as it knows who that is, and leaves the form. */
async function isLoggedIn(page: Page, button: string, token: string) {
  // The listener comes before the press, since the request may go out at once.
  const question = page.waitForRequest('**/api/app/userInfo*');
  await press(page, button);
  assert.equal((await question).headers().authorization, `Bearer ${token}`);
  await page.getByPlaceholder('请输入手机号').waitFor({ state: 'detached' });
}

journey('a student logs in by password, having agreed', async ({ page }) => {
  await page.goto('/login');
  await press(page, '密码登录');
  await page.getByRole('textbox', { name: '请输入手机号' }).focus();
  // As phones copy it. Unlike `fill`, this stops where a user's paste does.
  await page.keyboard.insertText('+86 138 0000 0001');
  await type(page, '请输入密码', 'study123');
  await press(page, '登录');
  // The first press comes before the box is ticked and must only bring this message; the same
  // button works once the student has agreed.
  await hear(page, '请同意并勾选《服务协议》和《隐私政策》');
  await page.getByRole('checkbox').click();
  await isLoggedIn(page, '登录', 'demo-1');
});

journey('what loads while the keyboard covers half of a small phone has its usual size', async () => {
  const userAgent =
    'Mozilla/5.0 (iPhone; CPU iPhone OS 17_5 like Mac OS X) AppleWebKit/605.1.15 Mobile/15E148 Safari/604.1';
  // The user agent and the size are fixed when a context is made, so this journey needs its own,
  // and closes it at the end.
  const context = await newContext({ userAgent, viewport: { width: 375, height: 553 } });
  const page = await context.newPage();
  await page.addInitScript(() => {
    // The time until which the keyboard counts as open. Zero means closed, infinity means open for
    // as long as an input has the focus, and after `focusout` it stays open for 300 ms, as if it
    // were sliding away.
    let closes = 0;
    Object.defineProperty(visualViewport, 'height', {
      get() {
        return Date.now() < closes ? 293 : 553;
      },
    });
    addEventListener('focusin', ({ target }) => {
      // Going from one input to the next first sets the 300 ms and then infinity again, so the
      // keyboard stays. Focus on anything other than an input leaves the time as it was.
      closes = target instanceof HTMLInputElement ? Number.POSITIVE_INFINITY : closes;
      visualViewport?.dispatchEvent(new Event('resize'));
    });
    addEventListener('focusout', () => {
      closes = Date.now() + 300;
      setTimeout(() => visualViewport?.dispatchEvent(new Event('resize')), 300);
    });
  });
  await page.goto('/login');
  await logIn(page);
  const label = page.getByText('我的课程', { exact: true }).first();
  // The page after the login loads while the height may still read 293 instead of 553. A size
  // worked out from that height and kept would show in this label.
  assert.equal(await label.evaluate((text) => getComputedStyle(text).fontSize), '12px');
  await context.close();
});

journey('a new student registers with a school and reads the initial password', async ({ page, school }) => {
  const mobile = '13900000000';
  await page.goto('/login');
  await page.getByRole('checkbox').click();
  await type(page, '请输入手机号', mobile);
  await press(page, '获取验证码');
  // The countdown is the sign that the code was sent; only then is there a message for
  // `school.sms` to read.
  await page.getByText('秒后可重新获取').waitFor();
  await type(page, '请输入验证码', await school.sms(mobile));
  await press(page, '登录/注册');

  await page.getByText('科技园校区').click();
  await press(page, '确定');
  await page.getByText('xy000000').waitFor();
  await isLoggedIn(page, '确定', 'demo-5');
  // There may be several login requests, so the last one counts. Its header has to name the campus
  // that was picked in the dialog.
  const login = (await school.requests()).findLast(({ path }) => path === '/api/app/login');
  assert.equal(login?.headers.schoolid, '2');
});

journey("a WeChat account that the school doesn't know gets a mobile number", async ({ page, host, school }) => {
  const mobile = '13800000002';
  await host.use('ios');
  await page.goto('/login');
  await press(page, '微信登录');
  await page.getByRole('heading', { name: '绑定手机号' }).waitFor();
  await type(page, '请输入手机号', mobile);
  await press(page, '获取验证码');
  await page.getByText('秒后可重新获取').waitFor();
  await type(page, '请输入验证码', await school.sms(mobile));
  await isLoggedIn(page, '确定', 'demo-2');
  const binding = (await school.requests()).findLast(({ path }) => path === '/api/app/login');
  // The server finds every phone's account under Apple's names.
  const { openid, apple_openid, access_token, jwt_token } = JSON.parse(String(binding?.body));
  assert.deepEqual([openid, apple_openid, access_token, jwt_token], ['demo', 'demo', 'demo', 'demo']);
});

journey("in WeChat's browser its answer counts once, and only when it was asked for", async ({ page, school }) => {
  // An empty array makes `flatMap` leave out other requests. A login without a code still adds
  // `undefined`, so the comparison below would notice it.
  const codes = async () =>
    (await school.requests()).flatMap(({ path, body }) =>
      path === '/api/app/login' ? JSON.parse(String(body)).code : [],
    );
  await page.addInitScript(() => Object.defineProperty(navigator, 'userAgent', { value: 'MicroMessenger' }));
  // Nobody on this page asked WeChat for this code. It has to vanish from the address, and the
  // check of `codes` below shows that it never reached the school.
  await page.goto('/login?code=stolen&state=1');
  await page.waitForURL('/login');
  await page.getByRole('checkbox').click();
  await press(page, '微信登录');
  await page.waitForURL('/bind_mobile?type=10');
  assert.deepEqual(await codes(), ['demo']);

  // The account is kept nowhere: a reload begins again.
  await page.reload();
  await page.waitForURL('/login');
  await page.getByRole('checkbox').waitFor();
});

journey('a school that wants a captcha sends codes also after a start whose settings failed', async (actors) => {
  const { page, school } = actors;
  const chosen = { currentSchool: { id: 2, school: '科技园校区', type: 'school' } };
  // Runs before the app's own scripts, so the app starts with a campus already chosen. The record
  // is passed as an argument because the script runs in the page.
  await page.addInitScript((record) => localStorage.setItem('currentSchool', JSON.stringify(record)), chosen);
  // The settings would say that a captcha is wanted. Without them the app has to learn it when the
  // code is asked for.
  await school.next({ path: 'api/app/config/*', status: 500 });
  await page.goto('/login');
  await type(page, '请输入手机号', '13800000001');
  const picture = page.waitForResponse('**/api/app/captcha');
  await press(page, '获取验证码');
  const { key } = (await (await picture).json()).data;
  const { text } = await (await page.request.get(`/demo/captcha?key=${key}`)).json();
  await type(page, '请输入图形验证码', text);
  await press(page, '确定');
  await page.getByText('秒后可重新获取').waitFor();
});

journey(
  'a page that a push message opens above the login page leads back there, and is there afterwards',
  async (actors) => {
    const { page, host } = actors;
    const field = page.getByPlaceholder('请输入手机号');
    await host.use('ios');
    // A link that starts the app: its page lies above the main page, which hears the phone.
    await page.goto('/login');
    await field.fill('13800000001');
    await host.send('pushMessageRouter', { template_type: 'order_no_pay' });
    await hear(page, '请先登录');
    // One field means that the message did not lay a second login form over the first; the number
    // typed before is still in it.
    assert.equal(await field.count(), 1);
    assert.equal(await field.inputValue(), '13800000001');
    await press(page, '密码登录');
    await type(page, '请输入密码', 'study123');
    await press(page, '登录');
    // The page that the message asked for opens after the login, and the way back from it leads
    // home, not to the form.
    await page.getByRole('heading', { name: '订单' }).waitFor();
    await press(page, '返回');
    await seeHome(page);
  },
);

journey('what is being written waits for its student when the login ends in another tab', async ({ page }) => {
  await page.goto('/login');
  await logIn(page);
  await seeHome(page);
  await page.goto('/feedback');
  const text = page.getByRole('textbox');
  await text.fill('希望多一些晚上的课');
  // A page of the same context shares its storage, so a logout here reaches the first tab as it
  // would in a user's browser.
  const other = await page.context().newPage();
  await other.goto('/setting');
  await press(other, '退出登录');
  await page.waitForURL('**/login');
  await other.goto('/login');
  await logIn(other);
  await page.waitForURL('**/feedback');
  assert.equal(await text.inputValue(), '希望多一些晚上的课');
});

journey('who is logged in meets no login form, whichever way leads there', async ({ page }) => {
  await page.goto('/course_list');
  await page.getByRole('button', { name: '考研政治公开课' }).waitFor();
  await page.evaluate('globalStore.accountStore.goLogin()');
  await logIn(page);
  await page.waitForURL('/course_list');
  const seen = await page.evaluate(async () => {
    // `history.forward` returns before the step is made, so the listener has to be there first.
    // The path is read right after the event, as the app soon leaves the login page again and a
    // look from outside could come too late.
    const step = new Promise((done) => addEventListener('popstate', done, { once: true }));
    history.forward();
    await step;
    return location.pathname;
  });
  assert.equal(seen, '/login');
  await page.waitForURL('/course_list');
  // After WeChat's login the browser's way back leads to the page that bound a number.
  await page.evaluate("globalRouter.push('bindMobile', { openid: 'demo' })");
  await page.waitForFunction("!globalRouter.isOpen('bindMobile')");
  // Two steps forward lead to the profile's form that was sent before a first login.
  await page.evaluate("globalRouter.push('collectUserInfo', {})");
  await page.waitForFunction("!globalRouter.isOpen('collectUserInfo')");
  // A tab opened straight at the login form by someone logged in ends on the personal screen.
  const tab = await openTab(page, '/login');
  await tab.waitForURL('/home?screen=person');
});
