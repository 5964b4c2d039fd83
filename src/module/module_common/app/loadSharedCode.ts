declare global {
  /** Fetches a part of the app; the bundler's own code calls it for every `import()`. */
  var __loadBundleAsync: (address: string) => Promise<unknown>;
}

/** When a new visitor has seen the first page, with its pictures, on a slow line. */
const QUIET_AFTER = 8000;

/** In browsers: the code that several features share comes with the first of them that opens, or before, in quiet. */
export function loadSharedCode() {
  // Named by the page, see scripts/build.ts. While the app is developed each part brings all that it needs.
  const file = document.querySelector<HTMLLinkElement>('link[rel=shared-code]');
  if (!file) return;
  const load = globalThis.__loadBundleAsync;
  globalThis.__loadBundleAsync = (address) => Promise.all([load(address), load(file.href)]);
  setTimeout(() => {
    file.rel = 'prefetch';
  }, QUIET_AFTER);
}
