import type { AddressInfo } from 'node:net';
import type { Page } from 'playwright-core';
import { builtApp } from '../../demo/builtApp';
import { listen, site } from '../../demo/server';
import { type Bench, type Measured, median } from '../bench';
import { compress, expo } from '../build';
import { FIRST_LOAD_LIMIT, firstLoadOf, noteFirstLoad } from '../firstLoad';
import { Problem } from '../tool';

const EMPTY_APP = 'build/emptyApp';

/** An app with a single text, as anybody's first one on the same framework. */
async function serveEmptyApp() {
  const { ok, output } = await expo(`export --platform web --output-dir ${process.cwd()}/${EMPTY_APP}`, {
    folder: `${__dirname}/emptyApp`,
  });
  if (!ok) throw new Problem('The empty app could not be built: see above.', output);
  await compress(EMPTY_APP);
  return listen(0, site(builtApp(EMPTY_APP)).fetch);
}

/** Opens an app for the first time on a line with 1.6 Mbit/s and 150 ms; gives when there is a text, and a block's title. */
async function arrive(page: Page, address: string) {
  const line = { offline: false, latency: 150, downloadThroughput: 200_000, uploadThroughput: 100_000 };
  await (await page.context().newCDPSession(page)).send('Network.emulateNetworkConditions', line);
  await page.goto(address, { waitUntil: 'commit' });
  const appears = async (selector: string) => {
    const shown = await page.waitForFunction(
      (what) => document.querySelector(what)?.textContent && performance.now(),
      selector,
    );
    return Number(await shown.jsonValue());
  };
  return { text: await appears('#root'), rows: await appears('[role=heading], h1') };
}

/** What a new visitor waits for, next to an empty app. */
export default async function firstLoad({ measure }: Bench): Promise<Measured[]> {
  await noteFirstLoad();
  const server = await serveEmptyApp();
  const emptyApp = `http://localhost:${(server.address() as AddressInfo).port}`;
  const runs: Record<'empty' | 'text' | 'rows', number>[] = [];
  // In turn, so that whatever else keeps the machine busy slows down both.
  for (let run = 0; run < 7; run += 1) {
    const empty = await measure(async (page) => (await arrive(page, emptyApp)).text, 1);
    await measure(async (page) => runs.push({ empty, ...(await arrive(page, '/')) }), 1);
  }
  server.close();
  const size = firstLoadOf('build/web');
  const time = (name: 'text' | 'rows') => median(runs.map((run) => run[name]));
  const ratio = (name: 'text' | 'rows') => median(runs.map((run) => run[name] / run.empty));
  return [
    { name: 'First load, JavaScript (gzip)', value: size, unit: 'KB', limit: FIRST_LOAD_LIMIT },
    { name: "… to an empty app's", value: size / firstLoadOf(EMPTY_APP), unit: '' },
    { name: 'Home page, first text', value: time('text'), unit: 'ms' },
    { name: "… to an empty app's", value: ratio('text'), unit: '', limit: 1.5 },
    { name: 'Home page, first rows', value: time('rows'), unit: 'ms' },
    { name: "… to an empty app's first text", value: ratio('rows'), unit: '', limit: 1.9 },
  ];
}
