import { MainApi } from '@common/api/MainApi';
import { VipApi } from '@common/api/VipApi';
import { TaskStartManager, TaskTypeEnum } from '@common/app/TaskStartManager';
import { UserCenterBean } from '@common/bean/mainBeans';
import { VipInfoBean } from '@common/bean/vipBeans';
import { Latest } from '@common/helper/Latest';
import { mapRecord } from '@common/helper/mapRecord';
import { observableRef, reaction } from 'mobx';

/** What the user centre tells of the user. */
export class PersonStore {
  @observableRef accessor userCenter = new UserCenterBean();
  @observableRef accessor vipInfo = new VipInfoBean();
  private readonly userCenterRequest = new Latest();
  private readonly vipRequest = new Latest();

  constructor() {
    TaskStartManager.getInstance().addTask(() => this.autorunTask(), TaskTypeEnum.INIT);
  }

  autorunTask() {
    const follow = (isLogin: boolean) => {
      if (!isLogin) return this.forget();
      this.getPersonInfo();
      this.getVipInfo();
    };
    reaction(() => globalStore.accountStore.isLogin, follow, { fireImmediately: true });
  }

  getPersonInfo() {
    const set = (reply: unknown) => {
      this.userCenter = mapRecord(UserCenterBean, reply);
    };
    return this.userCenterRequest.run(MainApi.getUserCenterInfo, set);
  }

  getVipInfo() {
    const set = (reply: unknown) => {
      this.vipInfo = mapRecord(VipInfoBean, reply);
    };
    return this.vipRequest.run(VipApi.getVipInfo, set);
  }

  /** The next user must not see the last one's, even when a reply is still on its way. */
  private forget() {
    this.userCenterRequest.drop();
    this.vipRequest.drop();
    this.userCenter = new UserCenterBean();
    this.vipInfo = new VipInfoBean();
  }
}
