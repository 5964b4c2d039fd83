import type { HttpRequest } from '../HttpRequest';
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
    if (result.response.ok) this.logReply(chain.request, result.response.clone());
    return result;
  }

  private async logReply({ input, init }: HttpRequest, response: Response) {
    try {
      const { code, msg } = await response.json();
      // To a caller who wants the whole envelope the message can be data too, such as the user's WeChat account.
      console.log('HttpResponse', redactUrl(input), code, init.isOriginResponse ? '***' : msg);
      console.log(LINE);
    } catch {
      // A reply that is no JSON record is the caller's failure, not the log's.
    }
  }
}
