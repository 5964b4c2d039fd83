import type { Page } from 'playwright-core';
import type { Bench, Measured } from '../bench';
import { layoutShift, scrollFast } from '../observe';

/** Opens the list that holds a course, and gives the course's row once it can be pressed. */
async function findRow(page: Page, title: string) {
  await page.goto('/course_search');
  await page.getByRole('textbox').fill(title);
  await page.keyboard.press('Enter');
  const row = page.getByRole('button', { name: title });
  await row.waitFor();
  await page.waitForLoadState('networkidle');
  return row;
}

/** Milliseconds from a tap on a course's row to its title on the course's own page. */
async function open(page: Page, title: string) {
  const row = await findRow(page, title);
  const start = await page.evaluate(() => performance.now());
  await row.tap();
  await page.getByRole('heading', { name: title }).waitFor();
  return (await page.evaluate(() => performance.now())) - start;
}

export default async function coursePage({ measure }: Bench): Promise<Measured[]> {
  const shifts: number[] = [];
  const title = await measure(async (page) => {
    const time = await open(page, '大学英语四级 30 天冲刺班');
    await page.waitForLoadState('networkidle');
    shifts.push(await layoutShift(page));
    return time;
  }, 5);
  const frame = await measure(async (page) => {
    await open(page, '算法五百题：逐题讲解');
    await page.getByText('第 500 题').waitFor({ state: 'attached' });
    return (await scrollFast(page)).usual;
  }, 5);
  return [
    { name: 'Course page, from the tap to the title', value: title, unit: 'ms' },
    { name: 'Course page, layout shift', value: Math.max(...shifts), unit: '', limit: 0.1 },
    { name: '500 lessons, 95 of 100 frames within', value: frame, unit: 'ms', limit: 33 },
  ];
}
