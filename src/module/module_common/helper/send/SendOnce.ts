import { HttpCodeEnum } from '@common/enum/CommonEnums';
import { tellFrontPage } from '@common/ground/ground';
import { showFailure } from '@common/helper/failure/showFailure';
import { warn } from '@common/helper/failure/warn';
import { notePage } from '@common/helper/page/notePage';
import { noteVisit } from '@common/helper/page/noteVisit';
import { wait } from '@common/helper/value/wait';
import { Declined, hasCode, NoAnswer, Stopped } from '@common/network/failures';
import { patience } from '@common/network/intercept/RequestApiInterceptor';
import { quietly } from '@common/network/quietly';
import { StorageHelper } from '@common/storage/StorageHelper';
import { showConfirm, showToast } from '@common/ui/modal/dialogs';
import { Toast } from '@common/ui/modal/Toast';
import { observable } from 'mobx';
import { Once } from './Once';

const CHECKING = '没有收到答复，正在核对…';
const UNCLEAR = '还没有查到这次提交，请先查看记录';
/** Between two looks at the school's records, in milliseconds. */
const PAUSE = 5_000;
/** So long after it was sent the school may still do it, even where the line was cut at once. */
const WORKING_TIME = patience('POST') + PAUSE;

/** Tells one of the school's records from others: its number, or what stands in it. */
type RecordName = string | number;

/** Something that must not happen twice, and how the school's records show that it has happened. */
export interface UniqueAction {
  /** Such as `coupon/5`. Until it is known what became of one attempt, no page sends another with the same key unasked. */
  key: string;
  /** The records that the school has of such actions. One that was not there before proves that it was done. */
  readRecords(): Promise<RecordName[]>;
  /** Whether a new record is of what was `sent`, such as its amount, where the records may show other things too. */
  isRecordOf?(record: RecordName, sent?: RecordName): Promise<boolean>;
  /** The school itself refuses a second one: where no record shows the first, it can be sent again without harm. */
  isRepeatRefused?: boolean;
  /** Shows on the page that an earlier attempt has succeeded after all. */
  reload?(): void;
  /** What the user is told then, in place of the usual words. */
  doneMessage?: string;
}

/** Something was sent, and no answer has come yet. The device remembers it, also when the page or the app is closed. */
interface Attempt {
  /** What tells it from others with the same key, such as the amount. */
  sent?: RecordName;
  /** The school's records before it was sent; nothing where they could not be read. */
  before?: RecordName[];
  /** Until when the school may still do it, in milliseconds since the epoch. */
  until: number;
  /** That time is over, and no record has shown it: the user decides whether to send it again. */
  isUnclear?: boolean;
}

/** Attempts that wait for the records `before`, and are not on the device yet. */
const starting = new Map<string, Attempt>();

const findAttempt = async (storageKey: string) => starting.get(storageKey) ?? StorageHelper.get<Attempt>(storageKey);

type Outcome = 'done' | 'not done' | 'unclear';

/**
 * Sends what must not happen twice, such as an order or a comment. When no answer comes, it may have been done or not: then
 * this looks for it in the school's records, and sends nothing again before they have told, or the user wants it.
 */
export class SendOnce extends Once {
  /** What the button says in place of its own title while the records are searched. */
  @observable accessor notice: string | undefined;
  /** The record that has shown, in place of an answer, that it was done. */
  foundRecord: RecordName | undefined;
  /** Whose page this is on. A guest's becomes that of whoever logs in. */
  private userId = globalStore.accountStore.user_id;
  private readAhead?: { storageKey: string; records: Promise<RecordName[]> };
  /** Later visits go on with what was not settled on this one. */
  private isPageOpen = () => true;

  constructor(private readonly action: UniqueAction) {
    super();
    this.resume().catch(showFailure);
  }

  /** Reads the records before the press, so that it need not wait for them. Only with `isRecordOf`: others may join them. */
  prepare() {
    const records = quietly(this.action.readRecords);
    records.catch(warn('the records are read at the press'));
    this.readAhead = { storageKey: this.storageKey, records };
  }

  run(action: () => Promise<unknown>) {
    if (!this.isRunning) this.isPageOpen = noteVisit();
    return super.run(action);
  }

  /** Gives the school's reply, or nothing where only its records show that it was done. Called inside `run`. */
  async send<Reply>(request: () => Promise<Reply>, sent?: RecordName): Promise<Reply | undefined> {
    const { storageKey } = this;
    const { user_id } = globalStore.accountStore;
    // What was asked on the way here may have taken until another login.
    if (user_id && this.userId && this.userId !== user_id) throw new Stopped();
    this.userId ||= user_id;
    const isHere = notePage();
    if ((await this.settleEarlier(storageKey)) === 'unclear') {
      // The question would come over another page, and close with that.
      if (!isHere()) throw new Stopped();
      await askUser();
    }
    const attempt = await this.begin(storageKey, sent);
    try {
      const reply = await request();
      StorageHelper.deleteItem(storageKey);
      this.stopForOthers(storageKey);
      return reply;
    } catch (failure) {
      if (!(failure instanceof NoAnswer)) {
        StorageHelper.deleteItem(storageKey);
        throw failure;
      }
    }
    const outcome = await this.findOut(storageKey, attempt);
    if (outcome === 'unclear') throw new Declined(UNCLEAR);
    if (outcome === 'not done') throw new Declined('没有成功，请重新提交');
  }

  /** Notes on the device what the records show now, and that something is being sent. */
  private async begin(storageKey: string, sent?: RecordName): Promise<Attempt> {
    const until = () => Date.now() + WORKING_TIME;
    starting.set(storageKey, { sent, until: until() });
    try {
      // A school that cannot show its records must keep nobody from what he wants.
      const before = await this.readBefore(storageKey).catch((failure) => {
        if (isLoginOver(failure) || (failure instanceof NoAnswer && failure.reason === 'no line')) throw failure;
        warn('only an answer will tell whether this is done')(failure);
        return undefined;
      });
      this.stopForOthers(storageKey);
      const attempt = { sent, before, until: until() };
      StorageHelper.save(storageKey, attempt);
      return attempt;
    } finally {
      starting.delete(storageKey);
    }
  }

  /** Whoever comes back to the page learns what became of the attempt that was left there. */
  private async resume() {
    const { storageKey } = this;
    const attempt = await findAttempt(storageKey);
    if (!attempt) return;
    await this.run(async () => {
      const outcome = await this.settleEarlier(storageKey);
      if (outcome === 'not done') showToast('上次的提交没有成功，可以重新提交');
      if (outcome === 'unclear' && !attempt.isUnclear) showToast(UNCLEAR);
    });
  }

  /** Once an earlier attempt proves to be done, nothing more is sent: the user may have pressed only because he did not know. */
  private async settleEarlier(storageKey: string) {
    const attempt = await findAttempt(storageKey);
    if (!attempt) return undefined;
    // The page that has sent it may still be open, and get its answer.
    const outcome = await this.findOut(storageKey, attempt, async () => Boolean(await findAttempt(storageKey)));
    if (outcome !== 'done') return outcome;
    this.action.reload?.();
    throw new Declined(this.action.doneMessage ?? '上次的提交已经成功');
  }

  /** Reads the records until one shows the attempt, the school's time for it is over, or another page has its answer. */
  private async findOut(storageKey: string, attempt: Attempt, isPending = async () => true): Promise<Outcome> {
    const { sent, until, isUnclear } = attempt;
    let { before } = attempt;
    // Where a clock was set back nobody waits longer either.
    const last = performance.now() + Math.min(until - Date.now(), WORKING_TIME);
    if (!isUnclear) {
      showToast(CHECKING);
      this.notice = CHECKING;
    }
    try {
      for (;;) {
        const isLast = isUnclear || performance.now() >= last;
        const isSettled = !(await isPending());
        const records = await this.search(before, sent).catch((failure) => {
          if (isLoginOver(failure)) throw failure;
          return undefined;
        });
        this.stopForOthers(storageKey);
        if (this.foundRecord !== undefined) {
          StorageHelper.deleteItem(storageKey);
          // When the answer was given up, the school may not have done it yet.
          tellFrontPage();
          return 'done';
        }
        // The page that has the answer tells the user.
        if (isSettled) throw new Stopped();
        if (isLast && records && attempt.before && this.action.isRepeatRefused) {
          StorageHelper.deleteItem(storageKey);
          return 'not done';
        }
        // What could not be read before may still grow. It proves nothing later on: the new record may be in it.
        before ??= records;
        if (isLast) {
          StorageHelper.save(storageKey, { ...attempt, isUnclear: true });
          return 'unclear';
        }
        for (let left = PAUSE; left > 0 && (await isPending()); left -= 1000) await wait(1000);
        this.stopForOthers(storageKey);
        if (!this.isPageOpen()) throw new Stopped();
      }
    } finally {
      this.notice = undefined;
      Toast.hide(CHECKING);
    }
  }

  private async readBefore(storageKey: string) {
    const { readAhead } = this;
    this.readAhead = undefined;
    return readAhead?.storageKey === storageKey ? readAhead.records.catch(() => this.search()) : this.search();
  }

  /** Gives the school's records, and notes the one that was not there `before` and is of what was `sent`. */
  private async search(before?: RecordName[], sent?: RecordName) {
    const { readRecords, isRecordOf } = this.action;
    this.foundRecord = undefined;
    const records = await quietly(readRecords);
    for (const record of before ? records : []) {
      if (before?.includes(record) || (isRecordOf && !(await quietly(() => isRecordOf(record, sent))))) continue;
      this.foundRecord = record;
      break;
    }
    return records;
  }

  /** Nothing is sent or told in another user's name: the attempt waits on the device for whoever has made it. */
  private stopForOthers(storageKey: string) {
    if (storageKey !== this.storageKey) throw new Stopped();
  }

  private get storageKey() {
    const { user_id } = globalStore.accountStore;
    // Devices have attempts from earlier versions of the app under this name.
    return `open_end/${user_id}/${globalStore.campusStore.getSchoolId()}/${this.action.key}`;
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
