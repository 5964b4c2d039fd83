import { NativeAction } from '@common/host/NativeAction';
import { HttpUtils } from '@common/network/HttpUtils';
import { settings } from '@common/settings';

/** Kept while the browser is away at WeChat, and until it is closed. */
const STATE = 'wx_login_state';

/** Leaves for WeChat's page, which sends the browser back here with a code. */
export function askWeChat() {
  const { origin, pathname } = window.location;
  const state = crypto.getRandomValues(new Uint32Array(4)).join('');
  sessionStorage.setItem(STATE, state);
  const question = {
    appid: globalStore.configStore.oauthConfig.mpLogin.appId,
    redirect_uri: origin + pathname,
    response_type: 'code',
    scope: 'snsapi_userinfo',
    state,
  };
  openLink(`${HttpUtils.appendParams(`${settings.WX_OPEN_URL}connect/oauth2/authorize`, question)}#wechat_redirect`);
}

/** The code that WeChat has sent, once; empty when this browser did not ask for it. */
export function takeWeChatCode(): string {
  const code = NativeAction.getQueryByKey('code');
  if (!code) return '';
  const isAnswer = NativeAction.getQueryByKey('state') === sessionStorage.getItem(STATE);
  sessionStorage.removeItem(STATE);
  // The address follows the page's parameters; a reload or a copied link must not bring the code again.
  globalRouter.getNavigation()?.setParams({ code: undefined, state: undefined });
  return isAnswer ? code : '';
}
