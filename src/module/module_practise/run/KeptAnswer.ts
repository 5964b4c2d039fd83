import { HttpCodeEnum } from '@common/enum/CommonEnums';
import { mapRecord } from '@common/helper/load/mapRecord';
import { hasCode, isRefused, orNothing, Refusal } from '@common/network/failures';
import { Http } from '@common/network/Http';
import type { HttpEnvelope } from '@common/network/HttpResponse';
import { quietly } from '@common/network/quietly';
import { observableRef } from 'mobx';
import { QuestionBean, questionIn } from '../bean/QuestionBean';
import { type Answer, kindOf, noAnswer, plainAnswer } from './questionKinds';
import type { AnswerRun } from './Run';
import { changeUnsent, type Unsent, type UnsentEntry } from './unsent';

/** One answer as the school takes it. */
interface AnswerRecord {
  report_id: number;
  question_id: number;
  /** In the server's words; empty where nothing is answered. */
  user_answer: string;
  /** How long the run has taken so far, in seconds. */
  answer_time: number;
  /** 1: the student has confirmed it. In practice mode it then stays as it is, and its analysis shows. */
  is_confirm: number;
}

/** One answer as the student edits it, and as the school takes it. */
interface Given {
  answer: Answer;
  record: AnswerRecord;
}

/** An answer that the school does not have yet, as the device keeps it. */
export interface UnsentAnswer extends Given, UnsentEntry {
  record: AnswerRecord;
  isRefused?: boolean;
  /** Its `ownValues`, under the name that earlier versions of the app gave them. */
  had?: string[];
}

/** What came of trying to send an answer. */
export interface Try {
  /** Why it has not arrived; nothing where it has. */
  failure?: unknown;
  /** The student does not know of that failure yet. */
  isNews?: boolean;
}

const isSame = (one?: AnswerRecord, other?: AnswerRecord) =>
  one?.question_id === other?.question_id &&
  one?.user_answer === other?.user_answer &&
  one?.is_confirm === other?.is_confirm;

/** The answer to one question: what the student has given, and what of it the school has. Nobody else remembers either. */
export class KeptAnswer {
  @observableRef accessor given: Given;
  /** What the school has; nothing while nobody knows, as after a request without an answer. */
  @observableRef accessor taken: AnswerRecord | undefined;
  /** What this device has sent, or last read at the school. Any other answer there was given on a second device. */
  private ownValues: string[] = [];
  /** It was not sent at once, and a second device may have sent a newer one since: that is found out before the next try. */
  private mustCompare = false;
  private refused?: AnswerRecord;
  /** The student was told that this one has not arrived. */
  private toldOf?: AnswerRecord;
  /** At the last try the school wanted a membership first. */
  needsMembership = false;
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

  /** Nothing is answered. */
  get isOpen() {
    return !this.given.record.user_answer;
  }

  /** The school has it, and the student has confirmed it. */
  get isConfirmed() {
    return this.taken?.is_confirm === 1;
  }

  /** The school does not have it, or nobody knows. */
  get isWaiting() {
    return !isSame(this.taken, this.given.record);
  }

  /** The school has said no to it. */
  get isRefused() {
    return this.isWaiting && isSame(this.refused, this.given.record);
  }

  /** The student answers, or takes the answer back. */
  give(question: QuestionBean, answer: Answer, is_confirm: number, answer_time: number) {
    const given = this.toGiven(question, answer, is_confirm, answer_time);
    if (given.record.user_answer !== this.given.record.user_answer) this.mustCompare = false;
    this.given = given;
    changeUnsent((unsent) => this.putInto(unsent));
  }

  /** Takes over the answer that the school sends with a question, unless a newer one was given here. */
  async updateFrom<Question extends QuestionBean | undefined>(loading: Promise<Question>) {
    const { given, isWaiting } = this;
    const question = await loading;
    if (!question || given !== this.given) return question;
    // What has arrived meanwhile is the newest, and what still waits too, unless a second device has answered since.
    if (isWaiting && !(this.isWaiting && this.isNewer(question))) return question;
    this.given = this.toGiven(question, kindOf(question).read(question.user_answer, question), question.is_confirm, 0);
    this.noteTaken(this.given.record);
    this.ownValues = [this.given.record.user_answer];
    if (isWaiting) this.updateDevice(given.record);
    return question;
  }

  /** Goes on with an answer that the device has kept: another tab gave it, or the student before the app was closed. */
  restore({ answer, record, isRefused, had }: UnsentAnswer) {
    if (isSame(record, this.given.record)) return;
    this.given = { answer, record };
    this.taken = undefined;
    this.addOwnValues(had);
    this.mustCompare = true;
    if (isRefused) this.refused = record;
  }

  /** Another tab of the browser has changed what is on the device. What is no longer there, the school has. */
  followOtherTab(unsentBefore: Unsent, unsentNow: Unsent) {
    const [before, now] = [this.findIn(unsentBefore), this.findIn(unsentNow)];
    if (now) this.addOwnValues(now.had);
    else if (before) this.addOwnValues([before.record.user_answer]);
    if (!this.isWaiting || isSame(before?.record, now?.record)) return;
    if (now) this.restore(now);
    else if (isSame(before?.record, this.given.record)) this.taken = this.given.record;
  }

  /**
   * The student is told once that it has not arrived, and the next time goes on without it; that the school wants a
   * membership, each time. `isQuiet`: no message shows on the way.
   */
  send(isQuiet: boolean) {
    this.turn = this.turn.then(() => this.deliver(isQuiet)).catch((failure) => ({ failure, isNews: true }));
    return this.turn;
  }

  private async deliver(isQuiet: boolean): Promise<Try> {
    if (this.isWaiting && this.mustCompare) await this.updateFrom(this.loadQuestion());
    if (!this.isWaiting) return {};
    const { taken, isRefused: wasRefused } = this;
    const { record } = this.given;
    const wasTold = isSame(this.toldOf, record);
    this.taken = undefined;
    this.addOwnValues([record.user_answer]);
    this.needsMembership = false;
    try {
      const request = Http.load(this.run.path).body(record).originResponse();
      const { code, msg } = await request.options({ isQuiet: isQuiet || wasRefused }).post<HttpEnvelope>();
      // An alert has told by now that the school is closed.
      if (code === HttpCodeEnum.SCHOOL_DISABLE) throw new Refusal(HttpCodeEnum.SHOW_ALERT, msg);
      if (code !== HttpCodeEnum.SUCCESS) throw new Refusal(code, msg);
      this.noteTaken(record);
      return {};
    } catch (failure) {
      this.mustCompare = true;
      this.needsMembership = hasCode(failure, HttpCodeEnum.ERROR_NOT_INTERCEPT);
      if (failure instanceof Refusal) this.taken = taken;
      if (isRefused(failure)) this.refused = record;
      else if (!isQuiet) this.toldOf = record;
      const isKnown = isRefused(failure) ? wasRefused && !this.needsMembership : wasTold;
      return { failure, isNews: isQuiet || !isKnown };
    } finally {
      this.updateDevice(record);
    }
  }

  /** With the answer that the school has. Nothing where the school refuses to tell. */
  private async loadQuestion() {
    const reply = await orNothing(quietly(() => this.run.loadQuestion(this.sort)));
    return mapRecord(QuestionBean, questionIn(reply));
  }

  /** Whether the school's answer came from a second device. Without one the school may only be slow to show what it has. */
  private isNewer(question: QuestionBean) {
    const plain = (answer: unknown) => plainAnswer(answer, question);
    const own = [...this.ownValues, this.given.record.user_answer].map(plain);
    const atSchool = plain(question.user_answer);
    return atSchool !== '' && this.ownValues.length > 0 && !own.includes(atSchool);
  }

  private toGiven(question: QuestionBean, answer: Answer, is_confirm: number, answer_time: number): Given {
    const { report_id } = this.run;
    const question_id = question.ques_id ?? question.question_id;
    const user_answer = kindOf(question).write(answer);
    return { answer, record: { report_id, question_id, user_answer, answer_time, is_confirm } };
  }

  private noteTaken(record: AnswerRecord) {
    this.taken = record;
    this.mustCompare = false;
  }

  private addOwnValues(values: string[] = []) {
    this.ownValues = [...new Set([...this.ownValues, ...values])];
  }

  /** Keeps or removes an answer after a try. Another tab may have put a newer one in its place meanwhile: that stays. */
  private updateDevice(record: AnswerRecord) {
    changeUnsent((unsent) => {
      if (isSame(this.findIn(unsent)?.record, record)) this.putInto(unsent);
    });
  }

  private putInto(unsent: Unsent) {
    if (this.isWaiting) unsent[this.key] = this.toJSON();
    else delete unsent[this.key];
  }

  private findIn(unsent: Unsent) {
    return unsent[this.key] as UnsentAnswer | undefined;
  }

  private toJSON(): UnsentAnswer {
    const { run, given, isRefused, ownValues } = this;
    return { ...given, path: run.path, type: run.type, isRefused, had: ownValues };
  }
}
