import { showFailure } from '@common/helper/failure/showFailure';
import { notePage } from '@common/helper/page/notePage';
import { Once } from '@common/helper/send/Once';
import { InputCheckHelper } from '@common/login/InputCheckHelper';
import type { RouteParams } from '@common/navigation/routes';
import { NoAnswer } from '@common/network/failures';
import { observable } from 'mobx';
import { SettingApi } from '../api/SettingApi';

/** Enough of a number to know it again. */
export const hideMobile = (mobile: string) => mobile && `${mobile.slice(0, 3)}****${mobile.slice(7)}`;

/** A new password: for the user's own account, or for one whose password was forgotten. */
export class SetPwdStore {
  @observable private accessor typedMobile: string;
  @observable accessor smsCode = '';
  @observable accessor passWord = '';
  readonly isSetPwd: boolean;
  readonly sending = new Once();

  constructor({ setPwd = false, mobile = '' }: Partial<RouteParams['passWord']>) {
    // A visitor has no number of their own here.
    this.isSetPwd = setPwd && globalStore.accountStore.isLogin;
    this.typedMobile = mobile;
  }

  /** The own one may arrive after the page. */
  get mobile() {
    return this.isSetPwd ? globalStore.accountStore.userInfo.mobile : this.typedMobile;
  }

  setMobile(mobile: string) {
    this.typedMobile = mobile;
  }

  setSmsCode(code: string) {
    this.smsCode = code;
  }

  setPassWord(password: string) {
    this.passWord = password;
  }

  changePwd() {
    const { mobile, smsCode, passWord, isSetPwd } = this;
    if (!InputCheckHelper.isMobileAndSmsCodePass(mobile, smsCode)) return;
    if (passWord.length > 16) return showToast('密码过长，最多16位');
    if (!InputCheckHelper.isPwdPass(passWord, isSetPwd)) return;
    const change = async () => {
      const isHere = notePage();
      await SettingApi.setPwd(mobile, passWord, smsCode);
      showToast(isSetPwd ? '设置密码成功' : '修改密码成功');
      if (!isSetPwd) return isHere() && globalRouter.goBack();
      globalStore.accountStore.loginOut();
      globalStore.accountStore.goLogin('replace');
    };
    return this.sending.run(change).catch((failure) => {
      if (!(failure instanceof NoAnswer)) return showFailure(failure);
      // The code may be used up: a second try would be refused for it.
      showAlert('没有收到答复，新密码可能已经生效。登录时请先试新密码，不行再重新设置。');
    });
  }
}
