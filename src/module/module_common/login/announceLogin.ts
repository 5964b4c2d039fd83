import { callHost } from '@common/host/callHost';
import { NativeAction } from '@common/host/NativeAction';
import { isWeb } from '@common/style/device';
import type { LoginReply } from './LoginReply';

/** Put on the page by the school's statistics script. */
declare const gio: ((command: 'setUserId', id: string) => void) | undefined;

/** Tells the phone and the statistics who uses the app now. */
export function announceLogin(reply: LoginReply) {
  const { mobile } = reply;
  if (isWeb()) {
    if (mobile && typeof gio === 'function') gio('setUserId', mobile);
    return;
  }
  if (mobile) {
    callHost('GrowingIO', 'setUserId', mobile);
    NativeAction.setPushAliasAndType(mobile, 'mobile');
  }
  NativeAction.saveLoginInfo(JSON.stringify(reply));
  NativeAction.checkAppPurchaseReceiptPay();
}
