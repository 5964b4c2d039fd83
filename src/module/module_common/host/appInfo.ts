import { serverUrl } from '@common/settings';
import { getDeviceID, isAndroid, isIOS, isWeb } from '@common/style/device';
import { callApp, isYes } from './callHost';

const askIOS = (question: string) => isIOS() && isYes(callApp(question));

/** The address of the school's server, ending in "/". */
export const getBaseUrl = () => callApp<string>('getAppNetworkHost') ?? serverUrl();

/** The school's web address, ending in "/": what shared links begin with. */
export const getBaseH5Url = () => `${globalStore.configStore.configs.other_setting?.h5_address ?? ''}/`;

export const getDeviceId = () => (isWeb() ? getDeviceID() : (callApp<string>('getDeviceId') ?? ''));

/** False when the host asks for the reduced configuration: fewer groups and entries. */
export const isAppCompareStatus = () => !isIOS() || askIOS('appCompareStatus');

/** "1" where prices are in coins and the App Store takes the payments. */
export const IsAppstore = () => callApp<string>('getIsAppstore') ?? '';

export const isNeedAppleView = () => askIOS('isNeedAppleView');
export const isNeedGuestView = () => askIOS('isNeedGuestView');
export const isWeChatAppInstalled = () => !isIOS() || askIOS('isWeChatAppInstalled');
export const isQQAppInstalled = () => !isIOS() || askIOS('isQQAppInstalled');
export const isShowShareButton = () => isWeChatAppInstalled() || isQQAppInstalled();

export const isHarmonyOs = () => Boolean(callApp<boolean>('isHarmonyOs'));

export const getNativeSafeAreaInsets = () =>
  isIOS() ? callApp<{ bottom: number }>('getNativeSafeAreaInsets') : undefined;
export const isNativeIphoneX = () => (getNativeSafeAreaInsets()?.bottom ?? 0) > 0;

export const getAppName = () => callApp<string>('getAppName') ?? '';
export const getVersionName = () => callApp<string>('getVersionName') ?? '';
export const getVersionCode = () => (isAndroid() ? (callApp<string>('getVersionCode') ?? '') : '');

/** The ids under which the iOS host is registered with its services. */
export const getWechatShareId = () => callApp<string>('getWechatShareId');
export const getWechatUniversallink = () => callApp<string>('getWechatUniversallink');
export const getBuglyAppId = () => callApp<string>('getBuglyAppId');
export const getPlayDomianAppId = () => callApp<string>('getPlayDomianAppId');
