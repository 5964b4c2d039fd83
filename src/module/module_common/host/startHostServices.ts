import { settings } from '@common/settings';
import { isAndroid, isIOS } from '@common/style/device';
import { getBuglyAppId, getPlayDomianAppId, getWechatShareId, getWechatUniversallink } from './appInfo';
import { callHost } from './callHost';
import { initQvnSdk } from './rooms';

const startCrashReports = (appId?: string) => callHost('Bugly', 'start', appId);

/** Starts WeChat, crash reports and live classes on the phone. The iOS host knows its ids, Android takes the build's. */
export function startHostServices() {
  if (isAndroid()) {
    callHost('WeChat', 'registerApp', settings.WX_SHARE_APP_ID);
    startCrashReports(settings.BUGLY_ANDROID_APP_ID);
    initQvnSdk();
  } else if (isIOS()) {
    callHost('liveModule', 'initSdkDomain', getPlayDomianAppId());
    startCrashReports(getBuglyAppId());
    callHost('WeChat', 'registerApp', getWechatShareId(), getWechatUniversallink());
  }
}
