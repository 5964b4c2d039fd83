import { warn } from '@common/helper/failure/warn';

/** Of several tasks only the newest counts: the result of one that was overtaken, or outlived its view, is dropped. */
export class Latest {
  private newest = 0;

  /** A failure of `done` counts as a failure of the task. */
  async run<Result>(task: () => Promise<Result>, done: (result: Result) => void, failed?: (error: unknown) => void) {
    const number = ++this.newest;
    try {
      const result = await task();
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
