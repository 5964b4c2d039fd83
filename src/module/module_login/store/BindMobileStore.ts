/*
 * Holds the form that ties a mobile number to an account of another service. The route's
 * parameters fill the bean at construction, bindMobile() adds the number and the code, and the
 * server's reply goes on to LoginStore as a login.
 */
import { showFailure } from '@common/helper/failure/showFailure';
import { Once } from '@common/helper/send/Once';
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
  readonly sending = new Once();
  bindMobileBean = new BindMobileBean();

  constructor(screen: ScreenProps<'bindMobile'>) {
    this.init(screen);
  }

  init(screen: ScreenProps<'bindMobile'>) {
    // The defaults stand in for undefined only; a null in the parameters would go through to the
    // bean.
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

  bindMobile() {
    return this.sending.run(async () => {
      const { mobile, smsCode, bindMobileBean } = this;
      if (!InputCheckHelper.isMobileAndSmsCodePass(mobile, smsCode)) return;
      // Written at each attempt, so a retry sends the latest input along with the ids that init()
      // stored.
      Object.assign(bindMobileBean, { mobile, sms_code: smsCode });
      await LoginApi.bindMobile(bindMobileBean)
        .then((reply) => LoginStore.loginSuccessHandler(reply))
        .catch(showFailure);
    });
  }
}
