import { warn } from '@common/helper/warn';
import { Http } from '@common/network/Http';
import { StorageHelper } from '@common/storage/StorageHelper';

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
  /** Where the school takes it. */
  path: string;
  record: AnswerRecord;
}

const KEY = 'unsent_answers';
const RETRY_AFTER = 15_000;

/** The school has judged the request: sending it again would change nothing. */
const isRefusal = (failure: unknown) => Number((failure as { code?: number })?.code) > 0;

/**
 * Keeps every answer on the device until the school has it, through lost connections and restarts.
 */
class AnswerKeeper {
  private answers: KeptAnswer[] = [];
  private timer?: ReturnType<typeof setTimeout>;

  /** Sends what was left when the app was closed. */
  async start() {
    const left = await StorageHelper.get<KeptAnswer[]>(KEY);
    if (Array.isArray(left)) this.answers = [...left, ...this.answers];
    this.sendAll();
  }

  /** The newest answer to a question is the one that counts. */
  keep(path: string, record: AnswerRecord) {
    const kept = { user: globalStore.accountStore.user_id, path, record };
    this.answers = [...this.answers.filter((other) => !isSame(other, kept)), kept];
    this.save();
    return kept;
  }

  /** Gives the school's reply. An answer that did not arrive stays, and is sent again by itself. */
  async send(kept: KeptAnswer) {
    try {
      const reply = await Http.post<{ code?: number } | null>(kept.path, kept.record);
      this.drop(kept);
      return reply;
    } catch (failure) {
      if (isRefusal(failure)) this.drop(kept);
      else this.retryLater();
      throw failure;
    }
  }

  /** True once the school has all answers of a run. */
  async sendRun(report_id: number) {
    const results = await Promise.allSettled(
      this.own()
        .filter(({ record }) => record.report_id === report_id)
        .map((kept) => this.send(kept)),
    );
    return results.every(({ status }) => status === 'fulfilled');
  }

  /** What the student has answered since the school last heard of it. */
  find(report_id: number, question_id: number) {
    return this.own().find(({ record }) => record.report_id === report_id && record.question_id === question_id)
      ?.record;
  }

  private own() {
    return this.answers.filter(({ user }) => user === globalStore.accountStore.user_id);
  }

  private async sendAll() {
    for (const kept of this.own()) await this.send(kept).catch(warn('an answer has not arrived yet'));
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

const isSame = (a: KeptAnswer, b: KeptAnswer) =>
  a.user === b.user && a.record.report_id === b.record.report_id && a.record.question_id === b.record.question_id;

export const answerKeeper = new AnswerKeeper();
