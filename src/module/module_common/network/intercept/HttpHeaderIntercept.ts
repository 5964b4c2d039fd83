/*
 * Turns a relative path into a full address and writes the headers into the request before it goes
 * on. The school's number and the login token are added only when the address has the server's own
 * origin, so a request to another host gets neither from here.
 */
import { isWebAddress } from '@common/helper/link/openLink';
import { NativeAction } from '@common/host/NativeAction';
import { isIOS, isWeb } from '@common/style/device';
import type { RequestOptions } from '../HttpRequest';
import type { Interceptor, RealTaskChain } from '../RealTaskChain';

/** Completes the address and tells the server who asks, for which school and with which app. */
export class HttpHeaderIntercept implements Interceptor {
  async intercept(chain: RealTaskChain) {
    const { request } = chain;
    const server = NativeAction.getBaseUrl();
    // `/a` becomes `a` and is joined directly, so the base address must bring the slash between
    // them.
    if (!isWebAddress(request.input)) request.input = server + request.input.replace(/^\/+/, '');
    // Whole origins: an address that merely begins like the server's may be anybody's.
    const isSchoolServer = new URL(request.input).origin === new URL(server).origin;
    // `ask` compares these headers as JSON text with what the page has asked ahead, so a changed
    // name, value or order would miss that answer and send the request again.
    request.init.headers = {
      ...request.init.headers,
      DeviceType: request.extra.deviceType || this.getDeviceType(),
      'Access-Control-Expose-Headers': 'date',
      'Access-Control-Allow-Origin': '*',
      ...(isSchoolServer && { schoolid: String(request.extra.school ?? globalStore.campusStore.getSchoolId()) }),
      ...(isSchoolServer && this.getAuthorization(request.extra)),
      ...(!(request.init.body instanceof FormData) && { 'Content-Type': 'application/json' }),
    };
    return chain.proceed(request);
  }

  private getDeviceType() {
    if (isWeb()) return 'H5';
    return isIOS() ? 'IOS' : 'ANDROID';
  }

  private getAuthorization(options: RequestOptions): Record<string, string> {
    // An empty token counts as none and falls back to the saved one.
    const token = options.token || globalStore.accountStore.getToken();
    return token ? { Authorization: `Bearer ${token}` } : {};
  }
}
