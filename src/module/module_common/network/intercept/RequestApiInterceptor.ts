import { ask } from '../ask';
import { NoAnswer } from '../failures';
import { HttpResponse } from '../HttpResponse';
import type { Interceptor, RealTaskChain } from '../RealTaskChain';
import { upload } from '../upload';

/** After so long a silent server counts as one that can't be reached. Questions can be asked again soon. */
export const patience = (method?: string) => (method === 'GET' ? 10_000 : 20_000);

export class RequestApiInterceptor implements Interceptor {
  async intercept({ request }: RealTaskChain) {
    const { init } = request;
    if (init.body instanceof FormData) return new HttpResponse(await upload(request));
    const { reply, controller } = ask(request);
    let timer: ReturnType<typeof setTimeout> | undefined;
    const silence = new Promise<never>((_, reject) => {
      timer = setTimeout(() => {
        // First: phones go on reading what was aborted, and name the failure in their own ways.
        reject(new NoAnswer('the school keeps silent', true));
        controller.abort();
      }, patience(init.method));
    });
    const inTime = <Part>(part: Promise<Part>) =>
      Promise.race([part, silence]).catch((failure) => {
        clearTimeout(timer);
        throw failure instanceof NoAnswer ? failure : new NoAnswer(String(failure));
      });
    const response = await inTime(reply);
    // Browsers have only the head of the reply by now, and the rest may stop half-way.
    const read = response.json.bind(response);
    response.json = async () => {
      const body = await inTime(read());
      clearTimeout(timer);
      return body;
    };
    return new HttpResponse(response);
  }
}
