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
    if (result.response.ok) this.logReply(chain.request, result.response);
    return result;
  }

  /** As soon as somebody reads it. Of a copy, phones would decode both in JavaScript, and not one by themselves. */
  private logReply({ input, init }: HttpRequest, response: Response) {
    const read = response.json.bind(response);
    response.json = async () => {
      const body = await read();
      // To a caller who wants the whole envelope the message can be data too, such as the user's WeChat account.
      console.log('HttpResponse', redactUrl(input), body?.code, init.isOriginResponse ? '***' : body?.msg);
      console.log(LINE);
      return body;
    };
  }
}
