import { TimeManager } from '@common/network/TimeManager';
import { observable } from 'mobx';
import type { spentTime } from './spentTime';

const FIVE_MINUTES = 300;
const HALF_AN_HOUR = 1800;

const now = () => TimeManager.getInstance().getServerTimeSec();

type SpentTime = ReturnType<typeof spentTime>;

interface RunClockProps {
  /** Where it is written down. */
  record: SpentTime;
  /** What the run has taken before it was opened, in seconds. */
  spent: number;
  /** Until when it can be answered, by the school's clock; 0 for ever. */
  endsAt: number;
  /** What is left until then, all that has passed, or only what has since the run was opened. */
  shows: 'left' | 'spent' | 'visit';
  /** Tells once that no more than this is left; 0 for never. */
  noticeAt: number;
  onNotice(left: number): void;
  onEnd(): void;
}

/** Counts by the school's clock, so an app that was held up in the background is not late. */
export class RunClock {
  @observable accessor time = 0;
  private readonly openedAt = now();
  private readonly timer: ReturnType<typeof setInterval>;
  private isNoticeDue = true;

  constructor(private readonly props: RunClockProps) {
    this.timer = setInterval(() => this.tick(), 1000);
    this.show();
  }

  /** In whole seconds. */
  get spent() {
    const { spent, endsAt } = this.props;
    return Math.round(spent + Math.min(now(), endsAt || Number.POSITIVE_INFINITY) - this.openedAt);
  }

  private get left() {
    return this.props.endsAt - now();
  }

  private show() {
    const { shows, spent } = this.props;
    if (shows === 'left') this.time = Math.max(Math.ceil(this.left), 0);
    else this.time = shows === 'visit' ? this.spent - spent : this.spent;
  }

  private tick() {
    this.show();
    this.props.record.keep(this.spent);
    if (!this.props.endsAt) return;
    if (this.left <= 0) {
      this.stop();
      this.props.onEnd();
    } else if (this.isNoticeDue && this.left <= this.props.noticeAt) {
      this.isNoticeDue = false;
      this.props.onNotice(this.left);
    }
  }

  stop() {
    clearInterval(this.timer);
  }
}

function showNotice(message: string) {
  const notice = showAlert(message);
  setTimeout(() => notice.close(), 3000);
}

/** Any question of a practice or exam tells how long the whole may take. */
export function practiceClock(record: SpentTime, spent: number, limit: number, onEnd: () => void) {
  const left = limit - spent;
  return new RunClock({
    record,
    spent,
    endsAt: limit ? now() + left : 0,
    shows: limit ? 'left' : 'spent',
    noticeAt: left > FIVE_MINUTES ? FIVE_MINUTES : 0,
    onNotice: () => showNotice('本场练习时间剩余5分钟，请尽快作答'),
    onEnd,
  });
}

/** A homework ends for all students at one moment. */
export const homeworkClock = (record: SpentTime, spent: number, endsAt: number, onEnd: () => void) =>
  new RunClock({
    record,
    spent,
    endsAt,
    shows: 'visit',
    noticeAt: HALF_AN_HOUR,
    onNotice: (left) => showNotice(`距离作业提交截止时间只剩${Math.floor(left / 60)}分钟，请注意答题时间`),
    onEnd,
  });
