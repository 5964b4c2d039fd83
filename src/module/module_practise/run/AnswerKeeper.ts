import { onNewUser } from '@common/event/ground';
import { warn } from '@common/helper/warn';
import { Declined, NoAnswer } from '@common/network/failures';
import { StorageHelper } from '@common/storage/StorageHelper';
import { StorageKeyConstant } from '@common/storage/StorageKeyConstant';
import { isBrowser } from '@common/style/device';
import { AppState } from 'react-native';
import { type Given, KeptAnswer, type StoredAnswer } from './KeptAnswer';
import { noAnswer } from './questionKinds';
import type { AnswerRun } from './Run';

/** Homework and practice number their runs each for themselves. */
export type OwnRun = Pick<AnswerRun, 'path' | 'report_id'>;

const owner = () => `${globalStore.campusStore.getSchoolId()}/${globalStore.accountStore.user_id}/`;

/** Names a run of the present student's on the device. */
export const keyOf = ({ path, report_id }: OwnRun) => `${owner()}${path}/${report_id}/`;

const KEY = StorageKeyConstant.UNSENT_ANSWERS;
const RETRY_AFTER = 15_000;

type Stored = Record<string, StoredAnswer>;

/** An earlier version of the app may have left a list behind. */
type FormerAnswer = Omit<StoredAnswer, 'answer'> & { user: number; school: number };

const byKey = (list: FormerAnswer[]): Stored =>
  Object.fromEntries(
    list.map(({ user, school, path, record }) => [
      `${school}/${user}/${path}/${record.report_id}/question ${record.question_id}`,
      { path, record, answer: noAnswer },
    ]),
  );

/** Holds the answers of all runs, by question, and keeps those on the device that the school does not have yet. */
class AnswerKeeper {
  private readonly answers = new Map<string, KeptAnswer>();
  private saving: Promise<unknown> = Promise.resolve();
  private timer?: ReturnType<typeof setTimeout>;

  constructor() {
    onNewUser(() => this.sendAll());
    // Also when the phone is put away: the time may be up before the student comes back.
    AppState.addEventListener('change', () => this.sendAll());
    if (isBrowser) window.addEventListener('storage', (change) => change.key === KEY && this.followOtherTab(change));
  }

  /** Sends what was left on the device when the app was closed. */
  async load() {
    const stored = (await StorageHelper.get<Stored | FormerAnswer[]>(KEY)) ?? {};
    const left = Array.isArray(stored) ? byKey(stored) : stored;
    StorageHelper.save(KEY, left);
    for (const [key, answer] of Object.entries(left))
      if (!this.answers.has(key)) this.answers.set(key, new KeptAnswer(key, answer));
    this.sendAll();
  }

  find(run: OwnRun, sort: number) {
    return this.answers.get(keyOf(run) + sort);
  }

  /** The school has sent what it has of an answer. */
  settle(run: OwnRun, sort: number, given: Given) {
    const key = keyOf(run) + sort;
    const answer = this.answers.get(key) ?? new KeptAnswer(key, { ...given, path: run.path });
    this.answers.set(key, answer);
    answer.given = given;
    answer.taken = given.record;
    return answer;
  }

  /** The student has changed an answer. */
  give(answer: KeptAnswer, given: Given) {
    answer.given = given;
    this.save(answer);
  }

  /** Fails where the student has to be told something. */
  async send(answer?: KeptAnswer, isQuiet = false) {
    // Another student may have logged in meanwhile, or the run is handed in.
    if (!answer?.key.startsWith(owner()) || !this.answers.has(answer.key)) return;
    try {
      await answer.send(isQuiet);
    } catch (failure) {
      if (!(failure instanceof NoAnswer)) throw failure;
      this.retryLater();
      throw new Declined('网络不稳定，答案已存在本机，恢复后自动提交');
    } finally {
      this.save(answer);
    }
  }

  /** All that the school does not have of a run. */
  async sendRun(run: OwnRun, isQuiet = false) {
    const results = await Promise.allSettled(this.waiting(keyOf(run)).map((answer) => this.send(answer, isQuiet)));
    for (const result of results) if (result.status === 'rejected') throw result.reason;
  }

  /** The run is handed in. */
  forget(run: OwnRun) {
    for (const answer of this.waiting(keyOf(run))) {
      answer.taken = answer.given.record;
      this.save(answer);
    }
    for (const key of [...this.answers.keys()]) if (key.startsWith(keyOf(run))) this.answers.delete(key);
  }

  /** What was refused waits for the student's next move in its run. */
  private async sendAll() {
    if (!globalStore.accountStore.isLogin) return;
    for (const answer of this.waiting(owner()).filter(({ isRefused }) => !isRefused)) {
      await this.send(answer, true).catch(warn('an answer has not arrived yet'));
      // The others would have to wait as long.
      if (answer.isWaiting && !answer.isRefused) return;
    }
  }

  /** What another tab of the browser has changed or sent since must not be replaced by the older answer. */
  private followOtherTab({ oldValue, newValue }: StorageEvent) {
    const [before, now]: Stored[] = [oldValue, newValue].map((text) => JSON.parse(text || '{}'));
    for (const answer of this.answers.values()) {
      if (!answer.isWaiting || !before[answer.key]) continue;
      if (now[answer.key]) answer.given = now[answer.key];
      else answer.taken = answer.given.record;
    }
  }

  private retryLater() {
    this.timer ??= setTimeout(() => {
      this.timer = undefined;
      this.sendAll();
    }, RETRY_AFTER);
  }

  private waiting(start: string) {
    return [...this.answers.values()].filter(({ key, isWaiting }) => isWaiting && key.startsWith(start));
  }

  /** One at a time, and each for itself: another tab of the browser may keep answers here too. */
  private save(answer: KeptAnswer) {
    this.saving = this.saving.then(async () => {
      const { [answer.key]: _, ...others } = (await StorageHelper.get<Stored>(KEY)) ?? {};
      StorageHelper.save(KEY, { ...others, ...(answer.isWaiting && { [answer.key]: answer }) });
    });
  }
}

export const answerKeeper = new AnswerKeeper();
