import { HttpResponse } from '../HttpResponse';
import type { Interceptor, RealTaskChain } from '../RealTaskChain';

/** After so long a silent server counts as one that can't be reached. Uploads may take their time. */
const PATIENCE = 20_000;

export class RequestApiInterceptor implements Interceptor {
  async intercept({ request: { input, init } }: RealTaskChain) {
    const controller = new AbortController();
    const timer = init.body instanceof FormData ? undefined : setTimeout(() => controller.abort(), PATIENCE);
    try {
      return new HttpResponse(await fetch(input, { ...init, signal: controller.signal }));
    } finally {
      clearTimeout(timer);
    }
  }
}
