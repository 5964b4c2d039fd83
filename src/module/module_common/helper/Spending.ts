import { HttpCodeEnum } from '@common/enum/CommonEnums';
import { noteChange } from '@common/event/ground';
import { Declined, hasCode, NoAnswer, Stopped } from '@common/network/failures';
import { patience } from '@common/network/intercept/RequestApiInterceptor';
import { StorageHelper } from '@common/storage/StorageHelper';
import { showToast } from '@common/ui/modal/dialogs';
import { Toast } from '@common/ui/modal/Toast';
import { observable } from 'mobx';
import { Once } from './Once';
import { showFailure } from './showFailure';
import { wait } from './wait';
import { warn } from './warn';

const CHECKING = '没有收到答复，正在核对…';
/** The school may still be at work when it is asked first. */
const PAUSE = 5_000;

/** What identifies a record among its like. */
type Name = string | number;

interface Matter {
  /** Names the matter on the device, for whoever comes back while its end is open. */
  subject: string;
  /** What the school's own records show of it. */
  look(): Promise<Name[]>;
  /** An earlier visit's has been done after all: the page shows what was before. */
  reload?(): void;
}

interface OpenEnd {
  /** What the school's records showed before. */
  before: Name[];
  /** From when on the school can be expected to have done it. */
  since: number;
}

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

  constructor(private readonly matter: Matter) {
    super();
    this.resume().catch(showFailure);
  }

  /** Gives the school's reply, or nothing where only its records tell that it was done. Runs inside `run`. */
  async send<Reply>(request: () => Promise<Reply>): Promise<Reply | undefined> {
    const { key } = this;
    const { user_id } = globalStore.accountStore;
    // What was asked on the way here may have taken until another login.
    if (user_id && this.owner && this.owner !== user_id) throw new Stopped();
    this.owner ||= user_id;
    await this.closeEarlier(key);
    const before = await this.matter.look().catch((failure) => {
      if (isTemporary(failure)) throw failure;
      warn('nobody will know whether this is done')(failure);
    });
    this.stopForOthers(key);
    if (!before) return request();
    const end = { before, since: Date.now() + patience('POST') };
    StorageHelper.save(key, end);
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
      // The school is not at work on what was cut off.
      if (!failure.isSilence) end.since = Date.now();
    }
    StorageHelper.save(key, end);
    if (!(await this.isDone(key, end))) throw new Declined('没有成功，请重新提交');
  }

  /** Whoever comes back finds the question that they left. */
  private async resume() {
    const { key } = this;
    if (!(await StorageHelper.get(key))) return;
    await this.run(async () => {
      if ((await this.closeEarlier(key)) === false) showToast('上次的提交没有成功，可以重新提交');
    });
  }

  /**
   * What was done before is not followed by another one: the user may have pressed only because he did not know. False where
   * it was not done, nothing where no end is open.
   */
  private async closeEarlier(key: string) {
    const end = await StorageHelper.get<OpenEnd>(key);
    if (!end) return undefined;
    // Another page may only have been left before its answer came.
    const isOpen = async () => Boolean(await StorageHelper.get(key));
    const isDone = await this.isDone(key, end, isOpen);
    if (!isDone) return isDone;
    this.matter.reload?.();
    throw new Declined('上次的提交已经成功');
  }

  private async isDone(key: string, { before, since }: OpenEnd, isOpen = async () => true) {
    this.stopForOthers(key);
    showToast(CHECKING);
    this.notice = CHECKING;
    try {
      for (;;) {
        const askedAt = Date.now();
        const records = await this.matter.look().catch((failure) => {
          if (!isTemporary(failure)) StorageHelper.deleteItem(key);
          if (!(failure instanceof NoAnswer)) throw failure;
        });
        this.stopForOthers(key);
        this.found = records?.find((name) => !before.includes(name));
        const isDone = this.found !== undefined;
        if (isDone || (records && askedAt >= since + PAUSE)) {
          StorageHelper.deleteItem(key);
          // When the answer was given up, the school may not have done it yet.
          if (isDone) noteChange(true);
          return isDone;
        }
        await wait(PAUSE);
        this.stopForOthers(key);
        if (!(await isOpen())) return undefined;
      }
    } finally {
      this.notice = undefined;
      Toast.hide(CHECKING);
    }
  }

  /** Nothing is sent or told in another user's name. An open question waits for whoever left it. */
  private stopForOthers(key: string) {
    if (key !== this.key) throw new Stopped();
  }

  private get key() {
    return `open_end/${globalStore.accountStore.user_id}/${this.matter.subject}`;
  }
}

/** Otherwise the school does not show these records at all, which must keep nobody from what he wants. */
const isTemporary = (failure: unknown) => failure instanceof NoAnswer || hasCode(failure, HttpCodeEnum.LOGIN_TIME_OUT);
