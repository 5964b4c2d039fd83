import assert from 'node:assert/strict';
import { availableParallelism } from 'node:os';
import { test } from 'node:test';
import { source as axe } from 'axe-core';
import type { Page, Request, Route } from 'playwright-core';
import { newContext, phone } from './journey';
import { findOtherSizes } from './phoneLayout';
import { type Target, targets } from './targets';
import { LIMIT, pass } from './waiting';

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

/** The app cannot do what it says and tells developers why, which is all it can do with replies that make no sense. */
const isTold = (line: string) => /^[^:]+: \w*Error/.test(line);
const SENSELESS = ['leaves the data out', 'mixes up lists and records'];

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
  'sends empty rows': change((reply) =>
    JSON.parse(reply, (_, value) => (typeof value?.[0] === 'object' ? [null, ...value] : value)),
  ),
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

/** What keeps people from using the page in front by keys or by ear: serious findings only. */
async function findBarriers(page: Page) {
  // The first key shows the app that there is a keyboard.
  await page.keyboard.press('Tab');
  return page.evaluate(judge);
}

async function judge() {
  // The browser's own page, such as that of a file.
  if (!document.querySelector('#root')) return [];
  const { violations } = await (globalThis as any).axe.run({
    iframes: false,
    resultTypes: ['violations'],
    rules: {
      // The colours are the design's.
      'color-contrast': { enabled: false },
    },
  });
  const serious = violations.flatMap(({ id, impact, nodes }: any) =>
    /serious|critical/.test(impact) || id === 'landmark-one-main' ? [`${id}: ${nodes[0].html.slice(0, 200)}`] : [],
  );
  // Screen readers call everything in a disabled view disabled.
  const lost = document.querySelector('[aria-disabled=true] [role=button]:not([aria-disabled])');
  if (lost) serious.push(`disabled by what is around it: ${lost.outerHTML.slice(0, 200)}`);
  const vague = [...document.querySelectorAll('[role=button]')].find(
    ({ ariaLabel, textContent }) => (ariaLabel || textContent) === '请选择',
  );
  if (vague) serious.push(`does not say what is chosen there: ${vague.outerHTML.slice(0, 200)}`);
  // Such as right and wrong answers on a card.
  const numbers = [...document.querySelectorAll<HTMLElement>('#root div')]
    .filter(
      (box) =>
        /^\d+$/.test(box.textContent ?? '') &&
        !box.closest('[aria-label], [aria-hidden=true]') &&
        !box.querySelector('[aria-label]'),
    )
    .map((box) => ({ box, size: box.offsetWidth, colour: getComputedStyle(box).backgroundColor }))
    .filter(({ size, colour }) => size < 100 && !colour.endsWith(', 0)'));
  const sizes = new Set(numbers.map(({ size }) => size));
  const looks = new Set(numbers.map(({ size, colour }) => `${size} ${colour}`));
  if (looks.size > sizes.size) serious.push(`told apart by colour alone: ${numbers[0].box.outerHTML.slice(0, 200)}`);
  return serious;
}

/** Waits until nothing is under way, and gives what is still wrong then. */
async function settle(page: Page, requests: Set<Request>) {
  const end = Date.now() + LIMIT;
  let state = '';
  for (let calm = 0; calm < 2 && Date.now() < end; calm = state || requests.size ? 0 : calm + 1) {
    const later = pass(page, 40).then(() => page.evaluate(look));
    state = await later.catch(() => 'keeps leading elsewhere');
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
  await page.goto(address, { waitUntil: 'commit' });
  const opened = await page.waitForFunction(() => (globalThis as any).firstAddress);
  assert.equal(await opened.jsonValue(), new URL(address, page.url()).pathname, 'The address opens another page');
}

/** For a page to run first: notes the address that the app gives to the page which it opens. */
function noteAddress() {
  const { replaceState } = history;
  history.replaceState = (...entry) => {
    replaceState.apply(history, entry);
    (globalThis as any).firstAddress ??= location.pathname;
  };
}

/** For a page to run first: it leads nobody back. Some do so a second later, just as the next address is opened. */
function stay() {
  history.back = () => undefined;
}

const platforms = ['web', 'ios', 'android'] as const;
type Platform = (typeof platforms)[number];

/** What went wrong, and where. */
const problems = new Map<string, Set<string>>();

/** After so many problems the other pages have the same, and each may take its whole time. */
let patience = 20;

/** Opens one page after the other for a student. */
async function sweep(platform: Platform, school: string, open: typeof push, queue: Iterable<Target>) {
  let place = 'The start';
  const note = (problem: unknown) => {
    patience -= 1;
    // Without the calls that led there: their names are lost in a built app.
    const line = `${place}: ${String(problem).split('\n    at ')[0]}`;
    problems.set(line, (problems.get(line) ?? new Set()).add(`on ${platform} when the school ${school}`));
  };
  const context = await newContext();
  await context.addInitScript(noteAddress);
  if (open === goto) await context.addInitScript(stay);
  const answer = schools[school];
  if (answer) await context.route('**/api/**', answer);
  const page = await context.newPage();
  if (platform !== 'web') await phone(page).use(platform);
  const isUsual = !answer && open === push;
  if (isUsual && platform === 'web') await page.addInitScript(axe);

  page.on('pageerror', note);
  // Errors that the app caught while it drew. The browser's own, such as those about requests, have no arguments.
  page.on('console', (line) => {
    const isExpected = SENSELESS.includes(school) && isTold(line.text());
    if (line.type() === 'error' && line.args().length && !isExpected) note(line.text());
  });
  const requests = new Set<Request>();
  page.on('request', (request) => /document|fetch|script/.test(request.resourceType()) && requests.add(request));
  page.on('requestfinished', (request) => requests.delete(request));
  page.on('requestfailed', (request) => requests.delete(request));

  try {
    await page.goto('/', { waitUntil: 'commit' });
    await page.waitForFunction(() => (globalThis as any).globalRouter?.isCurrentRouteTop());
    const logIn = (asGuest = false) =>
      page.evaluate(
        (isGuest) => (globalThis as any).globalStore.accountStore.loginSuccess('demo-1', 1, isGuest),
        asGuest,
      );
    await logIn();
    for (const target of queue) {
      if (patience < 0) break;
      // What a page has left behind shows on the next one.
      place = `${target.name} (after ${place.split(' (')[0]})`;
      // The login's forms lead every other user on.
      const isForGuests = ['login', 'bindMobile'].includes(target.name);
      if (isForGuests) await logIn(true);
      const problem = await open(page, target).then(() => settle(page, requests), String);
      if (problem) note(problem);
      else if (isUsual) (await (platform === 'web' ? findBarriers(page) : findOtherSizes(page))).forEach(note);
      if (isForGuests) await logIn();
    }
  } catch (error) {
    note(error);
  }
  await context.close();
}

/** So many pages that the start of a browser window takes little of their time, and that no window is the last by far. */
const inParts = (pages: Target[], size = 60) =>
  Array.from({ length: Math.ceil(pages.length / size) }, (_, part) => pages.slice(part * size, (part + 1) * size));

test('every page opens, whatever the school answers', async () => {
  const addresses = targets.values();
  const [normal, ...others] = Object.keys(schools);
  const meetings = [
    ...platforms.map((platform) => ({ platform, school: normal })),
    // Each platform meets some of the others: a page that fails with one does so everywhere.
    ...others.map((school, index) => ({ platform: platforms[index % platforms.length], school })),
  ];
  const visits = [
    ...[1, 2, 3].map(() => () => sweep('web', normal, goto, addresses)),
    ...meetings.flatMap(({ platform, school }) =>
      inParts(targets).map((pages) => () => sweep(platform, school, push, pages)),
    ),
  ].values();
  const work = async () => {
    for (const next of visits) if (patience >= 0) await next();
  };
  // It outlasts all other checks, and then has the processors for itself.
  await Promise.all(Array.from({ length: availableParallelism() }, work));
  const lines = [...problems].map(([problem, places]) => `${problem}\n  ${[...places].join('\n  ')}`);
  assert(!lines.length, lines.join('\n'));
});
