import { HttpCodeEnum } from '@common/enum/CommonEnums';
import { noteChange } from '@common/ground/ground';
import { Once } from '@common/helper/Once';
import { owner } from '@common/helper/owner';
import { warn } from '@common/helper/warn';
import { Declined, hasCode, isRefused, NoAnswer, Stopped, wordsOf } from '@common/network/failures';
import { observable, observableRef, when } from 'mobx';
import { PracticeType } from '../enum/practise';
import { showLimitToast } from '../store/PracticeHelper';
import { handInOnce } from './handInOnce';
import { KeptAnswer, type LeftAnswer, type Try } from './KeptAnswer';
import { Pictures } from './Pictures';
import type { Retries } from './Retries';
import type { AnswerRun } from './Run';
import { spentTime } from './spentTime';
import { changeUnsent, type Left, readUnsent, type Unsent } from './unsent';

/** In place of a question's number. */
const DUE = 'due';

/** At the end of an exam everybody hands in at once: for so long refusals may mean "later". In milliseconds. */
const RUSH = 5 * 60_000;

interface Due extends Left {
  record: { report_id: number; answer_time: number };
  title: string;
}

/** Names a run of the present student's on the device. Homework and practice number theirs each for themselves. */
export const keyOf = ({ path, report_id }: Pick<AnswerRun, 'path' | 'report_id'>) => `${owner()}${path}/${report_id}/`;

/** The school may say no: it works. */
const isAnswered = ({ failure }: Try) => !failure || isRefused(failure);

/** What the device keeps of a run until the school has it: its answers, and that its time is up. */
export class KeptRun {
  private readonly answers = new Map<number, KeptAnswer>();
  readonly pictures = new Pictures();
  readonly spentTime: ReturnType<typeof spentTime>;
  /** One hand-in, whoever asks for it. */
  readonly handingIn = new Once();
  /** Only its report is left. */
  @observable accessor isHandedIn = false;
  /** Since the time was up: it goes to the school as soon as that can be reached. */
  @observableRef accessor due: Due | undefined;
  /** That waits for the line. */
  @observable accessor isCut = false;
  private refusedSince = 0;

  constructor(
    private readonly key: string,
    readonly run: AnswerRun,
    private readonly retries: Retries,
  ) {
    this.spentTime = spentTime(key);
  }

  /** Another student may have logged in since. */
  get isOwn() {
    return this.key.startsWith(owner());
  }

  /** The answers that the school does not have. */
  get waiting() {
    return this.isHandedIn ? [] : [...this.answers.values()].filter(({ isWaiting }) => isWaiting);
  }

  /** Those of them that it may still take. */
  private get missing() {
    return this.waiting.filter((answer) => !answer.isRefused);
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
  takeOver() {
    for (const [key, left] of Object.entries(readUnsent())) {
      const name = key.slice(this.key.length);
      if (!key.startsWith(this.key)) continue;
      if (name === DUE) this.due = left as Due;
      else this.answerAt(Number(name)).takeOver(left as LeftAnswer);
    }
  }

  /**
   * Fails where the student has to be told something; `isQuiet`: nothing is shown of a refusal. One answer goes first, and the
   * others once the school has answered it, or at once where it `isAwake`: after a failure it gets those of thousands.
   */
  async send(answers: KeptAnswer[], isQuiet = false, isAwake = false) {
    if (!this.isOwn || this.isHandedIn) return;
    const waiting = answers.filter(({ isWaiting }) => isWaiting);
    const sendAll = (some: KeptAnswer[]) => Promise.all(some.map((answer) => answer.send(isQuiet)));
    const tries = await sendAll(isAwake ? waiting : waiting.slice(0, 1));
    // Something on the way may never let it through: the next time another one goes first.
    if (!tries.every(isAnswered)) this.putLast(waiting[0]);
    else if (this.isOwn) tries.push(...(await sendAll(waiting.slice(tries.length))));
    // On another device the student may have handed it in.
    if (answers.some(({ isRefused, isLimited }) => isRefused && !isLimited))
      await this.findReport().catch(warn('the run may be handed in'));
    if (tries.some(({ failure }) => !failure)) this.retries.afterSuccess();
    if (answers.some(({ isWaiting, isRefused }) => isWaiting && !isRefused))
      this.retries.afterFailure(tries.find((end) => !isAnswered(end))?.failure);
    const failure = tries.find(({ isNews }) => isNews)?.failure;
    if (failure instanceof NoAnswer) throw new Declined('网络不稳定，答案已存在本机，恢复后自动提交');
    if (failure) throw failure;
  }

  private putLast(answer: KeptAnswer) {
    this.answers.delete(answer.sort);
    this.answers.set(answer.sort, answer);
  }

  /** Sends what the school lacks. What it has refused waits for the student's next move. */
  catchUp() {
    return this.due ? this.handInDue() : this.send(this.missing, true).catch(warn('an answer has not arrived yet'));
  }

  async findReport() {
    if (!this.isOwn) throw new Stopped();
    if (!this.isHandedIn && (await this.run.hasReport())) this.close();
    return this.isHandedIn;
  }

  handIn(seconds: number) {
    return this.handingIn.run(() => this.deliver(seconds, false));
  }

  /** No answer changes any more, and whatever happens now, the run is handed in. */
  endTime(title: string, answer_time: number) {
    const { path, type, report_id } = this.run;
    const due = { path, type, record: { report_id, answer_time }, title };
    this.due = due;
    this.refusedSince = 0;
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
        // Perhaps a list of what is still open: nobody has handed in there.
        noteChange(true);
        if (isNew && run.type === PracticeType.HOMEWORK) showToast('作业截止提交时间已到，系统已为您自动提交作业');
      } catch (failure) {
        warn('a run is not handed in yet')(failure);
        this.postpone(due, failure);
      }
    });
  }

  /** The answers go first. Once the time `isUp`, the pictures that are on their way still join them. */
  private async deliver(seconds: number, isUp: boolean) {
    const goOn = warn('an answer is missing');
    this.takeOver();
    await this.send(this.waiting, true).catch(goOn);
    const isReported = await this.findReport().catch((failure) => {
      // This question alone keeps nobody from it. But a silent school may still take the answers later.
      if (!(failure instanceof NoAnswer) || this.missing.length > 0) throw failure;
    });
    if (isReported) return false;
    if (isUp) await this.pictures.finish();
    await this.send(this.missing, true, true).catch(goOn);
    if (!this.isOwn) throw new Stopped();
    const isNew = await handInOnce(this.run, seconds, isUp);
    this.close();
    return isNew;
  }

  private postpone({ title }: Due, failure: unknown) {
    this.isCut = failure instanceof NoAnswer && failure.reason !== 'nonsense';
    // It waits for the student's next login.
    if (!this.isOwn) return;
    const isLimited = hasCode(failure, HttpCodeEnum.ERROR_NOT_INTERCEPT);
    this.refusedSince = isRefused(failure) ? this.refusedSince || performance.now() : 0;
    const isFinal = isRefused(failure) && performance.now() - this.refusedSince >= RUSH;
    if (!isLimited && !isFinal) return this.retries.afterFailure(failure);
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
    this.retries.afterSuccess();
    this.spentTime.forget();
    changeUnsent((unsent) => {
      for (const key of Object.keys(unsent)) if (key.startsWith(this.key)) delete unsent[key];
    });
  }
}
