import type { RequestOptions } from './HttpRequest';
import { HttpRequestBuilder } from './HttpRequestBuilder';
import type { Values } from './HttpUtils';

/**
 * Requests to the school's server. They give the data of its reply; refusals are shown to the user on the way and
 * reach the caller as a failure that carries the envelope.
 */
export class Http {
  static load(url: string) {
    return new HttpRequestBuilder(url);
  }

  static get<Data = unknown>(url: string, params?: Values, options?: RequestOptions) {
    return Http.load(url).params(params).options(options).get<Data>();
  }

  static post<Data = unknown>(url: string, body?: unknown, params?: Values, options?: RequestOptions) {
    return Http.load(url).body(body).params(params).options(options).post<Data>();
  }

  static put<Data = unknown>(url: string, body?: unknown, params?: Values, options?: RequestOptions) {
    return Http.load(url).body(body).params(params).options(options).put<Data>();
  }

  static delete<Data = unknown>(url: string, body?: unknown, params?: Values, options?: RequestOptions) {
    return Http.load(url).body(body).params(params).options(options).delete<Data>();
  }
}
