/*
 * Checks the home page from its first requests to the way back to it: what is asked of the school
 * and how often, what happens when a part fails, and what pops up or lies over it. Answers are
 * held or replaced before the step that needs them, and waits for requests begin before the action
 * that causes them. Where nothing should happen, some time is let pass before looking.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { button, journey, logInAs, press, seeHome } from './journey';
import { hold, pass, scrollTo, seeAt } from './waiting';

/** Notes which pages are opened instead of opening them. */
const watchRouter = (page: Page) =>
  page.evaluate(() => {
    const { globalRouter } = globalThis as any;
    globalRouter.opened = [];
    globalRouter.push = (...target: unknown[]) => globalRouter.opened.push(target);
    // Both ways of opening a page end in the same list, with their arguments, and the home page
    // stays where it is.
    globalRouter.navigate = globalRouter.push;
  });

/**
 * Empties the list as it hands it out, so a second call tells what was opened since the first.
 */
const opened = (page: Page): Promise<unknown[]> =>
  page.evaluate(() => (globalThis as any).globalRouter.opened.splice(0));

journey('the page asks ahead what the start needs, for a newcomer and for who comes back', async (actors) => {
  const { page, school } = actors;
  // `come` opens the page, and `token` is the authorization header that its requests must carry,
  // undefined for a newcomer.
  const visit = async (come: () => Promise<unknown>, token?: string) => {
    // The school's list covers the whole journey, so its length now marks where this visit begins.
    const before = (await school.requests()).length;
    // The app is there before the first answer, and knows as soon as the page what follows from it.
    const tellSchools = await hold(page, '**/api/app/getSchool');
    await come();
    // An entry leaves `askedAhead` when the app takes it over. Once getSchool is gone, the app
    // itself is waiting for the answer held above.
    await page.waitForFunction(() => !/getSchool/.test(Object.keys((globalThis as any).askedAhead).join()));
    tellSchools();
    await page.getByRole('heading').first().waitFor();
    // What is left here, the app has asked in other words: bring public/index.html in line with it.
    assert.deepEqual(await page.evaluate(() => Object.keys((globalThis as any).askedAhead)), []);
    const requests = (await school.requests()).slice(before);
    // Each question must arrive once and with the right header. A newcomer's list has to be
    // [undefined]; a question asked twice would give two entries, and one never asked none.
    for (const question of ['getSchool', 'systemSet/available/oauthConfig', 'nav/bottom', 'recommend/appIndex']) {
      const asked = requests.filter(({ path }) => path === `/api/app/${question}`);
      assert.deepEqual(
        asked.map(({ headers }) => headers.authorization),
        [token],
      );
    }
    // The app itself asks for the user before it opens the page.
    const paths = requests.map(({ path }) => path);
    // The loop above has proved that the path is in the list, so `indexOf` cannot give -1 and
    // `slice` cuts right before it.
    assert(!paths.slice(0, paths.indexOf('/api/app/recommend/appIndex')).includes('/api/app/userInfo'));
  };
  await visit(() => page.goto('/'));
  const login = JSON.stringify({ isLogin: true, isGuest: false, user_id: 1, token: 'demo-1' });
  await page.evaluate((record) => localStorage.setItem('login', record), login);
  await visit(() => page.reload(), 'Bearer demo-1');
});

journey('whoever comes back from another site sees what the school says now', async ({ page, school }) => {
  // While answers are changed on their way, the browser has no cache.
  await page.context().unrouteAll();
  await page.goto('/');
  await page.getByRole('heading').first().waitFor();
  // A page without the app, in the place of another site.
  await page.goto('/robots.txt');
  const before = (await school.requests()).length;
  await page.goBack();
  await page.getByRole('heading').first().waitFor();
  const paths = (await school.requests()).slice(before).map(({ path }) => path);
  for (const question of ['getSchool', 'recommend/appIndex']) assert(paths.includes(`/api/app/${question}`), question);
});

journey('pictures on their way to a page that is covered leave the line to the next one', async ({ page }) => {
  const answer = '**/api/app/recommend/appIndex';
  const picture = '**/pictures/entrances/live.svg';
  let asked = 0;
  // Counts and passes on. `fallback` leaves the request to handlers that were registered earlier,
  // or else to the network, and the hold set up further down comes before this one.
  await page.route(picture, (route) => {
    asked += 1;
    return route.fallback();
  });
  const tellContent = await hold(page, answer);
  await page.goto('/');
  // The search covers the home page before the content has arrived, so its pictures become known
  // when nobody can see them.
  await press(page, '搜索课程');
  const answered = page.waitForResponse(answer);
  tellContent();
  await (await answered).finished();
  await page.getByRole('textbox').waitFor();
  // No event tells that a picture is not asked for, so the page gets half a second to do it
  // wrongly.
  await pass(page, 500);
  assert.equal(asked, 0);

  const release = await hold(page, picture);
  const begun = page.waitForRequest(picture);
  await page.goBack();
  await begun;
  // A request that the page gives up is reported as failed, which shows that the covered page has
  // freed the line.
  const stopped = page.waitForEvent('requestfailed', (request) => request.url().endsWith('/entrances/live.svg'));
  await press(page, '全部课程');
  await stopped;
  release();
  const loaded = page.waitForResponse(picture);
  await page.goBack();
  assert((await loaded).ok());
});

journey('the home page shows the school, and everything on it leads on', async ({ page, school }) => {
  const banner = { banner_img: '/pictures/banners/live.svg', link_type: 2, link_content: '1' };
  // Replaces the next answer alone. The banner's type 2 with content 1 is what opens courseDetail
  // with id 1 below.
  await school.next({ path: 'api/app/banner', body: { code: 200, msg: '', data: [banner] } });
  await page.goto('/');
  await button(page, '全部课程').waitFor();
  // Needs the app to be there already, as it changes its router. From here on presses are noted
  // and not followed, so the next one finds the home page still open.
  await watchRouter(page);

  await button(page, '活动').first().click();
  await press(page, '全部课程');
  await press(page, '搜索课程');
  await button(page, '更多').first().click();
  assert.deepEqual(await opened(page), [
    ['courseDetail', { id: 1 }],
    ['courseList', { title: '全部课程', nav_id: 11 }],
    ['courseSearch'],
    ['courseList', { title: '今日直播', is_public: 1, course_type: 4 }],
  ]);

  for (const block of ['热门好课', '精品班级', '名师推荐', '超值课程包', '约课课时包', '教材文具', '学堂资讯']) {
    await scrollTo(page, page.getByRole('heading', { name: block }));
  }
});

journey('a part of the home page that fails leaves the others, and can be tried again', async ({ page, school }) => {
  // Two kinds of failure: here an answer with an error status, below for the banners a connection
  // that breaks off.
  await school.next({ path: 'api/app/recommend/appIndex', status: 502 });
  await school.next({ path: 'api/app/banner', drop: true });
  await page.goto('/');
  await button(page, '全部课程').waitFor();
  // An answer that arrives well but carries code 201 counts as a failure too, and its message goes
  // into the button. The press after that gets the school's usual answer, as a plan serves one
  // request.
  await school.next({ path: 'api/app/recommend/appIndex', body: { code: 201, msg: '学校维护中', data: null } });
  await press(page, '点击重新加载');
  await press(page, '学校维护中，点击重新加载');
  const block = page.getByRole('heading', { name: '今日直播' });
  await block.waitFor();
  // Loaded again, as after a login, nothing that is there gives way to a failure.
  const blocks = 'api/app/recommend/appIndex';
  await school.next({ path: blocks, status: 502 });
  const answer = page.waitForResponse(`**/${blocks}`);
  await logInAs(page, 1);
  await (await answer).finished();
  await pass(page, 500);
  assert(await block.isVisible());
});

journey('on a short screen the customer service leaves the entrances free', async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await page.goto('/');
  const service = await button(page, '客服').boundingBox();
  const entrance = await button(page, '积分商城').boundingBox();
  assert(service && entrance && service.y < 640 && entrance.y < 640);
  // One has to end where the other begins or before. A service button at 400 with a height of 50
  // allows an entrance from 450 on.
  assert(service.y + service.height <= entrance.y || entrance.y + entrance.height <= service.y);
  assert.equal(await button(page, '在线客服').count(), 0);
});

journey('the advert pops up once, after an alert that is open, and closes', async ({ page }) => {
  // Every journey starts with this path answered by an empty list; taking that away lets the
  // school's advert through.
  await page.context().unroute('**/api/app/banner2');
  const address = '**/pictures/adverts/*';
  const release = await hold(page, address);
  await page.goto('/');
  await seeHome(page);
  // `evaluate` waits for a promise that the expression yields. `void` drops the result, so the
  // journey goes on while the alert is open.
  await page.evaluate("void showAlert('今天放假')");
  await button(page, '确定').waitFor();
  const picture = page.waitForResponse(address);
  release();
  await (await picture).finished();
  await pass(page, 300);
  // The picture has arrived by now, so the open alert is what keeps the advert back.
  assert.equal(await button(page, '查看活动').count(), 0);
  await press(page, '确定');
  await button(page, '查看活动').waitFor();
  await button(page, '关闭').last().click();
  await button(page, '查看活动').waitFor({ state: 'detached' });
  // Works if nothing is left lying over the page.
  await press(page, '全部课程');
});

journey('a copied study card is offered once, with its number and password', async ({ page, host }) => {
  await host.use('android');
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await page.goto('/phone/android');
  // The number stands between the first £ and the @, the password between the @ and the last £,
  // which gives 10086 and abc123 below.
  await page.evaluate(() => navigator.clipboard.writeText('复制打开 Pralvine £ 10086 @ abc123 £'));
  await page.reload();
  await button(page, '兑换学习卡').waitFor();
  await watchRouter(page);
  await press(page, '兑换学习卡');
  assert.deepEqual(await opened(page), [['studyCardExchange', { card: '10086', psw: 'abc123' }]]);
  await button(page, '兑换学习卡').waitFor({ state: 'detached' });
  // With the clipboard emptied, the same card cannot be found there again.
  assert.equal(await page.evaluate(() => navigator.clipboard.readText()), '');
});

journey('whoever comes back from another page finds the same spot', async ({ page }) => {
  await page.goto('/');
  await button(page, '全部课程').waitFor();
  const teachers = page.getByRole('heading', { name: '名师推荐' });
  const spot = await scrollTo(page, teachers);
  await press(page, '消息');
  await page.getByRole('textbox').first().waitFor();
  await page.goBack();
  await seeAt(teachers, spot);
});

journey('two quick taps open the next page once', async ({ page }) => {
  await page.goto('/');
  await button(page, '体育西校区').click({ clickCount: 2 });
  await page.getByText('文三路校区').first().waitFor();
  // One step back must be enough. Had the taps opened two pages, one would still cover the button
  // pressed next.
  await page.goBack();
  await press(page, '全部课程');
});
