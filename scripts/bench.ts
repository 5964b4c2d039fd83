import { readdirSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import type { Page } from 'playwright-core';
import { builtApp } from '../demo/builtApp';
import { listen, site } from '../demo/server';
import { buildWeb } from './build';
import { launchChromium } from './chromium';

export interface Bench {
  /** Measures a few times, each in a new browser window with the processor slowed four times; gives the median. */
  measure(work: (page: Page) => Promise<number>, runs?: number): Promise<number>;
}

/** One line of the table. */
export interface Measured {
  name: string;
  value: number;
  unit: 'KB' | 'ms' | '';
  /** What it should not exceed. */
  limit?: number;
}

export const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];

/** Runs the measurements of scripts/bench, or those whose file names contain a word; each gives lines of the table. */
export default async function bench() {
  const [, , , word = ''] = process.argv;
  await buildWeb({ forRelease: true });
  const server = await listen(0, site(builtApp()).fetch);
  const browser = await launchChromium();
  const measure: Bench['measure'] = async (work, runs = 3) => {
    const values: number[] = [];
    for (let run = 0; run < runs; run += 1) {
      const context = await browser.newContext({
        baseURL: `http://localhost:${(server.address() as AddressInfo).port}`,
        viewport: { width: 375, height: 812 },
        hasTouch: true,
      });
      const page = await context.newPage();
      await (await context.newCDPSession(page)).send('Emulation.setCPUThrottlingRate', { rate: 4 });
      values.push(await work(page));
      await context.close();
    }
    return median(values);
  };
  try {
    for (const file of readdirSync('scripts/bench').filter((name) => name.includes(word) && name.endsWith('.ts'))) {
      const lines: Measured[] = await require(`./bench/${file}`).default({ measure });
      for (const { name, value, unit, limit } of lines) {
        const aim = limit ? `${value > limit ? '✗' : '✓'} at most ${limit}` : '';
        const figure = unit ? Math.round(value) : value.toFixed(2);
        console.log(`${name.padEnd(44)}${String(figure).padStart(6)} ${unit}  ${aim}`);
      }
    }
  } finally {
    await browser.close();
    server.close();
  }
}
