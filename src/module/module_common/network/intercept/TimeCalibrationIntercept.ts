/*
 * Sets the app's clock by the date header of a reply, unless `absences` has changed while the
 * request was under way.
 */
import type { Interceptor, RealTaskChain } from '../RealTaskChain';
import { TimeManager } from '../TimeManager';

export class TimeCalibrationIntercept implements Interceptor {
  async intercept(chain: RealTaskChain) {
    const clock = TimeManager.getInstance();
    const { absences } = clock;
    const result = await chain.proceed(chain.request);
    const date = Date.parse(result.response.headers.get('date') ?? '');
    // An unreadable date parses to NaN, so the device's own time is used.
    if (absences === clock.absences) clock.calculateDiff(date || Date.now());
    return result;
  }
}
