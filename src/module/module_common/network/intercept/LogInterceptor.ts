import type { Interceptor, RealTaskChain } from '../RealTaskChain';
import { redactUrl } from '../redactUrl';

const SECRET_HEADERS = ['authorization', 'deviceid'];
const LINE = '-'.repeat(49);

export class LogInterceptor implements Interceptor {
  async intercept(chain: RealTaskChain) {
    const { input, init } = chain.request;
    const headers = Object.entries(init.headers ?? {}).filter(([name]) => !SECRET_HEADERS.includes(name.toLowerCase()));
    console.log('HttpRequest', redactUrl(input), init.method, Object.fromEntries(headers));
    console.log(LINE);
    const result = await chain.proceed(chain.request);
    if (result.response.ok) this.logReply(input, result.response.clone());
    return result;
  }

  private async logReply(input: string, response: Response) {
    try {
      const { code, msg } = await response.json();
      console.log('HttpResponse', redactUrl(input), code, msg);
      console.log(LINE);
    } catch {
      // A reply that is no JSON record is the caller's failure, not the log's.
    }
  }
}
