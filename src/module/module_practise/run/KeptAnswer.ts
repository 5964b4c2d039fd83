import { HttpCodeEnum } from '@common/enum/CommonEnums';
import { mapRecord } from '@common/helper/mapRecord';
import { hasCode, isRefused, orNothing, Refusal } from '@common/network/failures';
import { Http } from '@common/network/Http';
import type { HttpEnvelope } from '@common/network/HttpResponse';
import { quietly } from '@common/network/quietly';
import { observableRef } from 'mobx';
import { QuestionBean, questionIn } from '../bean/QuestionBean';
import { type Answer, kindOf, noAnswer, plainAnswer } from './questionKinds';
import type { AnswerRun } from './Run';
import { changeUnsent, type Left, type Unsent } from './unsent';

/** One answer as the school takes it. */
interface AnswerRecord {
  report_id: number;
  question_id: number;
  /** In the server's words; empty for no answer. */
  user_answer: string;
  /** How long the run has taken so far, in seconds. */
  answer_time: number;
  /** 1: for good. */
  is_confirm: number;
}

/** One answer as the student edits it, and as the school takes it. */
interface Given {
  answer: Answer;
  record: AnswerRecord;
}

/** On the device. */
export interface LeftAnswer extends Given, Left {
  record: AnswerRecord;
  isRefused?: boolean;
  had?: string[];
}

/** How it has ended to send an answer. */
export interface Try {
  /** Why the school does not have it. */
  failure?: unknown;
  /** The student has to be told of that. */
  isNews?: boolean;
}

const isSame = (one?: AnswerRecord, other?: AnswerRecord) =>
  one?.question_id === other?.question_id &&
  one?.user_answer === other?.user_answer &&
  one?.is_confirm === other?.is_confirm;

/** What a student has given to one question, and what of it the school has. Nobody else remembers either. */
export class KeptAnswer {
  @observableRef accessor given: Given;
  /** What the school has; nothing while that is uncertain. */
  @observableRef accessor taken: AnswerRecord | undefined;
  /** All that the school can have from this device: anything else was answered on another one since. */
  private had: string[] = [];
  /** It has waited for the line, the login or the next start, and something newer may have come to the school since. */
  private isLate = false;
  private refused?: AnswerRecord;
  /** The student knows that no answer came to it. */
  private unanswered?: AnswerRecord;
  /** At the last try the school wanted a membership first. */
  isLimited = false;
  /** One request at a time: an older answer must not arrive after a newer one. */
  private turn: Promise<Try> = Promise.resolve({});

  constructor(
    private readonly key: string,
    private readonly run: AnswerRun,
    readonly sort: number,
  ) {
    const { report_id } = run;
    const record = { report_id, question_id: 0, user_answer: '', answer_time: 0, is_confirm: 0 };
    this.given = { answer: noAnswer, record };
    this.taken = record;
  }

  get isOpen() {
    return !this.given.record.user_answer;
  }

  /** The school has the student's last word. */
  get isConfirmed() {
    return this.taken?.is_confirm === 1;
  }

  /** The school does not have it, or nobody knows. */
  get isWaiting() {
    return !isSame(this.taken, this.given.record);
  }

  /** The school does not want it. */
  get isRefused() {
    return this.isWaiting && isSame(this.refused, this.given.record);
  }

  /** The student has changed it. */
  give(question: QuestionBean, answer: Answer, is_confirm: number, answer_time: number) {
    const given = this.write(question, answer, is_confirm, answer_time);
    if (given.record.user_answer !== this.given.record.user_answer) this.isLate = false;
    this.given = given;
    changeUnsent((unsent) => this.putInto(unsent));
  }

  /** Asks for the question with what the school has. That stands, unless what was given here is newer. */
  async compare<Question extends QuestionBean | undefined>(asked: Promise<Question>) {
    const { given, isWaiting } = this;
    const question = await asked;
    if (!question || given !== this.given) return question;
    if (isWaiting && !(this.isWaiting && this.isReplacedBy(question))) return question;
    this.given = this.write(question, kindOf(question).read(question.user_answer, question), question.is_confirm, 0);
    this.take(this.given.record);
    this.had = [this.given.record.user_answer];
    if (isWaiting) this.note(given.record);
    return question;
  }

  /** Newer than what this window knows: from another one, or from before the app was closed. */
  takeOver({ answer, record, isRefused, had = [] }: LeftAnswer) {
    if (isSame(record, this.given.record)) return;
    this.given = { answer, record };
    this.taken = undefined;
    this.remember(had);
    this.isLate = true;
    if (isRefused) this.refused = record;
  }

  /** Another tab of the browser has changed what is on the device, or has sent it. */
  follow(formerly: Unsent, lately: Unsent) {
    const [before, now] = [this.leftIn(formerly), this.leftIn(lately)];
    if (now) this.remember(now.had);
    else if (before) this.remember([before.record.user_answer]);
    if (!this.isWaiting || isSame(before?.record, now?.record)) return;
    if (now) this.takeOver(now);
    else if (isSame(before?.record, this.given.record)) this.taken = this.given.record;
  }

  /**
   * The student is told once of a failure, and the next time goes on without it; that the school wants a membership, each time.
   * `isQuiet`: nobody is told.
   */
  send(isQuiet: boolean) {
    this.turn = this.turn.then(() => this.deliver(isQuiet)).catch((failure) => ({ failure, isNews: true }));
    return this.turn;
  }

  private async deliver(isQuiet: boolean): Promise<Try> {
    if (this.isWaiting && this.isLate) await this.compare(this.ask());
    if (!this.isWaiting) return {};
    const { taken, isRefused: wasRefused } = this;
    const { record } = this.given;
    const wasUnanswered = isSame(this.unanswered, record);
    this.taken = undefined;
    this.remember([record.user_answer]);
    this.isLimited = false;
    try {
      const request = Http.load(this.run.path).body(record).originResponse();
      const { code, msg } = await request.options({ isQuiet: isQuiet || wasRefused }).post<HttpEnvelope>();
      // An alert has told by now that the school is closed.
      if (code === HttpCodeEnum.SCHOOL_DISABLE) throw new Refusal(HttpCodeEnum.SHOW_ALERT, msg);
      if (code !== HttpCodeEnum.SUCCESS) throw new Refusal(code, msg);
      this.take(record);
      return {};
    } catch (failure) {
      this.isLate = true;
      this.isLimited = hasCode(failure, HttpCodeEnum.ERROR_NOT_INTERCEPT);
      if (failure instanceof Refusal) this.taken = taken;
      if (isRefused(failure)) this.refused = record;
      else if (!isQuiet) this.unanswered = record;
      const isKnown = isRefused(failure) ? wasRefused && !this.isLimited : wasUnanswered;
      return { failure, isNews: isQuiet || !isKnown };
    } finally {
      this.note(record);
    }
  }

  /** The question with the school's answer, where the school tells it. */
  private async ask() {
    const reply = await orNothing(quietly(() => this.run.loadQuestion(this.sort)));
    return mapRecord(QuestionBean, questionIn(reply));
  }

  /** An empty answer replaces none: the school may only be behind. */
  private isReplacedBy(question: QuestionBean) {
    const plain = (answer: unknown) => plainAnswer(answer, question);
    const own = [...this.had, this.given.record.user_answer].map(plain);
    const stored = plain(question.user_answer);
    return stored !== '' && this.had.length > 0 && !own.includes(stored);
  }

  private write(question: QuestionBean, answer: Answer, is_confirm: number, answer_time: number): Given {
    const { report_id } = this.run;
    const question_id = question.ques_id ?? question.question_id;
    const user_answer = kindOf(question).write(answer);
    return { answer, record: { report_id, question_id, user_answer, answer_time, is_confirm } };
  }

  private take(record: AnswerRecord) {
    this.taken = record;
    this.isLate = false;
  }

  private remember(sent: string[] = []) {
    this.had = [...new Set([...this.had, ...sent])];
  }

  /** Something has become of an answer that the device keeps. Another tab may have kept a newer one there meanwhile. */
  private note(record: AnswerRecord) {
    changeUnsent((unsent) => {
      if (isSame(this.leftIn(unsent)?.record, record)) this.putInto(unsent);
    });
  }

  private putInto(unsent: Unsent) {
    if (this.isWaiting) unsent[this.key] = this.toJSON();
    else delete unsent[this.key];
  }

  private leftIn(unsent: Unsent) {
    return unsent[this.key] as LeftAnswer | undefined;
  }

  private toJSON(): LeftAnswer {
    const { run, given, isRefused, had } = this;
    return { ...given, path: run.path, type: run.type, isRefused, had };
  }
}
