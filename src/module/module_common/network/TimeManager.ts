/** The school's clock: the date of its last reply, carried on by a clock that the user cannot set. */
export class TimeManager {
  private static instance?: TimeManager;
  /** What the server's time is ahead of the monotonic clock, in milliseconds. */
  private differenceTime = 0;
  private isServerTime = false;

  static getInstance() {
    TimeManager.instance ??= new TimeManager();
    return TimeManager.instance;
  }

  calculateDiff(serverTime: number) {
    if (serverTime === 0) return;
    this.isServerTime = true;
    this.differenceTime = serverTime - performance.now();
  }

  /** Milliseconds since the epoch; before the first reply those of the device. */
  getServerTime(): number {
    return this.isServerTime ? this.differenceTime + performance.now() : Date.now();
  }

  getServerTimeSec(): number {
    return this.getServerTime() / 1000;
  }
}
