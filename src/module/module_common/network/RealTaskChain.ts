import type { HttpRequest } from './HttpRequest';
import type { HttpResponse } from './HttpResponse';

/** May change the request before it calls `proceed`, and the response that comes back from there. */
export interface Interceptor {
  intercept(chain: RealTaskChain): Promise<HttpResponse>;
}

/** One step on a request's way: the interceptors from `index` on are still to come. */
export class RealTaskChain {
  constructor(
    private readonly interceptors: Interceptor[],
    private readonly index: number,
    readonly request: HttpRequest,
  ) {}

  async proceed(request: HttpRequest): Promise<HttpResponse> {
    const interceptor = this.interceptors[this.index];
    if (!interceptor) throw new Error('index error');
    return interceptor.intercept(new RealTaskChain(this.interceptors, this.index + 1, request));
  }
}
