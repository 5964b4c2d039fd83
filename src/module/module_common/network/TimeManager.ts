/** The school's clock: the date of its last reply, carried on by a clock that the user cannot set. */
export class TimeManager {
  private static instance?: TimeManager;
  /** What the server's time is ahead of the monotonic clock, in milliseconds. */
  private differenceTime = 0;
  private isServerTime = false;
  private isHeld = false;
  private last = 0;
  /** How often the clock may have stood still: what was asked before tells nothing of the time since. */
  absences = 0;

  static getInstance() {
    TimeManager.instance ??= new TimeManager();
    return TimeManager.instance;
  }

  calculateDiff(serverTime: number) {
    if (serverTime === 0) return;
    this.isServerTime = true;
    this.isHeld = false;
    this.differenceTime = serverTime - performance.now();
  }

  /** Milliseconds since the epoch; before the first reply those of the device. */
  getServerTime(): number {
    if (!this.isHeld) this.last = this.isServerTime ? this.differenceTime + performance.now() : Date.now();
    return this.last;
  }

  getServerTimeSec(): number {
    return this.getServerTime() / 1000;
  }

  /** Stands still until the school has answered, or will not: nothing runs out by mistake meanwhile. */
  async holdFor(question: () => Promise<unknown>) {
    this.absences += 1;
    this.isHeld = true;
    const { absences } = this;
    await question().catch(() => undefined);
    if (absences === this.absences) this.isHeld = false;
  }
}
