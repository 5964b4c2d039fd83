import { accepted } from '@common/pay/readRefusal';
import { warn } from './warn';

/**
 * Of several tasks only the newest counts: the result of one that was overtaken, or that outlived its view, is dropped.
 * A refusal of the school is a failure.
 */
export class Latest {
  private newest = 0;

  /** A failure of `done` counts as a failure of the task. */
  async run<Result>(task: () => Promise<Result>, done: (result: Result) => void, failed?: (error: unknown) => void) {
    const number = ++this.newest;
    try {
      const result = accepted(await task());
      if (number === this.newest) done(result);
    } catch (error) {
      if (number !== this.newest) return;
      warn('loading failed')(error);
      failed?.(error);
    }
  }

  /** The task that is under way counts no longer. */
  drop() {
    this.newest++;
  }
}
