import { onLogin } from '@common/ground/ground';
import { warn } from '@common/helper/warn';
import { StorageKeyConstant } from '@common/storage/StorageKeyConstant';
import { isBrowser } from '@common/style/device';
import { homeworkRun } from '@feature/homework/run/homeworkRun';
import { AppState } from 'react-native';
import { KeptRun, keyOf } from './KeptRun';
import type { AnswerRun } from './Run';
import { answerRun } from './schoolRun';
import { type Left, readUnsent, type Unsent } from './unsent';

const RETRY_AFTER = 15_000;

/** The run of something that was left on the device: its page may be closed. */
function runOf({ path, type, record: { report_id } }: Left) {
  const homework = homeworkRun(report_id);
  return path === homework.path ? homework : answerRun({ type, report_id });
}

/** Holds all runs, and sends what the school lacks of them whenever it may be reached again. */
class AnswerKeeper {
  private readonly runs = new Map<string, KeptRun>();
  private timer?: ReturnType<typeof setTimeout>;

  constructor() {
    onLogin(() => this.sendAll());
    // Also when the phone is put away: the time may be up before the student comes back.
    AppState.addEventListener('change', () => this.sendAll());
    if (isBrowser) window.addEventListener('storage', (change) => this.followOtherTab(change));
  }

  /** What is known of a run, for the page that asks its questions. */
  open(run: AnswerRun) {
    const key = keyOf(run);
    const known = this.runs.get(key);
    return known && !known.isHandedIn ? known : this.add(key, run);
  }

  /** Sends what was left on the device when the app was closed. */
  async load() {
    for (const [name, left] of Object.entries(await readUnsent())) {
      const [key] = /.*\//.exec(name) ?? [];
      if (key && left && !this.runs.has(key)) this.add(key, runOf(left));
    }
    await Promise.all([...this.runs.values()].map((run) => run.takeOver()));
    this.sendAll();
  }

  private add(key: string, run: AnswerRun) {
    const kept = new KeptRun(key, run, () => this.retryLater());
    this.runs.set(key, kept);
    return kept;
  }

  /** What was refused waits for the student's next move in its run. */
  private async sendAll() {
    if (!globalStore.accountStore.isLogin) return;
    const own = [...this.runs.values()].filter(({ isOwn }) => isOwn);
    for (const run of own) {
      await run.handInDue();
      // The others would have to wait as long.
      if (run.due && run.isCut) return;
    }
    for (const run of own) {
      for (const answer of run.waiting.filter(({ isRefused }) => !isRefused)) {
        await run.send([answer], true).catch(warn('an answer has not arrived yet'));
        if (answer.isWaiting && !answer.isRefused) return;
      }
    }
  }

  private followOtherTab({ key, oldValue, newValue }: StorageEvent) {
    if (key !== StorageKeyConstant.UNSENT_ANSWERS) return;
    const [before, now]: Unsent[] = [oldValue, newValue].map((text) => JSON.parse(text || '{}'));
    for (const run of this.runs.values()) run.follow(before, now);
  }

  private retryLater() {
    this.timer ??= setTimeout(() => {
      this.timer = undefined;
      this.sendAll();
    }, RETRY_AFTER);
  }
}

export const answerKeeper = new AnswerKeeper();
