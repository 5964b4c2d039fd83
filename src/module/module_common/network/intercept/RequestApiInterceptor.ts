import { ask } from '../ask';
import { HttpResponse } from '../HttpResponse';
import { inTime } from '../inTime';
import type { Interceptor, RealTaskChain } from '../RealTaskChain';
import { upload } from '../upload';

/** After so long a silent server counts as one that can't be reached. Questions can be asked again soon. */
export const patience = (method?: string) => (method === 'GET' ? 10_000 : 20_000);

export class RequestApiInterceptor implements Interceptor {
  async intercept({ request }: RealTaskChain) {
    const { init } = request;
    if (init.body instanceof FormData) return new HttpResponse(await upload(request));
    const { reply, controller } = ask(request);
    const insist = <Part>(part: Promise<Part>) => inTime(part, patience(init.method), controller);
    const response = await insist(reply);
    // Browsers have only the head of the reply by now, and the rest may stop half-way.
    const read = response.json.bind(response);
    response.json = () => insist(read());
    return new HttpResponse(response);
  }
}
