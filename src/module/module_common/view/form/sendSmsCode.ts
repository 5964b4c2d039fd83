import { CommonApi } from '@common/api/CommonApi';
import { showFailure } from '@common/helper/failure/showFailure';
import { Once } from '@common/helper/send/Once';
import { smsCodeVerify } from '@common/login/SmsCodeVerify';
import { wordsOf } from '@common/network/failures';
import { noteModal, showModal, showToast } from '@common/ui/modal/dialogs';
import { SMS_CODE_VERIFY } from '@common/ui/modal/modalEvents';

const WRONG_CAPTCHA = '图形验证码错误，请重新输入';

/** A second code would make the first one worthless. */
const sending = new Once();

/** Sends a code, after a picture captcha where the school wants one. The promise waits for ever when none is sent. */
export const sendSmsCode = (mobile: string, smsType: string) =>
  new Promise<void>((resolve) => {
    const send = (captcha: { captcha: string; key: string }, onFailure?: (message?: string) => void) =>
      sending.run(async () => {
        const close = noteModal(SMS_CODE_VERIFY);
        try {
          await CommonApi.sendSmsCode(mobile, smsType, captcha);
        } catch (failure) {
          showFailure(failure);
          return onFailure?.(wordsOf(failure));
        }
        showToast('验证码已成功发送！');
        close();
        resolve();
      });
    if (!globalStore.configStore.isShowSendSmsVerify()) return void send({ captcha: '', key: '' });
    const dialog = smsCodeVerify(
      (refresh, answer) => send(answer, (message) => message === WRONG_CAPTCHA && refresh(false, message)),
      SMS_CODE_VERIFY,
    );
    showModal(dialog, {}, SMS_CODE_VERIFY);
  });
