import { existsSync, statSync } from 'node:fs';
import type { Bench, Measured } from '../bench';

/** What a new visitor's browser fetches and how long it takes until the first page shows. */
export default async function firstLoad({ measure }: Bench): Promise<Measured[]> {
  const size = await measure(async (page) => {
    let bytes = 0;
    page.on('request', (request) => {
      const packed = `build/web${new URL(request.url()).pathname}.gz`;
      if (request.resourceType() === 'script' && existsSync(packed)) bytes += statSync(packed).size;
    });
    await page.goto('/', { waitUntil: 'networkidle' });
    return bytes / 1024;
  });
  const time = await measure(async (page) => {
    await page.goto('/', { waitUntil: 'commit' });
    const shown = await page.waitForFunction(
      () => document.title === '首页' && document.querySelector('#root')?.textContent && performance.now(),
    );
    return Number(await shown.jsonValue());
  });
  return [
    { name: 'First load, JavaScript (gzip)', value: size, unit: 'KB', limit: 330 },
    { name: 'First page shows (slowed 4 times)', value: time, unit: 'ms' },
  ];
}
