import { HttpCodeEnum } from '@common/enum/CommonEnums';
import { EventListenerHelper } from '@common/event/EventListenerHelper';
import { LoginEvent } from '@common/event/eventNames';
import { warn } from '@common/helper/warn';
import { Declined, hasCode, NoAnswer } from '@common/network/failures';
import { Http } from '@common/network/Http';
import { StorageHelper } from '@common/storage/StorageHelper';
import type { AnswerRun } from './Run';

/** One answer on its way to the school. */
export interface AnswerRecord {
  report_id: number;
  question_id: number;
  /** In the server's words. */
  user_answer: string;
  /** How long the run has taken so far, in seconds. */
  answer_time: number;
  /** 1: for good. */
  is_confirm: number;
}

interface KeptAnswer {
  user: number;
  school: number;
  /** Where the school takes it. */
  path: string;
  record: AnswerRecord;
}

/** Homework and practice number their runs each for themselves. */
type OwnRun = Pick<AnswerRun, 'path' | 'report_id'>;

const KEY = 'unsent_answers';
const RETRY_AFTER = 15_000;

/** The school does not want the answer: sending it again would change nothing. */
const isUnwanted = (failure: unknown) => hasCode(failure, HttpCodeEnum.ERROR_INTERCEPT, HttpCodeEnum.SHOW_ALERT);

/**
 * Keeps every answer on the device until the school has it, through lost connections and restarts.
 */
class AnswerKeeper {
  private answers: KeptAnswer[] = [];
  private timer?: ReturnType<typeof setTimeout>;
  /** By question: an older answer must not arrive after a newer one. */
  private readonly underWay = new Map<string, Promise<unknown>>();

  /** Sends what was left when the app was closed. */
  async start() {
    const left = await StorageHelper.get<KeptAnswer[]>(KEY);
    if (Array.isArray(left)) this.answers = [...left, ...this.answers];
    EventListenerHelper.addEventListener(LoginEvent.LoginSuccess, () => this.sendAll());
    this.sendAll();
  }

  /** The newest answer to a question is the one that counts. */
  keep(path: string, record: AnswerRecord) {
    const kept = { ...present(), path, record };
    this.answers = [...this.answers.filter((other) => keyOf(other) !== keyOf(kept)), kept];
    this.save();
    return kept;
  }

  /** Gives the school's word on it. An answer that it has not taken stays, and is sent again by itself. */
  send(kept: KeptAnswer) {
    const earlier = this.underWay.get(keyOf(kept)) ?? Promise.resolve();
    const sending = earlier.then(() => this.deliver(kept));
    this.underWay.set(
      keyOf(kept),
      sending.catch(() => undefined),
    );
    return sending;
  }

  private async deliver(kept: KeptAnswer) {
    // It has arrived, or a newer one counts.
    if (!this.isWaiting(kept)) return HttpCodeEnum.SUCCESS;
    try {
      const { code } = await Http.load(kept.path).body(kept.record).originResponse().post<{ code: HttpCodeEnum }>();
      if (code === HttpCodeEnum.SUCCESS) this.drop(kept);
      return code;
    } catch (failure) {
      if (isUnwanted(failure)) this.drop(kept);
      else this.retryLater();
      throw failure instanceof NoAnswer ? new Declined('网络不稳定，答案已存在本机，恢复后自动提交') : failure;
    }
  }

  /** True once the school has all answers of a run. */
  async sendRun(run: OwnRun) {
    const results = await Promise.allSettled(this.of(run).map((kept) => this.send(kept)));
    return results.every(({ status }) => status === 'fulfilled');
  }

  /** What the student has answered since the school last heard of it. */
  find(run: OwnRun, question_id: number) {
    return this.of(run).find(({ record }) => record.question_id === question_id)?.record;
  }

  isWaiting(kept: KeptAnswer) {
    return this.answers.includes(kept);
  }

  /** The student has gone back to what the school has. */
  forget(run: OwnRun, question_id: number) {
    const known = this.find(run, question_id);
    if (known) this.answers = this.answers.filter(({ record }) => record !== known);
    if (known) this.save();
  }

  private own() {
    const { user, school } = present();
    return this.answers.filter((kept) => kept.user === user && kept.school === school);
  }

  private of({ path, report_id }: OwnRun) {
    return this.own().filter((kept) => kept.path === path && kept.record.report_id === report_id);
  }

  private async sendAll() {
    if (!globalStore.accountStore.isLogin) return;
    for (const kept of this.own()) {
      const code = await this.send(kept).catch(warn('an answer has not arrived yet'));
      // The others would have to wait as long, unless it is only its own kind that takes a membership.
      if (this.isWaiting(kept) && code !== HttpCodeEnum.ERROR_NOT_INTERCEPT) return;
    }
  }

  private retryLater() {
    this.timer ??= setTimeout(() => {
      this.timer = undefined;
      this.sendAll();
    }, RETRY_AFTER);
  }

  private drop(sent: KeptAnswer) {
    this.answers = this.answers.filter((other) => other !== sent);
    this.save();
  }

  private save() {
    StorageHelper.save(KEY, this.answers);
  }
}

const present = () => ({ user: globalStore.accountStore.user_id, school: globalStore.campusStore.getSchoolId() });

const keyOf = ({ user, school, path, record }: KeptAnswer) =>
  [school, user, path, record.report_id, record.question_id].join();

export const answerKeeper = new AnswerKeeper();
