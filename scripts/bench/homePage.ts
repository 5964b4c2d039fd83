/*
 * Measures how soon the home page has its first heading, how much its layout shifts as it loads,
 * and how far the heap grows while it is used. `growth` plays the user through a DevTools session,
 * and counts the requests for appIndex as the sign that its pulls refresh the page.
 */
import type { Page } from 'playwright-core';
import type { Bench, Measured } from '../bench';
import { layoutShift } from '../observe';

/** How much memory a minute of scrolling and pulling leaves behind, in KB. */
async function growth(page: Page) {
  await page.goto('/');
  await page.getByRole('button', { name: '查看活动' }).waitFor();
  await page.getByRole('button', { name: '关闭' }).last().click();
  const browser = await page.context().newCDPSession(page);
  const scroll = (yDistance: number) =>
    browser.send('Input.synthesizeScrollGesture', { x: 180, y: 400, yDistance, speed: 4000, preventFling: true });
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...fingers: number[]) =>
    browser.send('Input.dispatchTouchEvent', { type, touchPoints: fingers.map((y) => ({ x: 180, y })) });
  const pull = async () => {
    await touch('touchStart', 300);
    // Nine moves, from 320 to 480, take the finger 180 pixels down before it lifts.
    for (let y = 320; y < 500; y += 20) await touch('touchMove', y);
    await touch('touchEnd');
  };
  let refreshes = 0;
  page.on('request', (request) => {
    if (request.url().endsWith('appIndex')) refreshes += 1;
  });
  const use = async (seconds: number) => {
    for (const end = Date.now() + seconds * 1000; Date.now() < end; ) {
      await scroll(-5000);
      // Back further than it went, 6000 after 5000, so that the pull begins at the top of the
      // page.
      await scroll(6000);
      await pull();
    }
    await page.waitForTimeout(1000);
    await browser.send('HeapProfiler.collectGarbage');
    // Now also what that has set free.
    await browser.send('HeapProfiler.collectGarbage');
    return (await browser.send('Runtime.getHeapUsage')).usedSize / 1024;
  };
  // What the page gathers in its first ten seconds of use is left out of the growth: 9,000 KB here
  // and 10,500 KB after the minute give 1,500, within the limit of 2,000.
  const before = await use(10);
  const after = await use(60);
  // Without refreshes the figure would tell nothing of pulling, so fewer than ten in both rounds
  // together end the measurement.
  if (refreshes < 10) throw new Error('The page was not pulled.');
  return after - before;
}

export default async function homePage({ measure }: Bench): Promise<Measured[]> {
  const shifts: number[] = [];
  const firstRow = await measure(async (page) => {
    await page.goto('/', { waitUntil: 'commit' });
    // The page's clock starts with the navigation, so no starting time has to be taken off.
    const drawn = await page.waitForFunction(() => document.querySelector('[role=heading], h1') && performance.now());
    await page.waitForLoadState('networkidle');
    shifts.push(await layoutShift(page));
    return Number(await drawn.jsonValue());
  });
  return [
    { name: 'Home page, first row (slowed 4 times)', value: firstRow, unit: 'ms' },
    { name: 'Home page, layout shift', value: Math.max(...shifts), unit: '', limit: 0.1 },
    { name: 'Home page, memory after a minute of use', value: await measure(growth, 1), unit: 'KB', limit: 2000 },
  ];
}
