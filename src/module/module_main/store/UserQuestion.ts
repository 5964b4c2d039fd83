import { isLeft, presentGround } from '@common/ground/ground';

/** In milliseconds. Later, something may have changed since the question was sent. */
const AT_ONCE = 1000;

/** For so long, the page that opens after a login takes what the login has asked. */
const AFTER_LOGIN = 10_000;

/**
 * What several places ask the school about its user, after a login all at once: they share one request. A good answer also
 * shows while a newer question is under way, for that one may fail.
 */
export class UserQuestion<Reply = unknown> {
  private asked = 0;
  private shown = 0;
  private underWay?: { ground: string; since: number; answer: Promise<void> };
  /** What no page has taken yet. */
  private early?: { ground: string; end: number; answer: Promise<void> };

  constructor(
    private readonly send: () => Promise<Reply>,
    private readonly show: (reply: Reply) => void,
  ) {}

  /** As soon as somebody has logged in. The page that opens next asks too, and takes the same answer. */
  async askEarly() {
    const answer = this.ask();
    this.early = { ground: JSON.stringify(presentGround()), end: performance.now() + AFTER_LOGIN, answer };
    try {
      await answer;
    } catch (failure) {
      this.early = undefined;
      throw failure;
    }
  }

  /** Fails as the request does. */
  async ask() {
    if (!globalStore.accountStore.isLogin) return;
    const ground = JSON.stringify(presentGround());
    const since = performance.now();
    const { early } = this;
    this.early = undefined;
    if (early?.ground === ground && since < early.end) return early.answer;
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
