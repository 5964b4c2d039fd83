import { asNoAnswer, NoAnswer } from './failures';

/**
 * Waits only so long, in milliseconds. Requests to the school do so by themselves. The limit itself ends the waiting:
 * iPhones go on reading what was aborted, Android takes what has come by then for the whole, and both name their failures
 * in their own ways.
 */
export const inTime = <Result>(work: Promise<Result>, patience: number, controller?: AbortController) =>
  new Promise<Result>((resolve, reject) => {
    const timer = setTimeout(() => {
      reject(new NoAnswer('no answer in time', 'silence'));
      controller?.abort();
    }, patience);
    work
      .finally(() => clearTimeout(timer))
      .catch(asNoAnswer)
      .then(resolve, reject);
  });
