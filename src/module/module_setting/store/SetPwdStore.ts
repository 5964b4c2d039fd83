import { Once } from '@common/helper/Once';
import { showFailure } from '@common/helper/showFailure';
import { InputCheckHelper } from '@common/login/InputCheckHelper';
import type { RouteParams } from '@common/navigation/routes';
import { observable } from 'mobx';
import { SettingApi } from '../api/SettingApi';

/** Enough of a number to know it again. */
export const hideMobile = (mobile: string) => mobile && `${mobile.slice(0, 3)}****${mobile.slice(7)}`;

/** A new password: for the user's own account, or for one whose password was forgotten. */
export class SetPwdStore {
  @observable accessor mobile: string;
  @observable accessor smsCode = '';
  @observable accessor passWord = '';
  readonly isSetPwd: boolean;
  readonly sending = new Once();

  constructor({ setPwd = false, mobile = '' }: Partial<RouteParams['passWord']>) {
    const { isLogin, userInfo } = globalStore.accountStore;
    this.isSetPwd = setPwd;
    this.mobile = setPwd && isLogin ? userInfo.mobile : mobile;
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

  changePwd() {
    const { mobile, smsCode, passWord, isSetPwd } = this;
    const isComplete =
      InputCheckHelper.isMobileAndSmsCodePass(mobile, smsCode) && InputCheckHelper.isPwdPass(passWord, isSetPwd);
    if (!isComplete) return;
    const change = async () => {
      await SettingApi.setPwd(mobile, passWord, smsCode);
      showToast(isSetPwd ? '设置密码成功' : '修改密码成功');
      if (!isSetPwd) return globalRouter.goBack();
      globalStore.accountStore.loginOut();
      globalStore.accountStore.goLogin('replace');
    };
    return this.sending.run(change).catch(showFailure);
  }
}
