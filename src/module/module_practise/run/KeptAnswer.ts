import { HttpCodeEnum } from '@common/enum/CommonEnums';
import { hasCode, Refusal } from '@common/network/failures';
import { Http } from '@common/network/Http';
import type { HttpEnvelope } from '@common/network/HttpResponse';
import { observableRef } from 'mobx';
import type { Answer } from './questionKinds';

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
export interface Given {
  answer: Answer;
  record: AnswerRecord;
}

/** On the device. */
export interface StoredAnswer extends Given {
  /** Where the school takes it. */
  path: string;
  isRefused?: boolean;
}

const isSame = (one: AnswerRecord | undefined, other: AnswerRecord) =>
  one?.user_answer === other.user_answer && one.is_confirm === other.is_confirm;

/** What a student has given to one question, and what of it the school has. Nobody else remembers either. */
export class KeptAnswer {
  @observableRef accessor given: Given;
  /** What the school has; nothing while that is uncertain. */
  @observableRef accessor taken: AnswerRecord | undefined;
  private refused?: AnswerRecord;
  private readonly path: string;
  /** One request at a time: an older answer must not arrive after a newer one. */
  private turn: Promise<unknown> = Promise.resolve();

  constructor(
    readonly key: string,
    { answer, record, path, isRefused }: StoredAnswer,
  ) {
    this.given = { answer, record };
    this.path = path;
    if (isRefused) this.refused = record;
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
    return isSame(this.refused, this.given.record);
  }

  /** Fails where the student has to be told something; `isQuiet`: nothing is shown of a refusal. */
  send(isQuiet: boolean) {
    const sending = this.turn.then(() => this.deliver(isQuiet));
    this.turn = sending.catch(() => undefined);
    return sending;
  }

  private async deliver(isQuiet: boolean) {
    if (!this.isWaiting) return;
    const { taken, isRefused } = this;
    const { record } = this.given;
    this.taken = undefined;
    try {
      const request = Http.load(this.path).body(record).originResponse();
      const { code, msg } = await request.options({ isQuiet: isQuiet || isRefused }).post<HttpEnvelope>();
      // An alert has told by now that the school is closed.
      if (code === HttpCodeEnum.SCHOOL_DISABLE) throw new Refusal(HttpCodeEnum.SHOW_ALERT, msg);
      if (code !== HttpCodeEnum.SUCCESS) throw new Refusal(code, msg);
      this.taken = record;
    } catch (failure) {
      if (!(failure instanceof Refusal)) throw failure;
      this.taken = taken;
      // Whoever logs in again sends it again.
      if (hasCode(failure, HttpCodeEnum.LOGIN_TIME_OUT)) throw failure;
      this.refused = record;
      // A refusal is told once; that the school wants a membership, each time.
      if (!isRefused || hasCode(failure, HttpCodeEnum.ERROR_NOT_INTERCEPT)) throw failure;
    }
  }

  toJSON(): StoredAnswer {
    return { ...this.given, path: this.path, isRefused: this.isRefused };
  }
}
