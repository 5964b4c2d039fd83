import assert from 'node:assert/strict';
import type { AddressInfo } from 'node:net';
import { after, before, test } from 'node:test';
import type { Browser, BrowserContextOptions, LaunchOptions, Page } from 'playwright-core';
import { builtApp } from '../demo/builtApp';
import type { Plan } from '../demo/controls';
import { school as server } from '../demo/school';
import { listen, site } from '../demo/server';
import { launchChromium } from '../scripts/chromium';
import { FORGET_NEWER } from '../scripts/oldestBrowsers';
import { bePatient, LIMIT, noteSaid, pressAtLeisure } from './waiting';

/** For a file whose users have another browser. */
export const browserOptions: LaunchOptions = {};

let browser: Browser;
let address: string;
let close: () => void;

before(async () => {
  const web = await listen(0, site(builtApp()).fetch);
  address = `http://localhost:${(web.address() as AddressInfo).port}`;
  browser = await launchChromium(browserOptions);
  pressAtLeisure((await browser.newPage()).locator('html'));
  close = () => web.close();
});

after(async () => {
  await browser?.close();
  close?.();
});

async function post(path: string, record = {}) {
  const reply = await server.request(path, { method: 'POST', body: JSON.stringify(record) });
  assert(reply.ok, await reply.text());
}

const get = async (path: string) => (await server.request(path)).json();

interface NotedRequest {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
}

const school = {
  /** How the next request for a path is answered. */
  next: (plan: Plan) => post('/demo/next', plan),
  requests: (): Promise<NotedRequest[]> => get('/demo/requests'),
  /** Has the school leave out what only some schools send. */
  plain: () => post('/demo/plain'),
  /** Sets the school's time. */
  clock: (time: Date) => post('/demo/clock', { time }),
  /** The code last sent to a mobile number. */
  sms: async (mobile: string): Promise<string> => (await get(`/demo/sms?mobile=${mobile}`)).code,
};

type Answers = Record<string, Record<string, unknown>>;

interface HostCall {
  module: string;
  method: string;
  arguments: unknown[];
}

/** The phone around the page; without `use` the page is the web build in a browser. */
export const phone = (page: Page) => ({
  /** Before the first page opens: the phone to be on, and answers of its host, by module and method. */
  async use(platform: 'ios' | 'android', answers: Answers = {}) {
    await page.context().addCookies([{ name: 'phone', value: platform, url: address }]);
    await page.addInitScript((changed) => Object.assign(globalThis, { hostAnswers: changed }), answers);
  },
  calls: (method: string): Promise<HostCall[]> =>
    page.evaluate(
      (name) => (globalThis as any).nativeHost.calls.filter((call: HostCall) => call.method === name),
      method,
    ),
  /** So many minutes, which pass at the school too. */
  sleep: (minutes: number): Promise<void> =>
    page.evaluate((time) => (globalThis as any).nativeHost.sleep(time), minutes),
  send: (name: string, payload?: unknown): Promise<void> =>
    page.evaluate((event) => (globalThis as any).nativeHost.send(...event), [name, payload]),
});

/** Users find things by the names that a screen reader says. */
export const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
export const press = (page: Page, name: string) => button(page, name).click();
export const type = (page: Page, field: string, text: string) => page.getByRole('textbox', { name: field }).fill(text);

/** A file to choose. */
export const picture = (color: string) => ({
  name: `${color}.svg`,
  mimeType: 'image/svg+xml',
  buffer: Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg"><rect width="9" height="9" fill="${color}"/></svg>`),
});

/** In an uploader; `from` is one of its choices. */
export async function choosePictures(page: Page, from: string, ...files: ReturnType<typeof picture>[]) {
  await page.getByRole('button', { name: '添加图片' }).click();
  const chooser = page.waitForEvent('filechooser');
  await press(page, from);
  await (await chooser).setFiles(files);
}

/** Waits until an uploaded picture shows, from 1. */
export const seePicture = (page: Page, number: number) =>
  page.waitForFunction(
    (index) => document.querySelectorAll<HTMLImageElement>('[aria-label="查看图片"] img')[index]?.naturalWidth > 0,
    number - 1,
  );

/** On the login page. */
export async function logIn(page: Page, mobile = '13800000001') {
  await press(page, '密码登录');
  await type(page, '请输入手机号', mobile);
  await type(page, '请输入密码', 'study123');
  await page.getByRole('checkbox').click();
  await press(page, '登录');
}

/**
 * At once, as the demo student of that id. After another one only on a page that everybody sees: all others close, and the
 * browser may still be going back when the next address is opened.
 */
export const logInAs = (page: Page, id: number) =>
  page.evaluate((user) => (globalThis as any).globalStore.accountStore.loginSuccess(`demo-${user}`, user, false), id);

/** Opens an address as a link does: in a new tab, whose history begins there. */
export async function openTab(page: Page, address: string) {
  const tab = page.context().waitForEvent('page');
  await page.evaluate((link) => void window.open(link, '_blank', 'noopener'), address);
  return tab;
}

/** Waits for the main page. */
export const seeHome = (page: Page) => page.getByRole('tab', { name: '首页' }).waitFor();

/** A browser gives up an address that was typed while the app itself was still going back. Whoever types it tries again. */
function insistOnAddresses(page: Page) {
  const goto = page.goto.bind(page);
  page.goto = (...address) =>
    goto(...address).catch((problem) => {
      if (/ERR_ABORTED|is interrupted/.test(problem)) return goto(...address);
      throw problem;
    });
}

interface Actors {
  page: Page;
  school: typeof school;
  host: ReturnType<typeof phone>;
}

/**
 * A browser that nobody used yet, on a phone's screen. It offers no more than the oldest that the app is for. Its user
 * wants less motion: what still moves cannot be pressed. Whoever checks the motion itself asks for it by `emulateMedia`.
 */
export async function newContext(options?: BrowserContextOptions) {
  const context = await browser.newContext({
    baseURL: address,
    viewport: { width: 375, height: 812 },
    hasTouch: true,
    locale: 'zh-CN',
    timezoneId: 'Asia/Shanghai',
    reducedMotion: 'reduce',
    ...options,
  });
  context.setDefaultTimeout(LIMIT);
  await context.addInitScript(FORGET_NEWER);
  await context.addInitScript(bePatient);
  return context;
}

async function walk(name: string, steps: (actors: Actors) => Promise<void>) {
  await post('/demo/reset');
  const context = await newContext();
  await context.addInitScript(noteSaid);
  const errors: Error[] = [];
  context.on('weberror', (problem) => errors.push(problem.error()));
  // The advert that pops up over the home page would be in the way of everybody but its own journey.
  await context.route('**/api/app/banner2', (route) => route.fulfill({ json: { code: 200, msg: '', data: [] } }));
  const page = await context.newPage();
  insistOnAddresses(page);
  try {
    await steps({ page, school, host: phone(page) });
    if (errors.length) throw errors[0];
  } catch (problem) {
    // A page that is on its way elsewhere has no picture, and must not hide the problem.
    await page.screenshot({ path: `build/journeys/${name}.png` }).catch(() => undefined);
    throw errors[0] ?? problem;
  } finally {
    await context.close();
  }
}

/** What a user does, in a new browser with a new school. An error that nobody caught in the page fails it. */
export const journey = (name: string, steps: (actors: Actors) => Promise<void>) => test(name, () => walk(name, steps));
