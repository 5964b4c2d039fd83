import { MainApi } from '@common/api/MainApi';
import { VipApi } from '@common/api/VipApi';
import { TaskStartManager, TaskTypeEnum } from '@common/app/TaskStartManager';
import { SignInfoBean, UserCenterBean } from '@common/bean/mainBeans';
import { VipInfoBean } from '@common/bean/vipBeans';
import { Latest } from '@common/helper/Latest';
import { mapRecord } from '@common/helper/mapRecord';
import { NativeAction } from '@common/host/NativeAction';
import { isWeb } from '@common/style/device';
import { showToast } from '@common/ui/modal/dialogs';
import { observable, observableRef, reaction } from 'mobx';

function askForPassword(isFirstLogin: number) {
  if (isFirstLogin === 1) showToast('请前往个人中心设置密码');
}

/** What the user centre tells of the user. */
export class PersonStore {
  @observableRef accessor userCenter = new UserCenterBean();
  @observableRef accessor vipInfo = new VipInfoBean();
  @observableRef accessor sign = new SignInfoBean();
  /** Tasks that are not handed in yet. */
  @observable accessor homeWorkNumber = 0;
  /** The phone's screen is warmed. */
  @observable accessor eyeProtect = !isWeb() && NativeAction.getEyeProtect();
  private readonly userCenterRequest = new Latest();
  private readonly signRequest = new Latest();
  private readonly homeworkRequest = new Latest();
  private readonly vipRequest = new Latest();

  constructor() {
    TaskStartManager.getInstance().addTask(() => this.autorunTask(), TaskTypeEnum.INIT);
  }

  autorunTask() {
    const { accountStore } = globalStore;
    const follow = (user?: number) => {
      this.forget();
      if (user === undefined) return;
      this.getPersonInfo();
      this.getVipInfo();
    };
    reaction(() => (accountStore.isLogin ? accountStore.user_id : undefined), follow, { fireImmediately: true });
    // The login does not tell it yet.
    reaction(() => accountStore.userInfo.first_login, askForPassword);
  }

  getPersonInfo() {
    const { isLogin, userInfo } = globalStore.accountStore;
    if (!isLogin) return;
    askForPassword(userInfo.first_login);
    this.userCenterRequest.run(MainApi.getUserCenterInfo, (reply) => {
      this.userCenter = mapRecord(UserCenterBean, reply);
    });
    this.getSignAndIntegral();
    this.homeworkRequest.run(MainApi.getHomeWorkNumber, (reply) => {
      this.homeWorkNumber = Number(reply?.no_submit_num) || 0;
    });
  }

  getSignAndIntegral() {
    return this.signRequest.run(MainApi.getSignAndIntegral, (reply) => {
      this.sign = mapRecord(SignInfoBean, reply);
    });
  }

  getVipInfo() {
    return this.vipRequest.run(VipApi.getVipInfo, (reply) => {
      this.vipInfo = mapRecord(VipInfoBean, reply);
    });
  }

  switchProtectEye(isOn: boolean) {
    this.eyeProtect = isOn;
    NativeAction.switchEyeProtect(isOn);
  }

  /** The next user must not see the last one's, even when a reply is still on its way. */
  private forget() {
    for (const request of [this.userCenterRequest, this.signRequest, this.homeworkRequest, this.vipRequest])
      request.drop();
    this.userCenter = new UserCenterBean();
    this.vipInfo = new VipInfoBean();
    this.sign = new SignInfoBean();
    this.homeWorkNumber = 0;
  }
}
