import { warn } from '@common/helper/failure/warn';
import { NoAnswer } from '@common/network/failures';
import { inTime } from '@common/network/inTime';
import { globalImages } from '@common/res/globalImages';
import { loadNewVersion } from './loadNewVersion';

type Load = (address: string) => Promise<unknown>;

declare global {
  /** Fetches a part of the app; the bundler's own code calls it for every `import()`. */
  var __loadBundleAsync: Load;
}

/** When a new visitor has seen the first page, with its pictures, on a slow line. */
const QUIET_AFTER = 8000;

/** A file of which nothing arrives for so long counts as one that does not come. */
const PATIENCE = 20_000;

/** Brings a file into the browser's cache, where its script finds it: scripts tell nothing of what has arrived so far. */
async function fetchFile(address: string) {
  const controller = new AbortController();
  const insist = <Part>(part: Promise<Part>) => inTime(part, PATIENCE, controller);
  const { ok, body } = await insist(fetch(address, { signal: controller.signal }));
  if (!ok) throw new Error('no file');
  const reader = body?.getReader();
  while (reader && !(await insist(reader.read())).done);
}

/** Makes a file that kept silent, or in whose place something else came, fail like one that is not there. */
function insist(load: Load): Load {
  const garbled = new Set<string>();
  window.addEventListener('error', ({ filename, error }) => error instanceof SyntaxError && garbled.add(filename));
  /** The bundler and the browser remember what they were asked for. So each new try has another name. */
  const names = new Map<string, string>();
  const tryOnce = async (file: string) => {
    const name = names.get(file) ?? new URL(file, window.location.href).href;
    try {
      await fetchFile(name);
      await inTime(load(name), PATIENCE).catch(() => garbled.add(name));
      if (garbled.has(name)) throw new Error('no code');
    } catch (failure) {
      // Of a file that broke off the browser may have kept the beginning, under its name.
      if (!(failure instanceof NoAnswer)) names.set(file, `${name}?${Date.now()}`);
      throw failure;
    }
  };
  return (file) =>
    tryOnce(file).catch(async (failure) => {
      if (failure.reason === 'silence') throw failure;
      await tryOnce(file);
      // Browsers keep a file for good, also what they got while it was still being copied to the server.
      fetch(file, { cache: 'reload' }).catch(warn('a file stays broken'));
    });
}

/** In browsers: the code that several features share comes with the first of them that opens, or before, in quiet. */
export function loadSharedCode() {
  // Named by the page, see scripts/build.ts. While the app is developed each part brings all that it needs.
  const file = document.querySelector<HTMLLinkElement>('link[rel=shared-code]');
  if (!file) return;
  const load = insist(globalThis.__loadBundleAsync);
  let shared: Promise<unknown> | undefined;
  globalThis.__loadBundleAsync = (address) => {
    shared ??= load(file.href);
    return Promise.all([load(address), shared]).catch(async (failure) => {
      shared = undefined;
      await loadNewVersion();
      throw new NoAnswer(String(failure));
    });
  };
  setTimeout(() => {
    file.rel = 'prefetch';
    // It tells that there is no connection, and could not come then.
    new Image().src = (globalImages.module_common_ic_error as unknown as { uri: string }).uri;
  }, QUIET_AFTER);
}
