import assert from 'node:assert/strict';
import { setTimeout as wait } from 'node:timers/promises';
import { isDeepStrictEqual } from 'node:util';
import type { Locator, Page, Route } from 'playwright-core';

/** Milliseconds after which nothing is coming any more, however busy the machine is. */
export const LIMIT = 60_000;

/**
 * Asks until it is so: for what the browser cannot wait for by itself. What is so on the page before too, such as a button's
 * name, tells nothing.
 */
export async function until(isSo: () => Promise<boolean>) {
  const end = Date.now() + LIMIT;
  while (!(await isSo())) {
    assert(Date.now() < end, `Never: ${isSo}`);
    await wait(50);
  }
}

/** Waits until the thing stands there. */
export const seeAt = (thing: Locator, spot: object | null) =>
  until(async () => isDeepStrictEqual(await thing.boundingBox(), spot));

/** Moves the page under the finger until the thing is in sight, and gives its place on the screen. */
export async function scrollTo(page: Page, thing: Locator) {
  const touch = await page.context().newCDPSession(page);
  await until(async () => {
    const spot = (await thing.isVisible()) && (await thing.boundingBox());
    if (spot && spot.y < 600) return true;
    await touch.send('Input.synthesizeScrollGesture', { x: 180, y: 600, yDistance: -300, speed: 3000 });
    return false;
  });
  await (await thing.elementHandle())?.waitForElementState('stable');
  return thing.boundingBox();
}

/** Lets the page's own time pass: for what must not happen meanwhile. */
export const pass = (page: Page, milliseconds: number) =>
  page.evaluate((time) => new Promise((done) => setTimeout(done, time)), milliseconds);

/** Stops the page's time, until `page.clock.resume()`. It cannot be stopped in its past, so it is set back before. */
export async function stopTime(page: Page) {
  const now = Date.now();
  await page.clock.install({ time: now - LIMIT });
  await page.clock.pauseAt(now);
}

/** Holds the next request for an address back, also when the app gives it up, until the returned function is called. */
export async function hold(page: Page, address: string) {
  let release = () => {};
  const isReleased = new Promise<void>((done) => {
    release = done;
  });
  const answer = async (route: Route) => {
    await isReleased;
    await (route.request().failure() ? route.fetch() : route.continue());
  };
  await page.route(address, answer, { times: 1 });
  return release;
}

/** For a page to run first: notes what the app says in passing, be it seen or only heard. */
export function noteSaid() {
  const said = new Set<string | null>();
  Object.assign(globalThis, { said });
  new MutationObserver(() => {
    for (const { textContent } of document.querySelectorAll('[role=alert]')) said.add(textContent);
  }).observe(document, { childList: true, subtree: true, characterData: true });
  const { attachShadow } = Element.prototype;
  Element.prototype.attachShadow = function (init) {
    const room = attachShadow.call(this, init);
    new MutationObserver(() => said.add(room.textContent)).observe(room, { childList: true });
    return room;
  };
}

/** Waits until the app has said so in passing: such a message is gone after two seconds, whoever looks. */
export const hear = (page: Page, text: string) =>
  page.waitForFunction((part) => [...(globalThis as any).said].some((line) => line.includes(part)), text);

/**
 * For a page to run first: the app gives up on nobody. On a busy machine a school that answers seems silent too. Whoever
 * checks the app's patience installs `page.clock`, whose time runs out.
 */
export function bePatient() {
  const { setTimeout } = window;
  const PATIENCE = 10_000;
  window.setTimeout = ((work: () => void, time = 0, ...rest: []) =>
    time < PATIENCE && setTimeout(work, time, ...rest)) as typeof setTimeout;
}

/** Two presses at one place within this time are a double tap to the app: it ignores the second on a page that is new. */
const DOUBLE_TAP = 300;

/**
 * Leaves as much time between any two presses, as every user does: Playwright finds the next page's button sooner, and
 * its press would be lost. All presses end in `click`, of a class that Playwright shows only through its objects.
 */
export function pressAtLeisure({ constructor: { prototype } }: Locator) {
  const { click } = prototype;
  let rest: Promise<unknown> | undefined;
  prototype.click = async function (...options: unknown[]) {
    await rest;
    await click.apply(this, options);
    rest = wait(DOUBLE_TAP);
  };
}
