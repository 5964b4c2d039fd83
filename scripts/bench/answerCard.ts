/*
 * Times how soon the answer card stands on the screen when the book of wrong questions is long.
 * `open` logs in, answers the request for the card with the list below instead of the school's,
 * and starts a watcher in the page that takes the time from the tap itself.
 */
import type { Page } from 'playwright-core';
import type { Bench, Measured } from '../bench';

const list = Array.from({ length: 2200 }, (_, index) => ({
  sort: index + 1,
  question_id: 1 + (index % 40),
  status: 3,
}));

/** Milliseconds from the tap until the card of a long book of wrong questions is painted. */
async function open(page: Page) {
  await page.goto('/course_search');
  await page.evaluate(() => (globalThis as any).globalStore.accountStore.loginSuccess('demo-1', 1, false));
  await page.route('**/errorCard', (route) => route.fulfill({ json: { code: 200, msg: '', data: { list } } }));
  await page.goto('/Practise_mistake_question?is_all=1');
  await page.getByRole('button', { name: '答题卡' }).waitFor();
  await page.waitForLoadState('networkidle');
  // Not awaited yet: the watcher must listen before the tap further down, and would wait for ever
  // if that tap had to wait for it.
  const time = page.evaluate(async () => {
    const tap = await new Promise<Event>((resolve) =>
      addEventListener('pointerup', resolve, { capture: true, once: true }),
    );
    while (!document.querySelector('[aria-label^="第2题"]')) await new Promise(requestAnimationFrame);
    // The entry is in the page by now; the frame that paints it comes before this one.
    await new Promise(requestAnimationFrame);
    return performance.now() - tap.timeStamp;
  });
  await page.getByRole('button', { name: '答题卡' }).tap();
  return time;
}

export default async function answerCard({ measure }: Bench): Promise<Measured[]> {
  const card = await measure(open);
  return [{ name: 'Answer card of 2,200 questions, from the tap', value: card, unit: 'ms', limit: 400 }];
}
