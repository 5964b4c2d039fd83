import type { Page } from 'playwright-core';
import { type Bench, type Measured, median } from '../bench';
import { type Frames, scrollFast } from '../observe';

/** Milliseconds from another page until the lesson that was watched last is in sight, among 500 others. */
async function open(page: Page) {
  // The home page would show its advert above the lessons.
  await page.goto('/course_search');
  await page.getByRole('textbox').waitFor();
  await page.waitForLoadState('networkidle');
  const start = await page.evaluate(() => {
    const { globalRouter, globalStore } = globalThis as any;
    globalStore.accountStore.loginSuccess('demo-1', 1, false);
    globalRouter.push('studyDetail', { course_id: 38 });
    return performance.now();
  });
  const seen = await page.waitForFunction(() => {
    const { top = -1 } = document.querySelector('[aria-pressed=true]')?.getBoundingClientRect() ?? {};
    return top >= 0 && top < innerHeight && performance.now();
  });
  return Number(await seen.jsonValue()) - start;
}

function toTop() {
  const views = [...document.querySelectorAll('#root *')];
  const isThere = views.every(({ scrollTop }) => scrollTop === 0);
  for (const view of views) view.scrollTo(0, 0);
  return isThere;
}

/** The longest list of lessons of a course of one's own. */
export default async function lessonPage({ measure }: Bench): Promise<Measured[]> {
  const runs: Frames[] = [];
  const lesson = await measure(async (page) => {
    const time = await open(page);
    await page.waitForLoadState('networkidle');
    // From its beginning the list is long enough. While it opens, it goes back to the lesson that was watched last.
    await page.waitForFunction(toTop, undefined, { polling: 300 });
    runs.push(await scrollFast(page));
    return time;
  });
  return [
    { name: 'Own course, last of 500 lessons in sight', value: lesson, unit: 'ms' },
    { name: '… 95 of 100 frames within', value: median(runs.map(({ usual }) => usual)), unit: 'ms', limit: 33 },
  ];
}
