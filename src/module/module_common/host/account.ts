import { Stopped } from '@common/network/failures';
import { isIOS } from '@common/style/device';
import { callApp, callAppForUser, callHost } from './callHost';
import type { SharePlatForm } from './constants';

type LoginPlatform = SharePlatForm.WX | SharePlatForm.QQ;

export interface Authorisation {
  access_token: string;
  /** With the union id, given by WeChat only. */
  openId?: string;
  unionid?: string;
}

/** The host gives the authorisation as a record or as its JSON text. */
export async function authorLogin(platform: LoginPlatform): Promise<Authorisation | string> {
  const authorisation = await callAppForUser<Promise<Authorisation | string>>('authorLogin', platform);
  return authorisation ?? Promise.reject(new Stopped('no authorisation'));
}

export const exitAuthorLogin = async (platform: LoginPlatform) => callApp<Promise<unknown>>('deleteOauth', platform);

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
