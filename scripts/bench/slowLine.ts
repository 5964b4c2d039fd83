import { randomBytes } from 'node:crypto';
import type { AddressInfo } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';
import { Hono } from 'hono';
import type { Page } from 'playwright-core';
import { builtApp } from '../../demo/builtApp';
import { school } from '../../demo/school';
import { listen, site } from '../../demo/server';
import type { Bench, Measured } from '../bench';

/** A real school's pictures have so many KB; the demo school's are tiny, and hold up nothing. */
const sizeOf = (path: string) => (path.includes('/banners/') ? 150 : /icons|entrances|logos/.test(path) ? 12 : 80);

/** Adds to a drawing what cannot be packed, so that it travels as long as a photograph. */
async function enlarge(path: string) {
  const drawing = await school.request(path);
  drawing.headers.delete('content-length');
  const ballast = randomBytes(sizeOf(path) * 768).toString('base64');
  return new Response(`${await drawing.text()}<!--${ballast}-->`, { headers: drawing.headers });
}

/** How long the school takes for each answer, in milliseconds. */
let pause = 0;

const busySchool = new Hono()
  .get('/pictures/*', ({ req }) => enlarge(req.path))
  .use('/api/*', async (_, next) => {
    await wait(pause);
    await next();
  })
  .route('/', site(builtApp()));

const seeRows = (page: Page) => page.getByRole('heading').first().waitFor();

const now = (page: Page) => page.evaluate(() => performance.now());

/** Milliseconds from a newcomer's press, three seconds after the home page shows, to the next page's rows. */
async function pressFirst(page: Page, address: string) {
  const line = { offline: false, latency: 600, downloadThroughput: 50_000, uploadThroughput: 50_000 };
  await (await page.context().newCDPSession(page)).send('Network.emulateNetworkConditions', line);
  await page.goto(address, { waitUntil: 'commit' });
  await seeRows(page);
  await wait(3000);
  const start = await now(page);
  await page.getByRole('button', { name: '全部课程' }).tap();
  await page.getByRole('button', { name: '一小时写出你的第一个小游戏' }).waitFor({ timeout: 60_000 });
  return (await now(page)) - start;
}

/** For how many answers, one after another, somebody waits who does this. */
async function countAnswers(act: () => Promise<unknown>) {
  pause = 3000;
  const start = performance.now();
  await act();
  pause = 0;
  return Math.floor((performance.now() - start) / 3000);
}

async function logIn(page: Page, address: string) {
  await page.goto(address);
  await seeRows(page);
  const login = JSON.stringify({ isLogin: true, isGuest: false, user_id: 1, token: 'demo-1' });
  await page.evaluate((record) => localStorage.setItem('login', record), login);
}

/** Comes back to the home page, or from a cashier. */
async function comeBack(page: Page, address: string, path: string, sign: string) {
  await logIn(page, address);
  await page.goto(address + path);
  await page.getByText(sign).first().waitFor();
  return countAnswers(async () => {
    await page.goto(address + path, { waitUntil: 'commit' });
    await page.getByText(sign).first().waitFor();
  });
}

/** Answers the first question of an exam, and waits for the second. */
async function answer(page: Page, address: string) {
  await logIn(page, address);
  await page.goto(`${address}/practise_exam_detail?id=1`);
  await page.getByRole('button', { name: '进入考试' }).click();
  await page.getByText('一、基础知识').click();
  const option = page.getByText('素质教育面向全体学生');
  await option.waitFor();
  return countAnswers(async () => {
    await option.click();
    await page.getByText('2/17').waitFor();
  });
}

/** A school that is busy, at the end of a line with 50 KB a second. */
export default async function slowLine({ measure }: Bench): Promise<Measured[]> {
  const server = await listen(0, busySchool.fetch);
  const address = `http://localhost:${(server.address() as AddressInfo).port}`;
  const press = await measure((page) => pressFirst(page, address));
  const home = await measure((page) => comeBack(page, address, '/', '今日直播'), 1);
  const cashier = '/pay_middle?pay_type=wx&order_id=1';
  const payment = await measure((page) => comeBack(page, address, cashier, '正在确认支付结果'), 1);
  const question = await measure((page) => answer(page, address), 1);
  server.close();
  return [
    { name: "Slow line, newcomer's first press to its page", value: press, unit: 'ms', limit: 10_000 },
    { name: 'Coming back, answers until the home page', value: home, unit: '', limit: 2 },
    { name: '… from a cashier, until the page', value: payment, unit: '', limit: 2 },
    { name: 'Exam, answers until the next question', value: question, unit: '', limit: 1 },
  ];
}
