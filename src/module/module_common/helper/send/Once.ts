import { observable } from 'mobx';

/**
 * Lets one action run at a time: a second press while the first works does nothing. It is for what does no harm twice, such
 * as to change or delete something. The page loads again also when that fails, by `finally` or `ifSilent`: it may have been
 * done before.
 */
export class Once {
  /** Views show by it that the press has arrived. */
  @observable accessor isRunning = false;

  async run(action: () => Promise<unknown>) {
    if (this.isRunning) return;
    this.isRunning = true;
    try {
      await action();
    } finally {
      this.isRunning = false;
    }
  }
}
