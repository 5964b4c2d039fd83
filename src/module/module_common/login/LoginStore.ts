import { EventListenerHelper } from '@common/event/EventListenerHelper';
import { COURSE_LIST_KEY, LoginEvent } from '@common/event/eventNames';
import { refreshList } from '@common/event/refresh';
import { showFailure } from '@common/helper/failure/showFailure';
import { mapRecord } from '@common/helper/load/mapRecord';
import { notePage } from '@common/helper/page/notePage';
import { Once } from '@common/helper/send/Once';
import { CampusBean } from '@common/school/CampusBean';
import { StorageHelper } from '@common/storage/StorageHelper';
import { StorageKeyConstant } from '@common/storage/StorageKeyConstant';
import { isIOS } from '@common/style/device';
import { showToast } from '@common/ui/modal/dialogs';
import { action, observable } from 'mobx';
import { announceLogin } from './announceLogin';
import { CaptchaBean } from './CaptchaBean';
import { handleNewUser } from './handleNewUser';
import { InputCheckHelper } from './InputCheckHelper';
import { LoginApi } from './LoginApi';
import type { LoginReply } from './LoginReply';
import { LoginType } from './LoginType';
import { waitingLogin } from './waitingLogin';
import { LOGIN_PAGES, openTab, openTarget, type ReturnTarget } from './wayBack';

/** The login page's form, and what follows every login. */
export class LoginStore {
  @observable accessor mobile = '';
  @observable accessor passWord = '';
  @observable accessor smsCode = '';
  @observable accessor isPwdPage = false;
  /** Asked for once it has a picture. */
  @observable accessor captcha = new CaptchaBean();
  @observable accessor captchaText = '';
  /** The user agrees to the contract and the privacy policy. */
  @observable accessor isCheckProtocolPass = false;
  isLoginShow = false;
  @observable accessor sending = new Once();
  /** Who has chosen a school to register with. Should its answer get lost, the next login leads there. */
  private newcomer?: { mobile: string; school: CampusBean };

  @action initLogin() {
    this.setMobile('');
    this.setPassWord('');
    this.setSmsCode('');
    this.setCaptchaText('');
    this.captcha = new CaptchaBean();
    globalStore.campusStore.setRegisterCurrentSchool(new CampusBean());
    this.isPwdPage = false;
    this.isCheckProtocolPass = isIOS();
    this.sending = new Once();
    this.setLoginShow(true);
  }

  setMobile(mobile: string) {
    this.mobile = mobile;
  }

  setSmsCode(code: string) {
    this.smsCode = code;
  }

  setPassWord(password: string) {
    this.passWord = password;
  }

  setCaptchaText(text: string) {
    this.captchaText = text;
  }

  setLoginShow(isShown: boolean) {
    this.isLoginShow = isShown;
  }

  @action switchLoginPage() {
    this.isPwdPage = !this.isPwdPage;
    this.resetCheckProtocol();
  }

  switchCheckProtocol() {
    this.isCheckProtocolPass = !this.isCheckProtocolPass;
  }

  resetCheckProtocol() {
    this.isCheckProtocolPass = false;
  }

  /** On iOS the page says beside the button that logging in agrees. */
  checkProtocolPass(): boolean {
    if (isIOS() || this.isCheckProtocolPass) return true;
    showToast('请同意并勾选《服务协议》和《隐私政策》');
    return false;
  }

  isShowCaptcha() {
    return this.captcha.img !== '';
  }

  async getCaptcha() {
    await this.loadCaptcha().catch(showFailure);
  }

  /**
   * After a failed code login or a code that could not be sent, a captcha is asked for. Not where a new user's `school`
   * is closed: no captcha opens it, and the next press on the login button leads to the others.
   */
  codeErrorCount(school?: number) {
    // The user is being told of one failure already.
    this.loadCaptcha(school).catch(() => undefined);
  }

  /** The login button. A second press while it works would log in, and go back, twice. */
  login() {
    return this.sending.run(async () => {
      if (this.checkProtocolPass()) await (this.isPwdPage ? this.loginByPwd() : this.loginByCode());
    });
  }

  async loginByPwd() {
    const { mobile, passWord } = this;
    if (InputCheckHelper.isLoginByPwdPass(mobile, passWord))
      await this.requestApi(LoginApi.loginByPwd(mobile, passWord));
  }

  async loginByCode() {
    if (this.isShowCaptcha() && !InputCheckHelper.isCaptchaPass(this.captchaText)) return;
    if (InputCheckHelper.isMobileAndSmsCodePass(this.mobile, this.smsCode)) await this.checkNewUser();
  }

  /** A new user first says which school to register with; the school page then goes on with `loginRequest`. */
  async checkNewUser() {
    const isHere = notePage();
    try {
      const isNew = (await LoginApi.checkNewUser(this.mobile))?.is_new_user === 1;
      const { campusStore } = globalStore;
      // The start may have missed the schools.
      if (isNew) await campusStore.needList();
      if (!isNew || campusStore.isSingleSchool) await this.sendCodeLogin();
      else if (isHere()) globalRouter.push('campus', { source: 'register' });
    } catch (failure) {
      showFailure(failure);
    }
  }

  /** `school`: where a new user registers. It becomes the current one when the user is logged in. */
  loginRequest(school?: CampusBean) {
    return this.sending.run(() => this.sendCodeLogin(school));
  }

  private sendCodeLogin(school?: CampusBean) {
    const { mobile, smsCode, captchaText, captcha } = this;
    if (school) this.newcomer = { mobile, school };
    const answer = { captcha: captchaText, key: captcha.key };
    return this.requestApi(LoginApi.loginByCode(mobile, smsCode, answer, { school: school?.id }), school);
  }

  async requestApi(request: Promise<LoginReply>, school?: CampusBean) {
    const { mobile, isPwdPage } = this;
    const type = isPwdPage ? LoginType.PWD : LoginType.SMS_CODE;
    try {
      const reply = await request;
      await handleNewUser(reply, type);
      if (this.newcomer?.mobile === mobile) {
        globalStore.campusStore.setCurrentSchool(this.newcomer.school);
        this.newcomer = undefined;
      }
      LoginStore.loginSuccessHandler(reply);
      refreshList(COURSE_LIST_KEY, true);
    } catch (failure) {
      if (type === LoginType.SMS_CODE) this.codeErrorCount(school?.id);
      showFailure(failure);
    }
  }

  forgetPwd() {
    globalRouter.push('passWord', { mobile: this.mobile });
  }

  /** Every login ends here. A school may want the profile first: then the profile page comes back with `isCollected`. */
  static loginSuccessHandler(reply: LoginReply, isCollected = false, isGuest = reply.isVisitorLogin === true) {
    // The user has read the initial password; nobody else needs it.
    const { default_pass, ...info } = reply;
    if (isIOS()) info.isVisitorLogin = isGuest;
    announceLogin(info);
    const { accountStore, loginStore } = globalStore;
    // Whoever comes to the form next must not log in with it.
    loginStore.setPassWord('');
    if (info.need_collect_data && !isCollected) {
      waitingLogin.keep(info);
      globalRouter.push('collectUserInfo', { ...globalRouter.getCurrentRoute()?.params });
      return;
    }
    StorageHelper.save(StorageKeyConstant.LOGIN_INFO, info);
    accountStore.loginSuccess(info.remember_token, info.id, isGuest);
    loginStore.closeLogin(isCollected);
  }

  /** Leads back to where the login was asked for. */
  closeLogin(isCollected = false) {
    this.setLoginShow(false);
    const { name = '', params } = globalRouter.getCurrentRoute() ?? {};
    // Set by `goLogin` or by a link.
    const target: ReturnTarget = params ?? {};
    if (target.returnName && target.returnParams) {
      // The login page stands below the profile page and goes with it.
      if (name === 'collectUserInfo') globalRouter.pop();
      openTarget(target);
      return;
    }
    const isStart = isCollected || !globalRouter.canGoBack();
    // Whoever left the login page while it worked stays where they are.
    if (LOGIN_PAGES.includes(name)) {
      if (isStart) openTab('person');
      else globalRouter.goBack();
    }
    EventListenerHelper.sendEvent(LoginEvent.HomeLoginSuccess);
  }

  private async loadCaptcha(school?: number) {
    this.captcha = mapRecord(CaptchaBean, await LoginApi.getCaptcha({ school }));
    // It answered the picture before.
    this.setCaptchaText('');
  }
}
