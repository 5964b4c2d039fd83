import { HttpCodeEnum } from '@common/enum/CommonEnums';
import { Once } from '@common/helper/Once';
import { warn } from '@common/helper/warn';
import { Declined, hasCode, isRefused, NoAnswer, Stopped, wordsOf } from '@common/network/failures';
import { observable, observableRef, when } from 'mobx';
import { PracticeType } from '../enum/practise';
import { showLimitToast } from '../store/PracticeHelper';
import { handInOnce } from './handInOnce';
import { KeptAnswer, type LeftAnswer } from './KeptAnswer';
import type { AnswerRun } from './Run';
import { spentTime } from './spentTime';
import { changeUnsent, type Left, readUnsent, type Unsent } from './unsent';

/** In place of a question's number. */
const DUE = 'due';

/** At the end of an exam everybody hands in at once: so often a refusal may mean "later". */
const REFUSALS = 3;

interface Due extends Left {
  record: { report_id: number; answer_time: number };
  title: string;
}

const owner = () => `${globalStore.campusStore.getSchoolId()}/${globalStore.accountStore.user_id}/`;

/** Names a run of the present student's on the device. Homework and practice number theirs each for themselves. */
export const keyOf = ({ path, report_id }: Pick<AnswerRun, 'path' | 'report_id'>) => `${owner()}${path}/${report_id}/`;

/** What the device keeps of a run until the school has it: its answers, and that its time is up. */
export class KeptRun {
  private readonly answers = new Map<number, KeptAnswer>();
  readonly spentTime: ReturnType<typeof spentTime>;
  /** One hand-in, whoever asks for it. */
  readonly handingIn = new Once();
  /** Only its report is left. */
  @observable accessor isHandedIn = false;
  /** Since the time was up: it goes to the school as soon as that can be reached. */
  @observableRef accessor due: Due | undefined;
  /** That waits for the line. */
  @observable accessor isCut = false;
  private refusals = 0;

  /** `retryLater`: sends later what found no line. */
  constructor(
    private readonly key: string,
    readonly run: AnswerRun,
    private readonly retryLater: () => void,
  ) {
    this.spentTime = spentTime(key);
  }

  /** Another student may have logged in since. */
  get isOwn() {
    return this.key.startsWith(owner());
  }

  get waiting() {
    return this.isHandedIn ? [] : [...this.answers.values()].filter(({ isWaiting }) => isWaiting);
  }

  answerAt(sort: number) {
    const answer = this.answers.get(sort) ?? new KeptAnswer(this.key + sort, this.run, sort);
    this.answers.set(sort, answer);
    return answer;
  }

  /** Another tab of the browser has changed what is on the device. */
  follow(before: Unsent, now: Unsent) {
    for (const answer of this.answers.values()) answer.follow(before, now);
  }

  /** What the device has of it from another tab of the browser, or from before the app was closed. */
  async takeOver() {
    for (const [key, left] of Object.entries(await readUnsent())) {
      const name = key.slice(this.key.length);
      if (!key.startsWith(this.key)) continue;
      if (name === DUE) this.due = left as Due;
      else this.answerAt(Number(name)).takeOver(left as LeftAnswer);
    }
  }

  /** Fails where the student has to be told something; `isQuiet`: nothing is shown of a refusal. */
  async send(answers: KeptAnswer[], isQuiet = false) {
    if (!this.isOwn || this.isHandedIn) return;
    const results = await Promise.allSettled(answers.map((answer) => answer.send(isQuiet)));
    // On another device the student may have handed it in.
    if (answers.some(({ isRefused, isLimited }) => isRefused && !isLimited))
      await this.findReport().catch(warn('the run may be handed in'));
    const failures = results.flatMap((result) => (result.status === 'rejected' ? [result.reason] : []));
    if (failures.some((failure) => failure instanceof NoAnswer)) this.retryLater();
    if (failures[0] instanceof NoAnswer) throw new Declined('网络不稳定，答案已存在本机，恢复后自动提交');
    if (failures.length > 0) throw failures[0];
  }

  async findReport() {
    if (!this.isHandedIn && (await this.run.hasReport())) this.close();
    return this.isHandedIn;
  }

  handIn(seconds: number) {
    return this.handingIn.run(() => this.deliver(this.due?.record.answer_time ?? seconds, false));
  }

  /** No answer changes any more, and whatever happens now, the run is handed in. */
  endTime(title: string, answer_time: number) {
    const { path, type, report_id } = this.run;
    const due = { path, type, record: { report_id, answer_time }, title };
    this.due = due;
    changeUnsent((unsent) => {
      unsent[this.key + DUE] = due;
    });
  }

  /** Tries it once, and later again where the school may still take it. */
  async handInDue() {
    // The student may have asked for it in the last moment, and in vain.
    await when(() => !this.handingIn.isRunning);
    const { due, run } = this;
    if (!due || !this.isOwn) return;
    await this.handingIn.run(async () => {
      try {
        const isNew = await this.deliver(due.record.answer_time, true);
        if (isNew && run.type === PracticeType.HOMEWORK) showToast('作业截止提交时间已到，系统已为您自动提交作业');
      } catch (failure) {
        warn('a run is not handed in yet')(failure);
        this.postpone(due, failure);
      }
    });
  }

  private async deliver(seconds: number, isQuiet: boolean) {
    const send = () => this.send(this.waiting, true).catch(warn('an answer is missing'));
    await this.takeOver();
    await send();
    // The answers go first. Only while the school answers may one be left behind that it never answers to.
    if (this.isOwn && this.waiting.some(({ isRefused }) => !isRefused)) {
      await this.run.hasReport();
      await send();
    }
    if (!this.isOwn) throw new Stopped();
    const isNew = !this.isHandedIn && (await handInOnce(this.run, seconds, isQuiet));
    this.close();
    return isNew;
  }

  private postpone({ title }: Due, failure: unknown) {
    this.isCut = failure instanceof NoAnswer && failure.reason !== 'nonsense';
    // It waits for the student's next login.
    if (!this.isOwn) return;
    const isLimited = hasCode(failure, HttpCodeEnum.ERROR_NOT_INTERCEPT);
    if (isRefused(failure)) this.refusals += 1;
    if (!isLimited && this.refusals < REFUSALS) return this.retryLater();
    this.due = undefined;
    changeUnsent((unsent) => {
      delete unsent[this.key + DUE];
    });
    if (isLimited) showLimitToast({ type: this.run.type });
    // The student may be on any page by now.
    else showAlert(`《${title}》没有交上去：${wordsOf(failure)}`, 'tip', undefined, false);
  }

  /** The school has it. */
  private close() {
    this.isHandedIn = true;
    this.due = undefined;
    this.spentTime.forget();
    changeUnsent((unsent) => {
      for (const key of Object.keys(unsent)) if (key.startsWith(this.key)) delete unsent[key];
    });
  }
}
