import { EventListenerHelper } from '@common/event/EventListenerHelper';
import { LoginEvent } from '@common/event/eventNames';
import { showFailure } from '@common/helper/failure/showFailure';
import { warn } from '@common/helper/failure/warn';
import { notePage } from '@common/helper/page/notePage';
import { SendOnce } from '@common/helper/send/SendOnce';
import { ifSilent, NoAnswer } from '@common/network/failures';
import { observable, observableRef } from 'mobx';
import { AppState } from 'react-native';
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
  /** Without it the school's present one. */
  activity?: number;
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
  private isRunning = false;
  /** A draw has failed: another page or device may have drawn. */
  private isStale = false;
  private readonly drawing: SendOnce;
  private timer?: ReturnType<typeof setTimeout>;
  private isOnPage = () => true;
  private login = EventListenerHelper.addEventListener(LoginEvent.HomeLoginSuccess, () => this.load());
  private comingBack = AppState.addEventListener('change', (state) => {
    if (state === 'active' && this.isStale) this.load();
  });

  constructor(private readonly rules: Rules) {
    this.drawing = new SendOnce({
      key: `draw ${rules.activity}`,
      readRecords: async () => {
        await this.loadStep();
        return [this.stautNum];
      },
      reload: () => this.load(),
    });
    this.load();
  }

  dispose() {
    clearTimeout(this.timer);
    this.login.remove();
    this.comingBack.remove();
  }

  /** `seen`: until then the lottery keeps its prizes. */
  async load(seen?: Promise<void>) {
    try {
      const step = await this.loadStep();
      const prizes = step && (await LuckApi.getPriceFromStep(step));
      await seen;
      if (Array.isArray(prizes) && prizes.length) this.prizes = prizes;
      this.isStale = false;
    } catch (failure) {
      warn('no draw')(failure);
    }
  }

  start() {
    const { notice } = this.drawing;
    if (notice) return showToast(notice);
    return this.drawing.run(() => this.draw()).catch(showFailure);
  }

  /** The lottery rests on a prize. Those of the next step come once the user has seen it. */
  rest() {
    this.load(this.wait(TRIUMPH));
    if (this.selectPrizes && this.isOnPage()) this.rules.tell(this.selectPrizes);
  }

  /** Nothing of a draw is known of a visitor. */
  private async loadStep() {
    if (!globalStore.accountStore.isLogin) return this.rules.visitorStep;
    const { activity } = this.rules;
    const status = activity ? LuckApi.getActiveStatus2(activity) : LuckApi.getActiveStatus();
    const result = Number((await status).result);
    if (Number.isNaN(result)) throw new NoAnswer('nobody knows how often the user has drawn');
    this.stautNum = this.rules.chances - result;
    this.step = Math.min(result + 1, this.rules.steps);
    return this.step;
  }

  private async draw() {
    if (this.isStale) await this.load();
    if (this.stautNum <= 0) return showToast('您的抽奖次数为0');
    // The user would lose a chance without seeing what it brought.
    if (!this.prizes.length) {
      this.load();
      return showToast('奖品还在加载，请稍后再试');
    }
    this.isOnPage = notePage();
    this.lottery.current?.play();
    this.isRunning = true;
    await this.wait(SUSPENSE);
    try {
      const ask = () => LuckApi.addResultFromStep(this.step).catch(ifSilent(() => this.stop()));
      this.selectPrizes = await this.drawing.send(ask);
    } catch (failure) {
      this.isStale = true;
      this.stop();
      throw failure;
    }
    if (!this.selectPrizes) {
      showToast('抽奖已完成，请在“我的奖品”中查看');
      return this.load();
    }
    const { price_id } = this.selectPrizes;
    const place = this.prizes.findIndex((prize) => String(prize.price_id) === String(price_id));
    if (place >= 0) return this.stop(place);
    this.stop();
    await this.wait(SUSPENSE);
    this.rest();
  }

  private stop(place?: number) {
    if (this.isRunning) this.lottery.current?.stop(place);
    this.isRunning = false;
  }

  /** Ends with the page. */
  private wait(time: number) {
    return new Promise<void>((resolve) => {
      this.timer = setTimeout(resolve, time);
    });
  }
}
