/*
 * Times the answering of five practice questions in a row, with one watcher in the page for each
 * tap. The watcher follows the chosen option as it appears and goes again, and gives both times
 * together. The options' times are reduced to a median within each run, those of the questions
 * only at the end.
 */
import type { Page } from 'playwright-core';
import { type Bench, type Measured, median } from '../bench';

/** Milliseconds from a tap until the option shows as chosen, and from the school's reply until the next question shows. */
const watchTap = (page: Page) =>
  page.evaluate(async (chosen) => {
    const tap = await new Promise<Event>((resolve) =>
      addEventListener('pointerup', resolve, { capture: true, once: true }),
    );
    while (!document.querySelector(chosen)) await new Promise(requestAnimationFrame);
    // What stands in the page by now is painted before the next frame.
    await new Promise(requestAnimationFrame);
    const option = performance.now() - tap.timeStamp;
    // The next question starts with nothing chosen, so it has arrived once the chosen option is
    // gone.
    while (document.querySelector(chosen)) await new Promise(requestAnimationFrame);
    await new Promise(requestAnimationFrame);
    // Earlier questions leave their entries in this list too; the last one belongs to the newest
    // reply.
    const replies = performance.getEntriesByType('resource').filter(({ name }) => name.includes('practice/question'));
    return { option, question: performance.now() - (replies.at(-1) as PerformanceResourceTiming).responseEnd };
  }, '[role=radio][aria-checked=true]');

export default async function practice({ measure }: Bench): Promise<Measured[]> {
  // Shared by the runs: three runs of five taps leave 15 times here, and the median is taken over
  // them all.
  const questions: number[] = [];
  const option = await measure(async (page) => {
    await page.goto('/');
    await page.evaluate(() => (globalThis as any).globalStore.accountStore.loginSuccess('demo-1', 1, false));
    await page.goto('/practise_special?id=132');
    const options: number[] = [];
    for (let tap = 0; tap < 5; tap += 1) {
      await page.getByRole('radio').nth(1).waitFor();
      // Started before the tap and awaited after it, or the tap would be missed.
      const times = watchTap(page);
      await page.getByRole('radio').nth(1).tap();
      options.push((await times).option);
      questions.push((await times).question);
    }
    return median(options);
  });
  return [
    { name: 'Practice, from a tap to the chosen option', value: option, unit: 'ms', limit: 100 },
    { name: '… from a reply to the next question', value: median(questions), unit: 'ms', limit: 100 },
  ];
}
