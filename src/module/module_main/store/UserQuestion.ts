import { isLeft, presentGround } from '@common/ground/ground';

/** In milliseconds. Later, something may have changed since the question was sent. */
const AT_ONCE = 1000;

/**
 * What several places ask the school about its user, after a login all at once: they share one request. A good answer also
 * shows while a newer question is under way, for that one may fail.
 */
export class UserQuestion<Reply = unknown> {
  private asked = 0;
  private shown = 0;
  private underWay?: { ground: string; since: number; answer: Promise<void> };

  constructor(
    private readonly send: () => Promise<Reply>,
    private readonly show: (reply: Reply) => void,
  ) {}

  /** Fails as the request does. */
  async ask() {
    if (!globalStore.accountStore.isLogin) return;
    const ground = JSON.stringify(presentGround());
    const since = performance.now();
    if (this.underWay?.ground !== ground || since - this.underWay.since > AT_ONCE)
      this.underWay = { ground, since, answer: this.askAnew() };
    await this.underWay.answer;
  }

  private async askAnew() {
    const number = ++this.asked;
    const ground = presentGround();
    try {
      const reply = await this.send();
      if (number < this.shown || isLeft(ground, presentGround())) return;
      this.shown = number;
      this.show(reply);
    } finally {
      if (number === this.asked) this.underWay = undefined;
    }
  }
}
