import { HttpResponse } from '../HttpResponse';
import type { Interceptor, RealTaskChain } from '../RealTaskChain';

/** After so long a silent server counts as one that can't be reached. Questions can be asked again soon. */
const patience = (method?: string) => (method === 'GET' ? 10_000 : 20_000);

export class RequestApiInterceptor implements Interceptor {
  async intercept({ request: { input, init } }: RealTaskChain) {
    const controller = new AbortController();
    const isUpload = init.body instanceof FormData;
    const timer = isUpload ? undefined : setTimeout(() => controller.abort(), patience(init.method));
    try {
      return new HttpResponse(await fetch(input, { ...init, signal: controller.signal }));
    } finally {
      clearTimeout(timer);
    }
  }
}
