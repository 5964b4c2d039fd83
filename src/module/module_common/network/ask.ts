import { isBrowser } from '@common/style/device';
import type { HttpRequest } from './HttpRequest';

interface Question {
  reply: Promise<Response>;
  controller: AbortController;
}

declare global {
  /** What the page has asked while the app's code was still on its way, by address and headers: see public/index.html. */
  var askedAhead: Record<string, Question> | undefined;
}

/** After the start: what the app has not asked by now would pass for a fresh answer later. */
export function forgetAskedAhead() {
  for (const { controller } of Object.values(globalThis.askedAhead ?? {})) controller.abort();
  globalThis.askedAhead = {};
}

/** Sends a request, unless the page has asked the very same already. */
export function ask({ input, init, extra }: HttpRequest): Question {
  const question = input + JSON.stringify(init.headers);
  const asked = globalThis.askedAhead?.[question];
  if (asked) {
    delete globalThis.askedAhead?.[question];
    return asked;
  }
  const controller = new AbortController();
  const reply = fetch(input, {
    ...init,
    // Browsers would answer whoever comes back from another site from their cache, however old that is.
    cache: isBrowser ? 'no-cache' : undefined,
    keepalive: extra.outlivesPage,
    signal: controller.signal,
  });
  return { reply, controller };
}
