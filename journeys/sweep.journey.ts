import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page, Request, Route } from 'playwright-core';
import { newContext, phone } from './journey';
import { type Target, targets } from './targets';

/** The school's own reply, changed. */
const change = (edit: (reply: string) => unknown) => async (route: Route) => {
  const response = await route.fetch();
  await route.fulfill({ response, json: edit(await response.text()) });
};

/** A list becomes its first record. A record becomes a list, unless it holds some: then those are changed. */
function swap(data: object | null): unknown {
  if (Array.isArray(data)) return data[0] ?? {};
  const fields = Object.entries(data ?? {});
  return fields.some(([, value]) => Array.isArray(value))
    ? Object.fromEntries(fields.map(([key, value]) => [key, Array.isArray(value) ? swap(value) : value]))
    : [data];
}

const schools: Record<string, ((route: Route) => Promise<void>) | undefined> = {
  'answers normally': undefined,
  'knows nobody': (route) => route.continue({ headers: { ...route.request().headers(), authorization: '' } }),
  'refuses everything': (route) => route.fulfill({ json: { code: 201, msg: '稍后再试', data: null } }),
  'leaves the data out': (route) => route.fulfill({ json: { code: 200, msg: '' } }),
  'mixes up lists and records': change((reply) => {
    const envelope = JSON.parse(reply);
    return { ...envelope, data: swap(envelope.data) };
  }),
  'sends numbers as text': change((reply) =>
    JSON.parse(reply, (_, value) => (typeof value === 'number' ? String(value) : value)),
  ),
  'sends HTML': (route) => route.fulfill({ contentType: 'text/html', body: '<h1>Bad gateway</h1>' }),
  'cannot be reached': (route) => route.abort('internetdisconnected'),
};

/** What is wrong with the page in front, as it looks now. One that is empty on purpose has at least a name. */
function look() {
  const shown = [...document.querySelectorAll('#root *')].filter(
    (element) => element.checkVisibility() && !element.closest('[aria-hidden=true], [role=alert], [role=dialog]'),
  );
  if (shown.some(({ ariaLabel }) => ariaLabel === '加载中')) return 'keeps loading';
  const hasContent = shown.some(
    (element) =>
      element.matches('img, svg, canvas, video, iframe, input, [aria-label]') ||
      [...element.childNodes].some(({ nodeValue }) => nodeValue?.trim()),
  );
  // A page outside the app has no such root.
  return hasContent || !document.querySelector('#root') ? '' : 'stays empty';
}

/** Waits until nothing is under way, and gives what is still wrong then. */
async function settle(page: Page, requests: Set<Request>) {
  const end = Date.now() + 10_000;
  let state = '';
  for (let calm = 0; calm < 2 && Date.now() < end; calm = state || requests.size ? 0 : calm + 1) {
    await page.waitForTimeout(40);
    state = await page.evaluate(look).catch(() => 'keeps leading elsewhere');
  }
  return state;
}

/** Opens a page as others do, which is much faster than by its address. */
async function push(page: Page, { name, params }: Target) {
  const isApp = await page.evaluate(() => 'globalRouter' in globalThis);
  if (!isApp) await page.goto('/');
  await page.waitForFunction(() => (globalThis as any).globalRouter?.getNavigation());
  const isKnown = await page.evaluate(
    (target) => {
      const { globalRouter } = globalThis as any;
      globalRouter.popToTop();
      globalRouter.push(...target);
      return globalRouter.getNavigation().getRootState().routeNames.includes(target[0]);
    },
    [name, params] as const,
  );
  assert(isKnown, 'is unknown');
}

async function goto(page: Page, { address }: Target) {
  if (!address) return;
  const paths: string[] = [];
  // The app answers with the address of the page that it opens.
  const isNamed = page.waitForEvent('framenavigated', (frame) => {
    if (frame === page.mainFrame()) paths.push(new URL(frame.url()).pathname);
    return paths.length === 2;
  });
  await page.goto(address, { waitUntil: 'commit' });
  await isNamed;
  assert.equal(paths[1], paths[0], 'The address opens another page');
}

type Platform = 'web' | 'ios' | 'android';

/** What went wrong, and where. */
const problems = new Map<string, Set<string>>();

/** Opens one page after the other for a student. */
async function sweep(platform: Platform, school: string, open: typeof push, queue: Iterable<Target>) {
  let name = 'The start';
  const note = (problem: unknown) => {
    const key = `${name}: ${problem}`;
    problems.set(key, (problems.get(key) ?? new Set()).add(`on ${platform} when the school ${school}`));
  };
  const context = await newContext();
  const answer = schools[school];
  if (answer) await context.route('**/api/**', answer);
  const page = await context.newPage();
  if (platform !== 'web') await phone(page).use(platform);

  page.on('pageerror', note);
  // Errors that the app caught while it drew. The browser's own, such as those about requests, have no arguments.
  page.on('console', (line) => line.type() === 'error' && line.args().length && note(line.text()));
  const requests = new Set<Request>();
  page.on('request', (request) => /document|fetch|script/.test(request.resourceType()) && requests.add(request));
  page.on('requestfinished', (request) => requests.delete(request));
  page.on('requestfailed', (request) => requests.delete(request));

  try {
    await page.goto('/');
    await page.waitForFunction(() => (globalThis as any).globalRouter.isCurrentRouteTop());
    await page.evaluate(() => (globalThis as any).globalStore.accountStore.loginSuccess('demo-1', 1, false));
    for (const target of queue) {
      name = target.name;
      const problem = await open(page, target).then(() => settle(page, requests), String);
      if (problem) note(problem);
    }
  } catch (error) {
    note(error);
  }
  await context.close();
}

test('every page opens, whatever the school answers', async () => {
  const addresses = targets.values();
  const sweeps = [
    ...[1, 2, 3].map(() => () => sweep('web', 'answers normally', goto, addresses)),
    ...(['web', 'ios', 'android'] as const).flatMap((platform) =>
      Object.keys(schools).map((school) => () => sweep(platform, school, push, targets)),
    ),
  ].values();
  const work = async () => {
    for (const next of sweeps) await next();
  };
  await Promise.all(Array.from({ length: 8 }, work));
  const lines = [...problems].map(([problem, places]) => `${problem}\n  ${[...places].join('\n  ')}`);
  assert(!lines.length, lines.join('\n'));
});
