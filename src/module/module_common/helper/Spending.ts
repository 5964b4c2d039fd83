import { HttpCodeEnum } from '@common/enum/CommonEnums';
import { noteChange } from '@common/ground/ground';
import { Declined, hasCode, NoAnswer, Stopped } from '@common/network/failures';
import { patience } from '@common/network/intercept/RequestApiInterceptor';
import { quietly } from '@common/network/quietly';
import { StorageHelper } from '@common/storage/StorageHelper';
import { showConfirm, showToast } from '@common/ui/modal/dialogs';
import { Toast } from '@common/ui/modal/Toast';
import { observable } from 'mobx';
import { notePage } from './notePage';
import { noteVisit } from './noteVisit';
import { Once } from './Once';
import { showFailure } from './showFailure';
import { wait } from './wait';
import { warn } from './warn';

const CHECKING = '没有收到答复，正在核对…';
const UNCLEAR = '还没有查到这次提交，请先查看记录';
const PAUSE = 5_000;
/** So long after it was sent the school may still do it, whatever ended the wait for its answer. */
const WORKING_TIME = patience('POST') + PAUSE;

/** What identifies a record among its like. */
type Name = string | number;

export interface Matter {
  /** Names the very thing on the device, for whoever comes back while its end is open. */
  subject: string;
  /** The names of the school's own records of it: a new one proves that it was done. */
  look(): Promise<Name[]>;
  /** Whether a new record is of this very thing, where `look` shows others too. `sent`: what `send` was told of it. */
  isOfThis?(record: Name, sent?: Name): Promise<boolean>;
  /** The school refuses a second one, so what its records do not show can be sent again without harm. */
  isOnlyOnce?: boolean;
  /** An earlier visit's has been done after all: the page shows what was before. */
  reload?(): void;
  /** What the user hears then. */
  news?: string;
}

interface OpenEnd {
  /** What tells this one from others with the same subject. */
  sent?: Name;
  /** What the school's records showed before; nothing where they could not be read. */
  before?: Name[];
  /** Until when the school may be at work on it. */
  until: number;
  /** That time is over, and no record has told: the user decides. */
  isUnclear?: boolean;
}

/** What is about to be sent: whoever opens the page again meanwhile must not send it too. */
const beginning = new Map<string, OpenEnd>();

const findEnd = async (key: string) => beginning.get(key) ?? StorageHelper.get<OpenEnd>(key);

type Outcome = 'done' | 'not done' | 'unclear';

/**
 * For what spends something, and for what others would see twice. If no answer comes, nobody knows whether the school has
 * done it: then its own records tell, and until they do nothing is sent again, not even after the page was left.
 */
export class Spending extends Once {
  /** What the button says in place of its own title while the end is open. */
  @observable accessor notice: string | undefined;
  /** The record that told of the last one in place of an answer. */
  found: Name | undefined;
  /** Whose page this belongs to. A guest's becomes that of whoever logs in. */
  private owner = globalStore.accountStore.user_id;
  /** What the school's records showed while the user was still making up their mind. */
  private known?: { key: string; records: Promise<Name[]> };
  /** Whether the page is still open. The next visit takes up what this one leaves. */
  private isVisited = () => true;

  constructor(private readonly matter: Matter) {
    super();
    this.resume().catch(showFailure);
  }

  /** Saves the next press the wait for the records. Only where `isOfThis` leaves out what was added to them since. */
  lookAhead() {
    const records = quietly(this.matter.look);
    records.catch(warn('the records are read at the press'));
    this.known = { key: this.key, records };
  }

  run(action: () => Promise<unknown>) {
    if (!this.isRunning) this.isVisited = noteVisit();
    return super.run(action);
  }

  /** Gives the school's reply, or nothing where only its records tell that it was done. Runs inside `run`. */
  async send<Reply>(request: () => Promise<Reply>, sent?: Name): Promise<Reply | undefined> {
    const { key } = this;
    const { user_id } = globalStore.accountStore;
    // What was asked on the way here may have taken until another login.
    if (user_id && this.owner && this.owner !== user_id) throw new Stopped();
    this.owner ||= user_id;
    const isHere = notePage();
    if ((await this.closeEarlier(key)) === 'unclear') {
      // The question would come over another page, and close with that.
      if (!isHere()) throw new Stopped();
      await askUser();
    }
    const end = await this.begin(key, sent);
    try {
      const reply = await request();
      StorageHelper.deleteItem(key);
      this.stopForOthers(key);
      return reply;
    } catch (failure) {
      if (!(failure instanceof NoAnswer)) {
        StorageHelper.deleteItem(key);
        throw failure;
      }
    }
    const outcome = await this.findOut(key, end);
    if (outcome === 'unclear') throw new Declined(UNCLEAR);
    if (outcome === 'not done') throw new Declined('没有成功，请重新提交');
  }

  /** Notes what the school's records show before, and that it is on its way. */
  private async begin(key: string, sent?: Name): Promise<OpenEnd> {
    const until = () => Date.now() + WORKING_TIME;
    beginning.set(key, { sent, until: until() });
    try {
      // A school that cannot show its records must keep nobody from what he wants.
      const before = await this.askBefore(key).catch((failure) => {
        if (isLoginOver(failure) || (failure instanceof NoAnswer && failure.reason === 'no line')) throw failure;
        warn('only an answer will tell whether this is done')(failure);
        return undefined;
      });
      this.stopForOthers(key);
      const end = { sent, before, until: until() };
      StorageHelper.save(key, end);
      return end;
    } finally {
      beginning.delete(key);
    }
  }

  /** Whoever comes back finds the question that they left. */
  private async resume() {
    const { key } = this;
    const end = await findEnd(key);
    if (!end) return;
    await this.run(async () => {
      const outcome = await this.closeEarlier(key);
      if (outcome === 'not done') showToast('上次的提交没有成功，可以重新提交');
      if (outcome === 'unclear' && !end.isUnclear) showToast(UNCLEAR);
    });
  }

  /** What was done before is not followed by another one: the user may have pressed only because he did not know. */
  private async closeEarlier(key: string) {
    const end = await findEnd(key);
    if (!end) return undefined;
    // Another page may only have been left before its answer came.
    const outcome = await this.findOut(key, end, async () => Boolean(await findEnd(key)));
    if (outcome !== 'done') return outcome;
    this.matter.reload?.();
    throw new Declined(this.matter.news ?? '上次的提交已经成功');
  }

  /** Asks until a record tells, or the school's time is over. Stops when the end is closed elsewhere. */
  private async findOut(key: string, end: OpenEnd, isOpen = async () => true): Promise<Outcome> {
    const { sent, until, isUnclear } = end;
    let { before } = end;
    // Where a clock was set back nobody waits longer either.
    const last = performance.now() + Math.min(until - Date.now(), WORKING_TIME);
    if (!isUnclear) {
      showToast(CHECKING);
      this.notice = CHECKING;
    }
    try {
      for (;;) {
        const isLast = isUnclear || performance.now() >= last;
        const isClosed = !(await isOpen());
        const records = await this.ask(before, sent).catch((failure) => {
          if (isLoginOver(failure)) throw failure;
          return undefined;
        });
        this.stopForOthers(key);
        if (this.found !== undefined) {
          StorageHelper.deleteItem(key);
          // When the answer was given up, the school may not have done it yet.
          noteChange(true);
          return 'done';
        }
        // The page that has the answer tells the user.
        if (isClosed) throw new Stopped();
        if (isLast && records && end.before && this.matter.isOnlyOnce) {
          StorageHelper.deleteItem(key);
          return 'not done';
        }
        // What could not be read before may still grow. It proves nothing later on: the new record may be in it.
        before ??= records;
        if (isLast) {
          StorageHelper.save(key, { ...end, isUnclear: true });
          return 'unclear';
        }
        for (let left = PAUSE; left > 0 && (await isOpen()); left -= 1000) await wait(1000);
        this.stopForOthers(key);
        if (!this.isVisited()) throw new Stopped();
      }
    } finally {
      this.notice = undefined;
      Toast.hide(CHECKING);
    }
  }

  private async askBefore(key: string) {
    const { known } = this;
    this.known = undefined;
    return known?.key === key ? known.records.catch(() => this.ask()) : this.ask();
  }

  /** Gives what the school's records show, and notes a new one that tells of this. */
  private async ask(before?: Name[], sent?: Name) {
    const { look, isOfThis } = this.matter;
    this.found = undefined;
    const records = await quietly(look);
    for (const name of before ? records : []) {
      if (before?.includes(name) || (isOfThis && !(await quietly(() => isOfThis(name, sent))))) continue;
      this.found = name;
      break;
    }
    return records;
  }

  /** Nothing is sent or told in another user's name. An open question waits for whoever left it. */
  private stopForOthers(key: string) {
    if (key !== this.key) throw new Stopped();
  }

  private get key() {
    const { user_id } = globalStore.accountStore;
    return `open_end/${user_id}/${globalStore.campusStore.getSchoolId()}/${this.matter.subject}`;
  }
}

const isLoginOver = (failure: unknown) => hasCode(failure, HttpCodeEnum.LOGIN_TIME_OUT);

const askUser = () =>
  new Promise<void>((goOn, stop) =>
    showConfirm({
      message: '还没有查到上次的提交，它可能已经成功。确定要再提交一次吗？',
      confirmText: '再次提交',
      onConfirm: goOn,
      onCancel: () => stop(new Stopped()),
    }),
  );
