import type { HttpRequest } from '../HttpRequest';
import type { Interceptor, RealTaskChain } from '../RealTaskChain';
import { redactUrl } from '../redactUrl';

const SECRET_HEADERS = ['authorization', 'deviceid'];
const LINE = '-'.repeat(49);

/** In a step of its own: while somebody watches a browser's console, each line takes a millisecond. */
const print = (...words: unknown[]) => void setTimeout(() => console.log(`${words.join(' ')}\n${LINE}`));

export class LogInterceptor implements Interceptor {
  async intercept(chain: RealTaskChain) {
    const { input, init } = chain.request;
    const headers = Object.entries(init.headers ?? {}).filter(([name]) => !SECRET_HEADERS.includes(name.toLowerCase()));
    print('HttpRequest', redactUrl(input), init.method, JSON.stringify(Object.fromEntries(headers)));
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
      print('HttpResponse', redactUrl(input), body?.code, init.isOriginResponse ? '***' : body?.msg);
      return body;
    };
  }
}
