import { HttpCodeEnum } from '@common/enum/CommonEnums';
import { tellFrontPage } from '@common/ground/ground';
import { warn } from '@common/helper/failure/warn';
import { owner } from '@common/helper/keep/owner';
import { Once } from '@common/helper/send/Once';
import { Declined, hasCode, isRefused, NoAnswer, Stopped, wordsOf } from '@common/network/failures';
import { observable, observableRef, when } from 'mobx';
import { PracticeType } from '../enum/practise';
import { showLimitToast } from '../store/PracticeHelper';
import { handInOnce } from './handInOnce';
import { KeptAnswer, type Try, type UnsentAnswer } from './KeptAnswer';
import { Pictures } from './Pictures';
import type { Retries } from './Retries';
import type { AnswerRun } from './Run';
import { spentTime } from './spentTime';
import { changeUnsent, readUnsent, type Unsent, type UnsentEntry } from './unsent';

/** Names the hand-in on the device, where an answer has its question's number. */
const DUE = 'due';

/** At the end of an exam everybody hands in at once: only after so long, in milliseconds, a refusal is final. */
const RUSH = 5 * 60_000;

/** A run whose time is up, and which has to be handed in. */
interface Due extends UnsentEntry {
  record: { report_id: number; answer_time: number };
  title: string;
}

/** Names a run of the present student's on the device. Homework and practice number theirs each for themselves. */
export const keyOf = ({ path, report_id }: Pick<AnswerRun, 'path' | 'report_id'>) => `${owner()}${path}/${report_id}/`;

/** A no is an answer too. */
const isAnswered = ({ failure }: Try) => !failure || isRefused(failure);

/** What the device keeps of a run until it is handed in: its answers, the pictures on their way, and that its time is up. */
export class KeptRun {
  private readonly answers = new Map<number, KeptAnswer>();
  readonly pictures = new Pictures();
  readonly spentTime: ReturnType<typeof spentTime>;
  /** The student may hand in at the moment when the time is up: that is one hand-in. */
  readonly handingIn = new Once();
  /** The school has the run: nothing of it is sent any more, and its report can be shown. */
  @observable accessor isHandedIn = false;
  /** Once the time is up: the run is handed in as soon as the school can be reached. */
  @observableRef accessor due: Due | undefined;
  /** The last try to do so has found no line, or no answer. */
  @observable accessor isCut = false;
  /** Since when the school has refused the hand-in, and done nothing else. */
  private refusedSince = 0;

  constructor(
    private readonly key: string,
    readonly run: AnswerRun,
    private readonly retries: Retries,
  ) {
    this.spentTime = spentTime(key);
  }

  /** It belongs to whoever is logged in now. */
  get isOwn() {
    return this.key.startsWith(owner());
  }

  /** The answers that the school does not have, also those that it has refused. */
  get waiting() {
    return this.isHandedIn ? [] : [...this.answers.values()].filter(({ isWaiting }) => isWaiting);
  }

  /** The answers that it may still take. */
  private get missing() {
    return this.waiting.filter((answer) => !answer.isRefused);
  }

  /** By the question's number in the run. */
  answerAt(sort: number) {
    const answer = this.answers.get(sort) ?? new KeptAnswer(this.key + sort, this.run, sort);
    this.answers.set(sort, answer);
    return answer;
  }

  /** Another tab of the browser has changed what is on the device. */
  followOtherTab(before: Unsent, now: Unsent) {
    for (const answer of this.answers.values()) answer.followOtherTab(before, now);
  }

  /** Goes on with what the device has kept of it: another tab of the browser, or the app before it was closed. */
  restore() {
    for (const [key, entry] of Object.entries(readUnsent())) {
      const name = key.slice(this.key.length);
      if (!key.startsWith(this.key)) continue;
      if (name === DUE) this.due = entry as Due;
      else this.answerAt(Number(name)).restore(entry as UnsentAnswer);
    }
  }

  /** Fails where the student has to be told something. `isQuiet`, `isAwake`: see `trySending`. */
  async send(answers: KeptAnswer[], isQuiet = false, isAwake = false) {
    if (!this.isOwn || this.isHandedIn) return;
    const tries = await this.trySending(answers, isQuiet, isAwake);
    // On another device the student may have handed it in.
    if (answers.some(({ isRefused, needsMembership }) => isRefused && !needsMembership))
      await this.checkHandedIn().catch(warn('the run may be handed in'));
    if (tries.some(({ failure }) => !failure)) this.retries.afterSuccess();
    if (answers.some(({ isWaiting, isRefused }) => isWaiting && !isRefused))
      this.retries.afterFailure(tries.find((end) => !isAnswered(end))?.failure);
    const failure = tries.find(({ isNews }) => isNews)?.failure;
    if (failure instanceof NoAnswer) throw new Declined('网络不稳定，答案已存在本机，恢复后自动提交');
    if (failure) throw failure;
  }

  /**
   * One answer goes first, and the others once the school has answered it: after a failure of its server it gets those of
   * thousands. `isAwake`: it has just answered something else. `isQuiet`: no message shows on the way.
   */
  private async trySending(answers: KeptAnswer[], isQuiet: boolean, isAwake: boolean) {
    const waiting = answers.filter(({ isWaiting }) => isWaiting);
    const sendAll = (some: KeptAnswer[]) => Promise.all(some.map((answer) => answer.send(isQuiet)));
    const tries = await sendAll(isAwake ? waiting : waiting.slice(0, 1));
    if (!tries.every(isAnswered)) this.putLast(waiting[0]);
    else if (this.isOwn) tries.push(...(await sendAll(waiting.slice(tries.length))));
    return tries;
  }

  /** Something on the way may never let this answer through: the next time another one goes first. */
  private putLast(answer: KeptAnswer) {
    this.answers.delete(answer.sort);
    this.answers.set(answer.sort, answer);
  }

  /** Sends what the school lacks. What it has refused waits for the student's next move. */
  catchUp() {
    return this.due ? this.handInDue() : this.send(this.missing, true).catch(warn('an answer has not arrived yet'));
  }

  /** Asks the school: the run may have been handed in on another device. */
  async checkHandedIn() {
    if (!this.isOwn) throw new Stopped();
    if (!this.isHandedIn && (await this.run.hasReport())) this.noteHandedIn();
    return this.isHandedIn;
  }

  handIn(seconds: number) {
    return this.handingIn.run(() => this.deliver(seconds, false));
  }

  /** From now on no answer changes, and the run is handed in by itself, also after the app was closed. */
  endTime(title: string, answer_time: number) {
    const { path, type, report_id } = this.run;
    const due = { path, type, record: { report_id, answer_time }, title };
    this.due = due;
    this.refusedSince = 0;
    changeUnsent((unsent) => {
      unsent[this.key + DUE] = due;
    });
  }

  /** Hands in what is due. Where that fails, it is tried again later. */
  async handInDue() {
    // The student may have asked for it in the last moment, and in vain.
    await when(() => !this.handingIn.isRunning);
    const { due, run } = this;
    if (!due || !this.isOwn) return;
    await this.handingIn.run(async () => {
      try {
        const isNew = await this.deliver(due.record.answer_time, true);
        // Perhaps a list of what is still open: nobody has handed in there.
        tellFrontPage();
        if (isNew && run.type === PracticeType.HOMEWORK) showToast('作业截止提交时间已到，系统已为您自动提交作业');
      } catch (failure) {
        warn('a run is not handed in yet')(failure);
        this.postpone(due, failure);
      }
    });
  }

  /** Sends the answers, and then hands in. Once the time `isUp`, it also waits for pictures that are on their way. */
  private async deliver(seconds: number, isUp: boolean) {
    const handInWithout = warn('an answer is missing');
    this.restore();
    await this.send(this.waiting, true).catch(handInWithout);
    const isReported = await this.checkHandedIn().catch((failure) => {
      // With all answers there, the run is handed in all the same. Else a silent school may still take them later.
      if (!(failure instanceof NoAnswer) || this.missing.length > 0) throw failure;
    });
    if (isReported) return false;
    if (isUp) await this.pictures.finish();
    await this.send(this.missing, true, true).catch(handInWithout);
    if (!this.isOwn) throw new Stopped();
    const isNew = await handInOnce(this.run, seconds, isUp);
    this.noteHandedIn();
    return isNew;
  }

  /** Tries again later what the school may still take, and tells the student of all else. */
  private postpone({ title }: Due, failure: unknown) {
    this.isCut = failure instanceof NoAnswer && failure.reason !== 'nonsense';
    // It waits for the student's next login.
    if (!this.isOwn) return;
    const needsMembership = hasCode(failure, HttpCodeEnum.ERROR_NOT_INTERCEPT);
    this.refusedSince = isRefused(failure) ? this.refusedSince || performance.now() : 0;
    const isFinal = isRefused(failure) && performance.now() - this.refusedSince >= RUSH;
    if (!needsMembership && !isFinal) return this.retries.afterFailure(failure);
    this.due = undefined;
    changeUnsent((unsent) => {
      delete unsent[this.key + DUE];
    });
    if (needsMembership) showLimitToast({ type: this.run.type });
    // The student may be on any page by now.
    else showAlert(`《${title}》没有交上去：${wordsOf(failure)}`, 'tip', undefined, false);
  }

  private noteHandedIn() {
    this.isHandedIn = true;
    this.due = undefined;
    this.retries.afterSuccess();
    this.spentTime.forget();
    changeUnsent((unsent) => {
      for (const key of Object.keys(unsent)) if (key.startsWith(this.key)) delete unsent[key];
    });
  }
}
