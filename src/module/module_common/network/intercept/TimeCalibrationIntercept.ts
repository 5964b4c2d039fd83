import type { Interceptor, RealTaskChain } from '../RealTaskChain';
import { TimeManager } from '../TimeManager';

export class TimeCalibrationIntercept implements Interceptor {
  async intercept(chain: RealTaskChain) {
    const result = await chain.proceed(chain.request);
    const date = Date.parse(result.response.headers.get('date') ?? '');
    TimeManager.getInstance().calculateDiff(date || Date.now());
    return result;
  }
}
