/*
 * Holds what the user pages show about the user and refills it when the user changes. A reaction
 * started by autorunTask empties the fields and then asks all questions early; the getters ask
 * again when called. Each reply reaches its field through the question's show function, and a
 * failed request only leaves a warning and the old value.
 */
import { MainApi } from '@common/api/MainApi';
import { VipApi } from '@common/api/VipApi';
import { TaskStartManager, TaskTypeEnum } from '@common/app/TaskStartManager';
import { SignInfoBean, UserCenterBean } from '@common/bean/mainBeans';
import { VipInfoBean } from '@common/bean/vipBeans';
import { warn } from '@common/helper/failure/warn';
import { mapRecord } from '@common/helper/load/mapRecord';
import { NativeAction } from '@common/host/NativeAction';
import { isWeb } from '@common/style/device';
import { showToast } from '@common/ui/modal/dialogs';
import { observable, observableRef, reaction } from 'mobx';
import { UserQuestion } from './UserQuestion';

/** What the user centre tells of the user. */
export class PersonStore {
  /**
   * Observers are told when a new object is assigned, so replies replace the whole object instead
   * of changing its properties.
   */
  @observableRef accessor userCenter = new UserCenterBean();
  @observableRef accessor vipInfo = new VipInfoBean();
  @observableRef accessor sign = new SignInfoBean();
  /** Tasks that are not handed in yet. */
  @observable accessor homeWorkNumber = 0;
  /** The phone's screen is warmed. */
  @observable accessor eyeProtect = !isWeb() && NativeAction.getEyeProtect();
  readonly questions = {
    userCenter: new UserQuestion(MainApi.getUserCenterInfo, (reply) => {
      this.userCenter = mapRecord(UserCenterBean, reply);
    }),
    sign: new UserQuestion(MainApi.getSignAndIntegral, (reply) => {
      this.sign = mapRecord(SignInfoBean, reply);
    }),
    homework: new UserQuestion(MainApi.getHomeWorkNumber, (reply) => {
      // A missing or unreadable number counts as 0, and a text such as '3' becomes 3.
      this.homeWorkNumber = Number(reply?.no_submit_num) || 0;
    }),
    vip: new UserQuestion(VipApi.getVipInfo, (reply) => {
      this.vipInfo = mapRecord(VipInfoBean, reply);
    }),
  };

  constructor() {
    TaskStartManager.getInstance().addTask(() => this.autorunTask(), TaskTypeEnum.INIT);
  }

  autorunTask() {
    const { accountStore } = globalStore;
    const follow = (user?: number) => {
      // Comes first, so that the fields are empty before anything is asked, and also after a
      // logout, where nothing is asked.
      this.forget();
      if (user === undefined) return;
      this.askForPassword();
      // Each question has its own catch, so one failure neither stops the others nor goes
      // unhandled.
      for (const question of Object.values(this.questions)) question.askEarly().catch(warn('the user centre is old'));
    };
    // The id is watched, not just the login: a change from user 1 to user 7 without a logout also
    // runs follow.
    reaction(() => (accountStore.isLogin ? accountStore.user_id : undefined), follow, { fireImmediately: true });
    // The login does not tell it yet.
    reaction(
      () => accountStore.userInfo.first_login,
      () => this.askForPassword(),
    );
  }

  /** For those who have only ever logged in with a code. */
  askForPassword() {
    // Runs both on a change of user and when first_login changes, as the user's details may arrive
    // after the login.
    if (globalStore.accountStore.userInfo.first_login === 1) showToast('请前往个人中心设置密码');
  }

  getPersonInfo() {
    this.askForPassword();
    this.getSignAndIntegral();
    const { userCenter, homework } = this.questions;
    // The membership is not asked here; a page that needs it fresh calls getVipInfo.
    for (const question of [userCenter, homework]) question.ask().catch(warn('the user centre is old'));
  }

  getSignAndIntegral() {
    return this.questions.sign.ask().catch(warn('the sign-in is old'));
  }

  getVipInfo() {
    return this.questions.vip.ask().catch(warn('the membership is old'));
  }

  switchProtectEye(isOn: boolean) {
    this.eyeProtect = isOn;
    NativeAction.switchEyeProtect(isOn);
  }

  /** The next user must not see the last one's, even when a reply is still on its way. */
  private forget() {
    // Empties only what is shown. Replies under way are held back by UserQuestion, which compares
    // the ground before it shows them. The eye protection stays, as it belongs to the phone.
    this.userCenter = new UserCenterBean();
    this.vipInfo = new VipInfoBean();
    this.sign = new SignInfoBean();
    this.homeWorkNumber = 0;
  }
}
