import type { Bench, Measured } from '../bench';

/** How long the page stands still at worst while a list is scrolled fast. */
export default async function scrolling({ measure }: Bench): Promise<Measured[]> {
  const value = await measure(async (page) => {
    await page.goto('/simple', { waitUntil: 'networkidle' });
    await page.getByText('3', { exact: true }).waitFor();
    const frames = page.evaluate(async () => {
      let longest = 0;
      let last = await new Promise(requestAnimationFrame);
      const end = last + 2000;
      while (last < end) {
        const now = await new Promise(requestAnimationFrame);
        longest = Math.max(longest, now - last);
        last = now;
      }
      return longest;
    });
    const touch = await page.context().newCDPSession(page);
    await touch.send('Input.synthesizeScrollGesture', { x: 180, y: 600, yDistance: -4000, speed: 3000 });
    const moved = await page.evaluate(() =>
      [...document.querySelectorAll('#root *')].some((view) => view.scrollTop > 0),
    );
    if (!moved) throw new Error('The list did not scroll.');
    return frames;
  });
  return [{ name: 'Longest frame in a list (slowed 4 times)', value, unit: 'ms' }];
}
