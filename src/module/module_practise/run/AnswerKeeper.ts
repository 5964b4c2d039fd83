import { owner } from '@common/helper/keep/owner';
import { Once } from '@common/helper/send/Once';
import { StorageKeyConstant } from '@common/storage/StorageKeyConstant';
import { isBrowser } from '@common/style/device';
import { homeworkRun } from '@feature/homework/run/homeworkRun';
import { reaction, when } from 'mobx';
import { AppState } from 'react-native';
import { KeptRun, keyOf } from './KeptRun';
import { Retries } from './Retries';
import type { AnswerRun } from './Run';
import { answerRun } from './schoolRun';
import { readUnsent, type Unsent, type UnsentEntry } from './unsent';

/** To send an entry of the device while its page is closed. */
function runOf({ path, type, record: { report_id } }: UnsentEntry) {
  const homework = homeworkRun(report_id);
  return path === homework.path ? homework : answerRun({ type, report_id });
}

/** Has all runs of the student, and sends what the school lacks of them whenever it may be reached again. */
class AnswerKeeper {
  private readonly runs = new Map<string, KeptRun>();
  private readonly sending = new Once();
  /** Another round follows the present one. */
  private isNextAsked = false;
  private readonly retries = new Retries(() => this.sendAll());

  constructor() {
    reaction(owner, () => this.sendAll());
    // Also when the phone is put away: the time may be up before the student comes back.
    AppState.addEventListener('change', () => this.sendAll());
    if (isBrowser) window.addEventListener('storage', (change) => this.followOtherTab(change));
  }

  /** For the page of a run: gives what the app knows of it. */
  open(run: AnswerRun) {
    const key = keyOf(run);
    const known = this.runs.get(key);
    // What an earlier version of the app has left on the device tells no type.
    return known?.run.type && !known.isHandedIn ? known : this.add(key, run);
  }

  /** Sends what is on the device, also from before the app was closed. */
  sendUnsent() {
    for (const [name, entry] of Object.entries(readUnsent())) {
      const [key] = /.*\//.exec(name) ?? [];
      if (key && entry && !this.runs.has(key)) this.add(key, runOf(entry));
    }
    for (const run of this.runs.values()) run.restore();
    this.sendAll();
  }

  private add(key: string, run: AnswerRun) {
    const kept = new KeptRun(key, run, this.retries);
    this.runs.set(key, kept);
    return kept;
  }

  /** One round at a time, and one more for all who ask meanwhile: before a silent school a long queue would form. */
  private async sendAll() {
    if (this.isNextAsked) return;
    this.isNextAsked = true;
    await when(() => !this.sending.isRunning);
    this.isNextAsked = false;
    if (!globalStore.accountStore.isLogin) return;
    const own = [...this.runs.values()].filter(({ isOwn }) => isOwn);
    await this.sending.run(() => Promise.all(own.map((run) => run.catchUp())));
  }

  private followOtherTab({ key, oldValue, newValue }: StorageEvent) {
    if (key !== StorageKeyConstant.UNSENT_ANSWERS) return;
    const [before, now]: Unsent[] = [oldValue, newValue].map((text) => JSON.parse(text || '{}'));
    for (const run of this.runs.values()) run.followOtherTab(before, now);
  }
}

export const answerKeeper = new AnswerKeeper();
