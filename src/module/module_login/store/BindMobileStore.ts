import { showFailure } from '@common/helper/showFailure';
import { InputCheckHelper } from '@common/login/InputCheckHelper';
import { LoginApi } from '@common/login/LoginApi';
import { LoginStore } from '@common/login/LoginStore';
import type { ScreenProps } from '@common/navigation/routes';
import { isWeb } from '@common/style/device';
import { observable } from 'mobx';
import { BindMobileBean } from '../bean/BindMobileBean';

export class BindMobileStore {
  @observable accessor mobile = '';
  @observable accessor smsCode = '';
  @observable accessor isSending = false;
  bindMobileBean = new BindMobileBean();

  constructor(screen: ScreenProps<'bindMobile'>) {
    this.init(screen);
  }

  init(screen: ScreenProps<'bindMobile'>) {
    const { type = 0, openid = '', unionid = '', access_token = '' } = globalRouter.getParams(screen);
    Object.assign(this.bindMobileBean, { type, openid, unionid, access_token });
    // The server looks for Apple's accounts under these names.
    if (!isWeb()) Object.assign(this.bindMobileBean, { apple_openid: openid, jwt_token: access_token });
  }

  setMobile(mobile: string) {
    this.mobile = mobile;
  }

  setSmsCode(code: string) {
    this.smsCode = code;
  }

  async bindMobile() {
    const { mobile, smsCode, bindMobileBean } = this;
    if (this.isSending || !InputCheckHelper.isMobileAndSmsCodePass(mobile, smsCode)) return;
    Object.assign(bindMobileBean, { mobile, sms_code: smsCode });
    this.isSending = true;
    try {
      LoginStore.loginSuccessHandler(await LoginApi.bindMobile(bindMobileBean));
    } catch (failure) {
      showFailure(failure);
    }
    this.isSending = false;
  }
}
