/*
 * Sends one request through the chain of interceptors and gives the caller what comes out at the
 * outer end: the reply's data, or the envelope when `init` asks for it. A refusal or a silent
 * server rejects the promise instead of giving a value.
 */
import { type HttpInit, HttpRequest, type RequestOptions } from './HttpRequest';
import { DataExchangeIntercept } from './intercept/DataExchangeIntercept';
import { HttpHeaderIntercept } from './intercept/HttpHeaderIntercept';
import { LoadingIntercept } from './intercept/LoadingIntercept';
import { LogInterceptor } from './intercept/LogInterceptor';
import { RequestApiInterceptor } from './intercept/RequestApiInterceptor';
import { ResponseCodeHandleIntercept } from './intercept/ResponseCodeHandleIntercept';
import { TimeCalibrationIntercept } from './intercept/TimeCalibrationIntercept';
import { isAskedQuietly, keepTone } from './quietly';
import { RealTaskChain } from './RealTaskChain';

/** A request passes these from top to bottom, its reply from bottom to top. */
const interceptors = [
  new LoadingIntercept(),
  new DataExchangeIntercept(),
  new ResponseCodeHandleIntercept(),
  new HttpHeaderIntercept(),
  new TimeCalibrationIntercept(),
  new LogInterceptor(),
  new RequestApiInterceptor(),
];

export class HttpClient {
  /** Since the app's start. */
  static hasAnswered = false;

  static async fetch<Data>(input: string, init?: HttpInit, extra?: RequestOptions): Promise<Data> {
    // The quiet mark is spread last, so it wins even over an `isQuiet: false` from the caller.
    const request = new HttpRequest(input, init, { ...extra, ...(isAskedQuietly() && { isQuiet: true }) });
    const { response } = await keepTone(new RealTaskChain(interceptors, 0, request).proceed(request));
    // A request that throws doesn't get here, so a refusal leaves the flag as it was.
    HttpClient.hasAnswered = true;
    return response;
  }
}
