import { CommonApi } from '@common/api/CommonApi';
import { showFailure } from '@common/helper/failure/showFailure';
import { Once } from '@common/helper/send/Once';
import { itnFormat } from '@common/i18n/translations';
import { noteModal, showModal, showToast } from '@common/ui/modal/dialogs';
import { Keyboard } from 'react-native';
import { smsCodeVerify } from './SmsCodeVerify';

/** By its form alone: which numbers are in use, the school knows. */
export const isMobile = (text: string) => /^\d{11}$/.test(text);

/** True when nothing is wrong; otherwise the user is told what is. */
function pass(problem: string | false): boolean {
  if (problem) showToast(problem);
  return !problem;
}

/** Checks what the user typed. */
export class InputCheckHelper {
  /** A second code would make the first one worthless. */
  private static readonly sending = new Once();

  static isMobilePass(mobile: string) {
    return pass(mobile ? !isMobile(mobile) && '手机号格式不正确' : '请输入手机号');
  }

  static isSmsCodePass(code: string) {
    return pass(!code && '请输入验证码');
  }

  static isCaptchaPass(text: string) {
    return pass(!text && itnFormat('captchaPlaceHolder'));
  }

  static isMobileAndSmsCodePass(mobile: string, code: string) {
    return InputCheckHelper.isMobilePass(mobile) && InputCheckHelper.isSmsCodePass(code);
  }

  static isPwdPass(password: string, isNew = false) {
    if (!password) return pass(isNew ? '请输入新密码' : '请输入密码');
    return pass((password.length < 6 || password.length > 16) && '密码格式不正确');
  }

  static isForgetPwdPass(mobile: string, code: string, password: string) {
    return InputCheckHelper.isMobileAndSmsCodePass(mobile, code) && InputCheckHelper.isPwdPass(password, true);
  }

  static isLoginByPwdPass(mobile: string, password: string) {
    return InputCheckHelper.isMobilePass(mobile) && InputCheckHelper.isPwdPass(password);
  }

  /** The button that sends a code: `start` runs its countdown, or sets it back. */
  static async checkCountDownPress(
    start: (isCounting: boolean) => void,
    mobile: string,
    smsType: string,
    onFailure?: () => void,
  ) {
    Keyboard.dismiss();
    if (!InputCheckHelper.isMobilePass(mobile)) return start(false);

    const send = (captcha: object | undefined, onRefusal?: () => void) =>
      InputCheckHelper.sending.run(async () => {
        const close = noteModal();
        try {
          await CommonApi.sendSmsCode(mobile, smsType, captcha);
          start(true);
          close();
        } catch (failure) {
          showFailure(failure);
          onRefusal?.();
        }
      });
    if (globalStore.configStore.isShowSendSmsVerify()) {
      showModal(smsCodeVerify((refresh, captcha) => send(captcha, refresh)));
    } else await send(undefined, onFailure);
  }
}
