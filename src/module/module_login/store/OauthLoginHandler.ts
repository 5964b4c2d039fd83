import { HttpCodeEnum } from '@common/enum/CommonEnums';
import { showFailure } from '@common/helper/failure/showFailure';
import type { Authorisation } from '@common/host/account';
import { NativeAction } from '@common/host/NativeAction';
import { LoginApi } from '@common/login/LoginApi';
import type { LoginReply } from '@common/login/LoginReply';
import { LoginStore } from '@common/login/LoginStore';
import { LoginType, OauthLoginType } from '@common/login/LoginType';
import { hasCode, NoAnswer, Refusal } from '@common/network/failures';
import { HttpUtils } from '@common/network/HttpUtils';
import { inTime } from '@common/network/inTime';
import { settings } from '@common/settings';
import { isWeb } from '@common/style/device';
import { OauthLoginHelper } from './OauthLoginHelper';
import { askWeChat, takeWeChatCode } from './webAuthorisation';

/** Under these codes the school says that it does not know the account yet. */
const orUnknown =
  (...codes: HttpCodeEnum[]) =>
  (failure: unknown) => {
    if (!hasCode(failure, ...codes)) throw failure;
    return undefined;
  };

/** One login at a time: the page's own button shows that it is on its way. */
const logIn = (request: () => Promise<unknown>) => globalStore.loginStore.sending.run(request).catch(showFailure);

/** Logs in with an account of another service, or as a guest. */
export class OauthLoginHandler {
  /** Of the last attempt, as the other service gave them. */
  token = '';
  openId = '';
  unionId = '';
  /** Apple's phones may keep one in place of the token. */
  password = '';

  /** A press on WeChat or QQ. */
  async authorLogin(type: OauthLoginType) {
    if (isWeb()) return this.onWebWxTap();
    try {
      await this.oauthLogin(await NativeAction.authorLogin(OauthLoginHelper.getOauthPlatForm(type)), type);
    } catch {
      // The user has changed their mind in the other app.
    }
  }

  async oauthLogin(result: Authorisation | string, type: OauthLoginType) {
    const {
      access_token,
      openId = '',
      unionid = '',
    }: Authorisation = typeof result === 'string' ? JSON.parse(result) : result;
    Object.assign(this, { token: access_token, openId, unionId: unionid });
    if (type === OauthLoginType.weChat) await this.oauthLoginRequest(LoginType.WE_CHAT);
    if (type === OauthLoginType.qq) await this.queryQqLoginUnionId(() => this.oauthLoginRequest(LoginType.QQ));
  }

  /** Asks QQ whose token it is. The answer is a record inside the call of a script. */
  async queryQqLoginUnionId(onFound: () => Promise<void>) {
    const question = HttpUtils.appendParams('oauth2.0/me', { unionid: 1, access_token: this.token });
    const address = new URL(settings.QQ_OPEN_URL + question, NativeAction.getBaseUrl());
    const json = 'application/json';
    try {
      const ask = async () => (await fetch(address, { headers: { Accept: json, 'Content-Type': json } })).text();
      const reply = await inTime(ask(), 10_000);
      const { openid, unionid } = JSON.parse(reply.slice(reply.indexOf('{'), reply.lastIndexOf('}') + 1));
      Object.assign(this, { openId: openid, unionId: unionid.replace('UID_', '') });
    } catch {
      return showFailure(new NoAnswer('QQ did not say who logs in'));
    }
    await onFound();
  }

  async oauthLoginRequest(type: LoginType) {
    await logIn(() =>
      LoginApi.loginByOauth(type, this.openId, this.unionId, this.token)
        .catch(orUnknown(HttpCodeEnum.SUCCESS))
        .then((reply) => this.bindMobileOrLogin(reply, type)),
    );
  }

  /** `text`: the record that comes with the phone's event. */
  async appleLogin(text: string) {
    const { jwt_token = '', apple_openid = '', password = '' } = JSON.parse(text);
    Object.assign(this, { token: jwt_token, openId: apple_openid, unionId: '', password });
    await this.appleLoginRequest();
  }

  async appleLoginRequest() {
    const { token, openId, password } = this;
    await logIn(() =>
      token
        ? LoginApi.loginByApple(token, openId)
            .catch(orUnknown(HttpCodeEnum.SUCCESS, HttpCodeEnum.ERROR_INTERCEPT))
            .then((reply) => this.bindMobileOrLogin(reply, LoginType.APPLE))
        : LoginApi.loginByPwdApple(password, openId).then((reply) => LoginStore.loginSuccessHandler(reply)),
    );
  }

  async touristLogin() {
    await logIn(() => LoginApi.loginByGuest().then((reply) => LoginStore.loginSuccessHandler(reply, false, true)));
  }

  onWebWxTap() {
    askWeChat();
  }

  /** The second half of a login in WeChat's browser, when WeChat has sent it back. */
  async webWxLogin() {
    const code = NativeAction.isWeiXin() && takeWeChatCode();
    if (!code) return;
    await logIn(async () => {
      const reply = await LoginApi.loginByWebWx(code);
      const { data, msg } = reply;
      const [unionId, openId] = msg.split(',');
      // Only an unknown account is described in the message.
      if (!data?.remember_token && !openId) throw new Refusal(reply.code, msg);
      Object.assign(this, { unionId, openId });
      this.bindMobileOrLogin(data?.remember_token ? data : undefined, LoginType.WXH5);
    });
  }

  /** An account that the school does not know gets a mobile number. */
  bindMobileOrLogin(reply: LoginReply | undefined, type: LoginType) {
    if (reply) return LoginStore.loginSuccessHandler(reply);
    // Whoever has left the login page meanwhile stays where they are.
    if (globalRouter.getCurrentRoute()?.name !== 'login') return;
    const { openId: openid, unionId: unionid, token: access_token } = this;
    globalRouter.replace('bindMobile', { type, openid, unionid, access_token });
  }
}
