import { NoAnswer } from '@common/network/failures';

/** In milliseconds. */
const SHORTEST = 15_000;
const LONGEST = 120_000;

/**
 * Tries again later what has not reached the school. The longer that is silent, the longer are the pauses, and each device has
 * its own: after a failure thousands wait for the same server, and together would keep it down.
 */
export class Retries {
  private timer?: ReturnType<typeof setTimeout>;
  private pause = SHORTEST;

  constructor(private readonly tryAgain: () => void) {}

  afterFailure(failure: unknown) {
    if (this.timer) return;
    const isSilent = failure instanceof NoAnswer && failure.reason !== 'no line';
    if (!isSilent) this.pause = SHORTEST;
    this.start();
    if (isSilent) this.pause = Math.min(this.pause * 2, LONGEST);
  }

  /** The school is back: nothing waits for the end of a long pause. */
  afterSuccess() {
    if (this.pause === SHORTEST) return;
    this.pause = SHORTEST;
    if (!this.timer) return;
    clearTimeout(this.timer);
    this.start();
  }

  private start() {
    const pause = this.pause * (1 + Math.random());
    this.timer = setTimeout(() => {
      this.timer = undefined;
      this.tryAgain();
    }, pause);
  }
}
