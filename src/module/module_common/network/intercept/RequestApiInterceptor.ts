import { HttpResponse } from '../HttpResponse';
import type { Interceptor, RealTaskChain } from '../RealTaskChain';

export class RequestApiInterceptor implements Interceptor {
  async intercept({ request }: RealTaskChain) {
    return new HttpResponse(await fetch(request.input, request.init));
  }
}
