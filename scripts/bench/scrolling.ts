import { readFileSync } from 'node:fs';
import type { Page } from 'playwright-core';
import { type Bench, type Measured, median } from '../bench';
import { expo } from '../build';
import { type Frames, scrollFast } from '../observe';
import { Problem } from '../tool';

const BUNDLE = 'build/bench/longLists.js';

async function scroll(page: Page, list: 'app' | 'toolkit'): Promise<Frames> {
  // An address without a page, for the rows come from the school behind it.
  await page.goto(`/assets/${list}`);
  await page.setContent(readFileSync('public/index.html', 'utf8'));
  await page.addScriptTag({ path: BUNDLE });
  await page.getByRole('button').first().waitFor();
  await page.waitForLoadState('networkidle');
  return scrollFast(page);
}

/** How smooth a list of 5,000 courses stays while it is scrolled fast, next to the toolkit's own list. */
export default async function scrolling({ measure }: Bench): Promise<Measured[]> {
  const page = `--entry-file scripts/bench/longLists.tsx --bundle-output ${BUNDLE}`;
  const { ok, output } = await expo(`export:embed --platform web --dev false ${page}`);
  if (!ok) throw new Problem('The page with the long lists could not be built: see above.', output);
  const runs: Frames[] = [];
  const toolkitRuns: Frames[] = [];
  // In turn, so that whatever else keeps the machine busy slows down both.
  await measure(async (page) => {
    runs.push(await scroll(page, 'app'));
    toolkitRuns.push(await scroll(page, 'toolkit'));
    return 0;
  }, 5);
  const [app, toolkit] = [runs, toolkitRuns].map((frames) => median(frames.map(({ usual }) => usual)));
  // A screen shows no frame sooner than after 16 ms.
  const limit = Math.max(17, Math.round(toolkit / 2));
  return [
    { name: 'Long list, 95 of 100 frames within', value: Math.round(app), unit: 'ms', limit },
    { name: "The same rows in the toolkit's own list", value: toolkit, unit: 'ms' },
    { name: 'Longest frame in the long list', value: Math.max(...runs.map(({ longest }) => longest)), unit: 'ms' },
    { name: 'Share of the looks that found no row', value: Math.max(...runs.map(({ bare }) => bare)), unit: '' },
  ];
}
