import { readFileSync } from 'node:fs';
import type { Page } from 'playwright-core';
import type { Bench, Measured } from '../bench';
import { expo } from '../build';
import { Problem } from '../tool';

const BUNDLE = 'build/bench/longLists.js';

interface Frames {
  /** Milliseconds that 95 of 100 frames keep within. */
  usual: number;
  longest: number;
  /** Share of the time in which the window's top or bottom shows no row. */
  bare: number;
}

/** Moves a list under the finger by six windows a second, for four seconds. */
async function scroll(page: Page, list: 'app' | 'toolkit'): Promise<Frames> {
  // An address without a page, for the rows come from the school behind it.
  await page.goto(`/assets/none#${list}`);
  await page.setContent(readFileSync('public/index.html', 'utf8'));
  await page.addScriptTag({ path: BUNDLE });
  await page.getByRole('button').first().waitFor();
  await page.waitForLoadState('networkidle');
  const frames = page.evaluate(async () => {
    const times: number[] = [];
    let bare = 0;
    const start = await new Promise(requestAnimationFrame);
    let last = start;
    while (last < start + 4000) {
      const now = await new Promise(requestAnimationFrame);
      times.push(now - last);
      if (![10, 800].every((y) => document.elementFromPoint(180, y)?.closest('[role=button]'))) bare += now - last;
      last = now;
    }
    times.sort((a, b) => a - b);
    return { usual: times[Math.floor(times.length * 0.95)], longest: times.at(-1) ?? 0, bare: bare / (last - start) };
  });
  const touch = await page.context().newCDPSession(page);
  await touch.send('Input.synthesizeScrollGesture', { x: 180, y: 600, yDistance: -20_000, speed: 5000 });
  const moved = await page.evaluate(() =>
    Math.max(...Array.from(document.querySelectorAll('#root *'), (view) => view.scrollTop)),
  );
  if (moved < 10_000) throw new Error(`The list scrolled by ${moved} points only.`);
  return frames;
}

/** How smooth a list of 5,000 courses stays while it is scrolled fast, next to the toolkit's own list. */
export default async function scrolling({ measure }: Bench): Promise<Measured[]> {
  const page = `--entry-file scripts/bench/longLists.tsx --bundle-output ${BUNDLE}`;
  const { ok, output } = await expo(`export:embed --platform web --dev false ${page}`);
  if (!ok) throw new Problem('The page with the long lists could not be built: see above.', output);
  const runs: Frames[] = [];
  const app = await measure(async (page) => {
    runs.push(await scroll(page, 'app'));
    return runs[runs.length - 1].usual;
  }, 5);
  const toolkit = await measure(async (page) => (await scroll(page, 'toolkit')).usual, 5);
  return [
    { name: 'Long list, 95 of 100 frames within', value: Math.round(app), unit: 'ms', limit: Math.round(toolkit / 2) },
    { name: "The same rows in the toolkit's own list", value: toolkit, unit: 'ms' },
    { name: 'Longest frame in the long list', value: Math.max(...runs.map(({ longest }) => longest)), unit: 'ms' },
    { name: 'Share of the time with rows missing', value: Math.max(...runs.map(({ bare }) => bare)), unit: '' },
  ];
}
