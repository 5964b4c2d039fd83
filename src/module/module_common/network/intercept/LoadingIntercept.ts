import { observable } from 'mobx';
import type { Interceptor, RealTaskChain } from '../RealTaskChain';

/** Counts the running requests that want the page covered; `LoadingOverlay` draws the cover. */
export class LoadingIntercept implements Interceptor {
  static readonly running = observable.box(0);

  async intercept(chain: RealTaskChain) {
    const { running } = LoadingIntercept;
    const { showLoading, isQuiet } = chain.request.extra;
    if (!showLoading || isQuiet) return chain.proceed(chain.request);
    running.set(running.get() + 1);
    try {
      return await chain.proceed(chain.request);
    } finally {
      running.set(running.get() - 1);
    }
  }
}
