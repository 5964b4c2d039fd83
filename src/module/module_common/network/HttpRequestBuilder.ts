/*
 * Collects the parts of a request in fields and sends them through `HttpClient` once a method such
 * as `get` or `post` is called. The setters return the builder, so they chain in any order, but
 * they must come before the sending call, which reads the fields at once.
 */
import { HttpClient } from './HttpClient';
import type { RequestOptions } from './HttpRequest';
import { HttpUtils, type Values } from './HttpUtils';

/** For requests that the four calls of `Http` don't cover: form data, and replies needed with their envelope. */
export class HttpRequestBuilder {
  private query?: Values;
  private content?: unknown;
  private isFormData = false;
  private extra: RequestOptions = {};
  private isOriginResponse = false;

  constructor(private readonly url: string) {}

  params(params?: Values) {
    this.query = params;
    return this;
  }

  body(body?: unknown) {
    this.content = body;
    return this;
  }

  formData() {
    this.isFormData = true;
    return this;
  }

  options(options: RequestOptions = {}) {
    // Replaces earlier options as a whole; two calls are not merged.
    this.extra = options;
    return this;
  }

  originResponse() {
    this.isOriginResponse = true;
    return this;
  }

  get = <Data = unknown>() => this.commonReq<Data>('GET');
  post = <Data = unknown>() => this.commonReq<Data>('POST');
  put = <Data = unknown>() => this.commonReq<Data>('PUT');
  delete = <Data = unknown>() => this.commonReq<Data>('DELETE');

  private commonReq<Data>(method: string) {
    const { isOriginResponse, extra, content } = this;
    // Converted only here, so `formData()` may come before or after `body()`. Without content the
    // JSON body is undefined, the form an empty one.
    const body = this.isFormData ? HttpUtils.objectToFormData(content as Values) : JSON.stringify(content);
    // `fetch` rejects a GET that has a body, so content set for one is dropped.
    return HttpClient.fetch<Data>(
      HttpUtils.appendParams(this.url, this.query),
      { method, headers: { ...extra.header }, isOriginResponse, ...(method !== 'GET' && { body }) },
      extra,
    );
  }
}
