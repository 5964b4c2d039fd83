import { EventListenerHelper } from '@common/event/EventListenerHelper';
import { LoginEvent } from '@common/event/eventNames';
import { notePage } from '@common/helper/notePage';
import { showFailure } from '@common/helper/showFailure';
import { warn } from '@common/helper/warn';
import { NoAnswer } from '@common/network/failures';
import { observable, observableRef } from 'mobx';
import { LuckApi, type Prize, type WonPrize } from '../api/LuckApi';

/** A wheel or a grid that runs until it is told where to rest. */
export interface Lottery {
  play(): void;
  /** On the prize at this place, or on none. */
  stop(place?: number): void;
}

interface Rules {
  /** How often a user may draw. */
  chances: number;
  /** The last step that has prizes of its own. */
  steps: number;
  /** Whose prizes a visitor sees; without it none. */
  visitorStep?: number;
  getStatus(): Promise<{ result: number }>;
  /** Tells the user what was won, once the lottery rests. */
  tell(prize: WonPrize): void;
}

/** The school decides at once; the lottery runs at least so long. */
const SUSPENSE = 2500;
/** So long it shows where it rests: less than the next draw takes. */
const TRIUMPH = 2000;

/** A user's luck: the school draws, and the page's lottery shows it. */
export class LuckStore {
  @observable accessor step = 1;
  /** How often the user may still draw. */
  @observable accessor stautNum = 1;
  @observableRef accessor prizes: Prize[] = [];
  /** Set by the page. */
  readonly lottery: { current: Lottery | null } = { current: null };
  private selectPrizes?: WonPrize;
  private drawing?: ReturnType<typeof setTimeout>;
  private isOnPage = () => true;
  private login = EventListenerHelper.addEventListener(LoginEvent.HomeLoginSuccess, () => this.load());

  constructor(private readonly rules: Rules) {
    this.load();
  }

  dispose() {
    clearTimeout(this.drawing);
    this.login.remove();
  }

  /** `seen`: until then the lottery keeps its prizes. */
  async load(seen?: Promise<void>) {
    try {
      const step = await this.loadStep();
      const prizes = step && (await LuckApi.getPriceFromStep(step));
      await seen;
      if (Array.isArray(prizes) && prizes.length) this.prizes = prizes;
    } catch (failure) {
      warn('no draw')(failure);
    }
  }

  start() {
    if (this.stautNum <= 0) return showToast('您的抽奖次数为0');
    // The user would lose a chance without seeing what it brought.
    if (!this.prizes.length) {
      this.load();
      return showToast('奖品还在加载，请稍后再试');
    }
    this.selectPrizes = undefined;
    this.isOnPage = notePage();
    this.lottery.current?.play();
    this.drawing = setTimeout(() => this.draw(), SUSPENSE);
  }

  /** The lottery rests on a prize. Those of the next step come once the user has seen it. */
  rest() {
    const seen = new Promise<void>((resolve) => {
      this.drawing = setTimeout(resolve, TRIUMPH);
    });
    this.load(seen);
    if (this.selectPrizes && this.isOnPage()) this.rules.tell(this.selectPrizes);
  }

  /** Nothing of a draw is known of a visitor. */
  private async loadStep() {
    if (!globalStore.accountStore.isLogin) return this.rules.visitorStep;
    const result = Number((await this.rules.getStatus()).result);
    if (Number.isNaN(result)) throw new NoAnswer('nobody knows how often the user has drawn');
    this.stautNum = this.rules.chances - result;
    this.step = Math.min(result + 1, this.rules.steps);
    return this.step;
  }

  private async draw() {
    let place = -1;
    try {
      const won = await LuckApi.addResultFromStep(this.step);
      place = this.prizes.findIndex(({ price_id }) => String(price_id) === String(won.price_id));
      this.selectPrizes = won;
    } catch (failure) {
      showFailure(failure);
    }
    this.lottery.current?.stop(place < 0 ? undefined : place);
  }
}
