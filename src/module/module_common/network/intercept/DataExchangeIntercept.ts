import { HttpResponse } from '../HttpResponse';
import type { Interceptor, RealTaskChain } from '../RealTaskChain';

/** Callers want the data; the envelope goes only to those that asked for it. */
export class DataExchangeIntercept implements Interceptor {
  async intercept(chain: RealTaskChain) {
    const result = await chain.proceed(chain.request);
    return chain.request.init.isOriginResponse ? result : new HttpResponse(result.response.data);
  }
}
