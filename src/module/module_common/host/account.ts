import { isIOS } from '@common/style/device';
import { callApp, callHost } from './callHost';

/** Hands the whole login reply, as JSON text, to the host. */
export const saveLoginInfo = (reply: string) => callApp('saveInfo', reply);

/** The login reply last handed over, as JSON text; empty when there is none. */
export const getUserInfo = () => callApp<string>('getNativeAccountInfo') ?? '';

export function nativeLogout() {
  callHost('GrowingIO', 'clearUserId');
  callApp('logout');
}

export const setPushAliasAndType = (alias: string, type: string) => callApp('setPushAliasAndType', alias, type);
export const setPushTag = (tag: string) => callApp('setPushTag', tag);

/** After a login the iOS host hands pending App Store receipts to the server. */
export function checkAppPurchaseReceiptPay() {
  if (isIOS()) callApp('checkAppPurchaseReceiptPay');
}
