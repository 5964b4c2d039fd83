import { TimeManager } from '@common/network/TimeManager';
import { observable } from 'mobx';
import type { spentTime } from './spentTime';

const FIVE_MINUTES = 300;
const HALF_AN_HOUR = 1800;

/** In seconds. A hidden tab of a browser may tick once a minute; after a longer pause the phone has slept. */
const LONGEST_PAUSE = 120;

const now = () => TimeManager.getInstance().getServerTimeSec();

type SpentTime = ReturnType<typeof spentTime>;

interface RunClockProps {
  /** Where it is written down. */
  record: SpentTime;
  /** What the run has taken before it was opened, in seconds. */
  spent: number;
  /** For how long it can be answered, in seconds. */
  left: number;
  /** What goes on while the phone sleeps: all of an exam, nothing of a practice, and the way to a homework's end. */
  asleep: 'all' | 'left' | 'nothing';
  /** What is left, all that has passed, or only what has since the run was opened. */
  shows: 'left' | 'spent' | 'visit';
  /** Tells once that no more than this is left; 0 for never. */
  noticeAt: number;
  onNotice(left: number): void;
  onEnd(): void;
}

/** Counts by the school's clock, so an app that was held up in the background is not late. */
export class RunClock {
  @observable accessor time = 0;
  private passed = 0;
  private left: number;
  private tickedAt = now();
  private readonly timer: ReturnType<typeof setInterval>;
  private isNoticeDue = true;

  constructor(private readonly props: RunClockProps) {
    this.left = props.left;
    this.timer = setInterval(() => this.tick(), 1000);
    this.show();
  }

  /** In whole seconds. */
  get spent() {
    return Math.round(this.props.spent + this.passed);
  }

  private show() {
    const { shows, spent } = this.props;
    if (shows === 'left') this.time = Math.max(Math.ceil(this.left), 0);
    else this.time = shows === 'visit' ? this.spent - spent : this.spent;
  }

  private count() {
    const { asleep } = this.props;
    const pause = now() - this.tickedAt;
    this.tickedAt += pause;
    const isAwake = pause <= LONGEST_PAUSE;
    if (isAwake || asleep === 'all') this.passed += Math.min(pause, this.left);
    if (isAwake || asleep !== 'nothing') this.left -= pause;
  }

  private tick() {
    this.count();
    this.show();
    this.props.record.keep(this.spent);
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
export function practiceClock(record: SpentTime, spent: number, limit: number, isExam: boolean, onEnd: () => void) {
  const left = limit ? limit - spent : Number.POSITIVE_INFINITY;
  return new RunClock({
    record,
    spent,
    left,
    asleep: isExam ? 'all' : 'nothing',
    shows: limit ? 'left' : 'spent',
    noticeAt: left > FIVE_MINUTES ? FIVE_MINUTES : 0,
    onNotice: (rest) => showNotice(`本场练习时间剩余${Math.ceil(rest / 60)}分钟，请尽快作答`),
    onEnd,
  });
}

/** A homework ends for all students at one moment. */
export const homeworkClock = (record: SpentTime, spent: number, endsAt: number, onEnd: () => void) =>
  new RunClock({
    record,
    spent,
    left: endsAt - now(),
    asleep: 'left',
    shows: 'visit',
    noticeAt: HALF_AN_HOUR,
    onNotice: (left) => showNotice(`距离作业提交截止时间只剩${Math.floor(left / 60)}分钟，请注意答题时间`),
    onEnd,
  });
