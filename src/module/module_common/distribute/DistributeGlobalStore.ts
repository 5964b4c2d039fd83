import { TaskStartManager, TaskTypeEnum } from '@common/app/TaskStartManager';
import { onNewUser } from '@common/event/ground';
import { StorageHelper } from '@common/storage/StorageHelper';
import { StorageKeyConstant } from '@common/storage/StorageKeyConstant';
import { DistributeApi } from './DistributeApi';

type UserId = number | string;

/** What the pages about distribution share, and whose customer the user is. */
export class DistributeGlobalStore {
  /** Who recruits the user: sent with the application, then emptied. */
  parentUid: UserId = '';
  /** The account that the user chose for withdrawals; 0: the default one. */
  alipayId = 0;

  constructor() {
    const forget = () => {
      this.alipayId = 0;
    };
    TaskStartManager.getInstance().addTask(() => onNewUser(forget), TaskTypeEnum.INIT);
  }

  /** Without an id, tries again what failed before. A failure reaches the caller. */
  async bindDistribute(inviterId?: UserId) {
    const savedInviter = () => StorageHelper.get<UserId>(StorageKeyConstant.INVITER);
    const id = inviterId || (await savedInviter());
    if (!id) return;
    StorageHelper.save(StorageKeyConstant.INVITER, id);
    await DistributeApi.bindDistribute(id);
    // Another link may have been opened meanwhile.
    if ((await savedInviter()) === id) StorageHelper.save(StorageKeyConstant.INVITER, '');
  }
}
