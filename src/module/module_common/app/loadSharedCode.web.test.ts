import { loadSharedCode } from './loadSharedCode';

const files: string[] = [];
const scripts: string[] = [];
let pauses: number[];

/** A file comes in parts, with these pauses before each. */
async function answer(file: string) {
  // Names no script, so `loadNewVersion` finds nothing new and does not reload.
  if (file === '/') return { text: async () => '' };
  files.push(file.replace(/.*\//, ''));
  const parts = [...pauses];
  // The pause is taken before `done` is computed, so the last pause belongs to the final read.
  const read = () => new Promise((resolve) => setTimeout(resolve, parts.shift() ?? 0, { done: !parts.length }));
  return { ok: true, body: { getReader: () => ({ read }) } };
}

beforeAll(() => {
  jest.useFakeTimers();
  Object.assign(globalThis, {
    fetch: answer,
    __loadBundleAsync: async (file: string) => scripts.push(file.replace(/.*\//, '')),
  });
  document.head.append(Object.assign(document.createElement('link'), { rel: 'shared-code', href: '/shared.js' }));
  loadSharedCode();
});

async function load(file: string) {
  files.length = 0;
  scripts.length = 0;
  const outcome = globalThis.__loadBundleAsync(file).then(
    () => 'loaded',
    (failure) => failure.constructor.name,
  );
  await jest.advanceTimersByTimeAsync(100_000);
  return outcome;
}

test('code is waited for as long as some of it arrives, and what several pages share is asked for once', async () => {
  pauses = [0, 25_000];
  expect(await load('/page.js')).toBe('NoAnswer');
  expect([files, scripts]).toEqual([['shared.js', 'page.js'], []]);
  // 45 seconds in all, but each pause stays under the 20 seconds of `PATIENCE`.
  pauses = [15_000, 15_000, 15_000];
  expect(await load('/page.js')).toBe('loaded');
  expect([files, scripts]).toEqual([
    ['shared.js', 'page.js'],
    ['shared.js', 'page.js'],
  ]);
  expect(await load('/other.js')).toBe('loaded');
  expect(files).toEqual(['other.js']);
});
