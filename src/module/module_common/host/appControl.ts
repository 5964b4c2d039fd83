import { protocolOf } from '@common/helper/link/openLink';
import { isWeb } from '@common/style/device';
import { showToast } from '@common/ui/modal/dialogs';
import { isWeChatAppInstalled } from './appInfo';
import { callApp, callAppForUser } from './callHost';

/** Opens an address outside the app. */
export function gotoWeb(address: string) {
  if (!isWeb()) return callApp('gotoWeb', address);
  if (protocolOf(address)) window.open(address, '_blank', 'noopener');
}

/** Leads to WeChat's scanner, for a picture that was just saved. */
export function gotoNavWx() {
  if (isWeb()) return callAppForUser('gotoWx');
  if (!isWeChatAppInstalled()) return showToast('请先安装微信');
  showToast('图片已保存，正在跳转至微信，请打开扫一扫功能！');
  setTimeout(() => callApp('gotoWx'), 1000);
}

export const goToAppScore = () => callAppForUser('goToAppScore');
export const checkAppUpdate = () => callAppForUser('checkAppUpdate');

export const getCacheSize = () => callApp<string>('getCacheSize') ?? '';
export const clearCache = () => callApp('clearCache');

/** The host's own small text store. */
export const getCacheForKey = (key: string) => callApp<string>('getCacheForKey', key) ?? '';
export const setCacheForKey = (key: string, value: string) => callApp('setCacheForKey', key, value);

/** The count on the app's icon. */
export const setBadgerNumber = (count: number) => callApp('setBadgerNumber', count);
export const setBadgerEnable = (on: boolean) => callApp('setEnable', on);

export const switchEyeProtect = (on: boolean) => callAppForUser('switchEyeProtect', on);
export const getEyeProtect = () => String(callApp('getEyeProtect')) === 'true';
export const initProtectEye = (on: boolean) => callApp('initProtectEye', '#20c9ac54', on);

/** Tells the host that one of the app's own pages shows. Hosts hear this, and the next, by one of two names. */
export function nativeLinkToAppPage() {
  callApp('nativeLinkToAppPage');
  callApp('nativeLinkToScriptPage');
}

/** Tells the host that the home page was reached. */
export function appLinkToMainSuccess() {
  callApp('appLinkToMainSuccess');
  callApp('scriptLinkToMainSuccess');
}

/** The host answers with the event "nativeChackClipboard". */
export const chackClipboard = () => callApp('chackClipboard');

export const appCallZCServer = (data: unknown) => callApp('ZCServer', data);
export const popAppPage = () => callApp('popAppPage');
