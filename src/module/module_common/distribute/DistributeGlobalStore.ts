import { TaskStartManager, TaskTypeEnum } from '@common/app/TaskStartManager';
import { onNewUser } from '@common/event/ground';
import { warn } from '@common/helper/warn';
import { StorageHelper } from '@common/storage/StorageHelper';
import { StorageKeyConstant } from '@common/storage/StorageKeyConstant';
import { sessionStore } from '@common/storage/sessionStore';
import { DistributeApi } from './DistributeApi';

const RECRUITER = 'parent_uid';

/** What the pages about distribution share, and whose customer the user is. */
export class DistributeGlobalStore {
  /** The account that the user chose for withdrawals; 0: the default one. */
  alipayId = 0;
  /** The inviter that the school is being told of: a login and the page that it leads back to both ask for it. */
  private binding = '';

  constructor() {
    const followUser = () => {
      this.alipayId = 0;
      // Whoever comes by a friend's link may log in, and buy, without coming back to what was shared.
      this.bindDistribute().catch(warn('the inviter was not noted'));
    };
    TaskStartManager.getInstance().addTask(() => onNewUser(followUser), TaskTypeEnum.INIT);
  }

  /** Who recruits the user: sent with the application, then emptied. The login may lead through another site before. */
  get parentUid() {
    return sessionStore.get(RECRUITER);
  }

  set parentUid(id: string) {
    sessionStore.set(RECRUITER, id);
  }

  /** Without an id, does what failed before, or had to wait for a login. A failure reaches the caller. */
  async bindDistribute(inviterId?: string) {
    const savedInviter = () => StorageHelper.get<string>(StorageKeyConstant.INVITER);
    const id = inviterId || (await savedInviter());
    if (!id) return;
    StorageHelper.save(StorageKeyConstant.INVITER, id);
    // The school sends guests to the login page.
    if (!globalStore.accountStore.isLogin || this.binding === id) return;
    this.binding = id;
    await DistributeApi.bindDistribute(id).finally(() => {
      this.binding = '';
    });
    // Another link may have been opened meanwhile.
    if ((await savedInviter()) === id) StorageHelper.save(StorageKeyConstant.INVITER, '');
  }
}
