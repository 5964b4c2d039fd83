import type { Page } from 'playwright-core';

/** How much content has moved by itself, as browsers count it; above 0.1 people notice. */
export const layoutShift = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        new PerformanceObserver((list) =>
          resolve(list.getEntries().reduce((sum, entry) => sum + (entry as unknown as { value: number }).value, 0)),
        ).observe({ type: 'layout-shift', buffered: true });
        // Without any shift nothing is reported.
        setTimeout(resolve, 500, 0);
      }),
  );

export interface Frames {
  /** Milliseconds that 95 of 100 frames keep within. */
  usual: number;
  longest: number;
  /** How often, of all looks at it, the window's top or bottom showed no row. */
  bare: number;
}

/** Moves the page under the finger by six windows a second, for four seconds. */
export async function scrollFast(page: Page): Promise<Frames> {
  const frames = page.evaluate(async () => {
    const times: number[] = [];
    const looks: boolean[] = [];
    const start = await new Promise(requestAnimationFrame);
    let last = start;
    while (last < start + 4000) {
      const now = await new Promise(requestAnimationFrame);
      times.push(now - last);
      // A look at every frame would slow down what is measured.
      if (times.length % 10 === 0) {
        looks.push([10, 800].every((y) => document.elementFromPoint(180, y)?.closest('[role=button]')));
      }
      last = now;
    }
    times.sort((a, b) => a - b);
    return {
      // Whole ones, for two turns of the screen take 33.3.
      usual: Math.floor(times[Math.floor(times.length * 0.95)]),
      longest: times.at(-1) ?? 0,
      bare: looks.filter((isFull) => !isFull).length / looks.length,
    };
  });
  const touch = await page.context().newCDPSession(page);
  await touch.send('Input.synthesizeScrollGesture', { x: 180, y: 600, yDistance: -20_000, speed: 5000 });
  const moved = await page.evaluate(() =>
    Math.max(...Array.from(document.querySelectorAll('#root *'), (view) => view.scrollTop)),
  );
  if (moved < 10_000) throw new Error(`The page scrolled by ${moved} points only.`);
  return frames;
}
