import { HttpResponse } from '../HttpResponse';
import type { Interceptor, RealTaskChain } from '../RealTaskChain';

/** Callers want the data; the envelope goes only to those that asked for it or must read its code. */
export class DataExchangeIntercept implements Interceptor {
  async intercept(chain: RealTaskChain) {
    const result = await chain.proceed(chain.request);
    const isOrigin = chain.request.init.isOriginResponse || result.isOrigin;
    return isOrigin ? result : new HttpResponse(result.response.data);
  }
}
