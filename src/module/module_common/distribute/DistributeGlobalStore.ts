import { TaskStartManager, TaskTypeEnum } from '@common/app/TaskStartManager';
import { HttpCodeEnum } from '@common/enum/CommonEnums';
import { onLogin } from '@common/ground/ground';
import { askLater } from '@common/helper/failure/tries';
import { warn } from '@common/helper/failure/warn';
import { owner } from '@common/helper/keep/owner';
import { hasCode, Refusal } from '@common/network/failures';
import { StorageHelper } from '@common/storage/StorageHelper';
import { StorageKeyConstant } from '@common/storage/StorageKeyConstant';
import { sessionStore } from '@common/storage/sessionStore';
import { DistributeApi } from './DistributeApi';

const RECRUITER = 'parent_uid';

/** What the pages about distribution share, and whose customer the user is. */
export class DistributeGlobalStore {
  /** The student and the inviter that the school is being told of: a login and the page that it leads back to both ask for it. */
  private binding = '';

  constructor() {
    // Whoever comes by a friend's link may log in, and buy, without coming back to what was shared.
    const bind = () => this.noteInviter();
    TaskStartManager.getInstance().addTask(() => onLogin(bind), TaskTypeEnum.INIT);
  }

  /** The account that the user chose for withdrawals; 0: the default one. */
  get alipayId() {
    return Number(sessionStore.get(`${owner()}alipay`));
  }

  set alipayId(id: number) {
    sessionStore.set(`${owner()}alipay`, String(id));
  }

  /** Who recruits the user: sent with the application, then emptied. The login may lead through another site before. */
  get parentUid() {
    return sessionStore.get(RECRUITER);
  }

  set parentUid(id: string) {
    sessionStore.set(RECRUITER, id);
  }

  /** Whether a product's page was opened to recommend it: whoever follows a promoter's link wants to buy. */
  isPromotion({ fromPromotion = false, promoter_id = 0 }: { fromPromotion?: boolean; promoter_id?: number }) {
    const { isLogin, user_id } = globalStore.accountStore;
    return fromPromotion && isLogin && promoter_id === user_id;
  }

  /** Tries again as soon as a page has loaded. */
  noteInviter(inviterId?: string) {
    return this.bindDistribute(inviterId).catch((failure) => {
      warn('the inviter was not noted')(failure);
      askLater(() => this.noteInviter());
    });
  }

  /** Without an id, does what failed before, or had to wait for a login. A failure that may pass reaches the caller. */
  async bindDistribute(inviterId?: string) {
    const { INVITER } = StorageKeyConstant;
    const { isLogin, user_id } = globalStore.accountStore;
    // A guest's inviter is for whoever logs in first, a student's for that student alone.
    const own = `${INVITER}/${user_id}`;
    const id = inviterId || StorageHelper.read<string>(INVITER) || StorageHelper.read<string>(own);
    if (!id) return;
    // The school sends guests to the login page.
    if (!isLogin) return StorageHelper.save(INVITER, id);
    StorageHelper.deleteItem(INVITER);
    StorageHelper.save(own, id);
    const binding = `${own}/${id}`;
    if (this.binding === binding) return;
    this.binding = binding;
    await DistributeApi.bindDistribute(id)
      .catch((failure) => {
        // The school would refuse the same inviter again.
        if (!(failure instanceof Refusal) || hasCode(failure, HttpCodeEnum.LOGIN_TIME_OUT)) throw failure;
      })
      .finally(() => {
        this.binding = '';
      });
    // Another link may have been opened meanwhile.
    if (StorageHelper.read(own) === id) StorageHelper.deleteItem(own);
  }
}
