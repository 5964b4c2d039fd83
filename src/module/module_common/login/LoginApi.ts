import { HttpCodeEnum } from '@common/enum/CommonEnums';
import { NativeAction } from '@common/host/NativeAction';
import { Refusal } from '@common/network/failures';
import { Http } from '@common/network/Http';
import type { RequestOptions } from '@common/network/HttpRequest';
import type { HttpEnvelope } from '@common/network/HttpResponse';
import { path } from '@common/network/path';
import type { CaptchaBean } from './CaptchaBean';
import type { LoginReply } from './LoginReply';
import { LoginType } from './LoginType';

export class LoginApi {
  /** A reply without a user is a refusal, whatever its code says. */
  static async login(type: LoginType, body: object, options?: RequestOptions) {
    const common = { type, client: 1, device_id: NativeAction.getDeviceId(), prefix_mobile: '086' };
    const envelope = await Http.load('api/app/login')
      .body({ ...body, ...common })
      .options(options)
      .originResponse()
      .post<HttpEnvelope<LoginReply | undefined>>();
    if (envelope.data?.remember_token) return envelope.data;
    // A closed school has shown its alert by now.
    const isClosed = envelope.code === HttpCodeEnum.SCHOOL_DISABLE;
    throw new Refusal(isClosed ? HttpCodeEnum.SHOW_ALERT : envelope.code, envelope.msg);
  }

  static loginByPwd(mobile: string, password: string, extra?: object) {
    return LoginApi.login(LoginType.PWD, { mobile, password, ...extra });
  }

  static loginByCode(mobile: string, sms_code: string, extra?: object, options?: RequestOptions) {
    return LoginApi.login(LoginType.SMS_CODE, { mobile, sms_code, ...extra }, options);
  }

  /** Gives the whole envelope: for an unknown user its message holds what the binding needs. */
  static loginByWebWx(code: string) {
    return Http.load('api/app/login')
      .body({ type: LoginType.WXH5, code })
      .options({ deviceType: 'WXH5' })
      .originResponse()
      .post<HttpEnvelope<LoginReply>>();
  }

  static loginByOauth(type: LoginType, openid: string, unionid: string, access_token: string) {
    return LoginApi.login(type, { openid, unionid, access_token });
  }

  static loginByGuest() {
    const DeviceId = NativeAction.getDeviceId();
    return LoginApi.login(LoginType.GUEST, { device_id: DeviceId }, { header: { DeviceId } });
  }

  static loginByApple(jwt_token: string, apple_openid: string) {
    return LoginApi.login(LoginType.APPLE, { jwt_token, apple_openid });
  }

  static loginByPwdApple(password: string, apple_openid: string) {
    return LoginApi.login(LoginType.APPLE, { password, apple_openid });
  }

  /** Logs in an account of another service under the mobile number in the record. */
  static bindMobile(record: { type: LoginType }) {
    return LoginApi.login(record.type, record);
  }

  static getCaptcha(options?: RequestOptions) {
    return Http.get<CaptchaBean>('api/app/captcha', undefined, options);
  }

  static checkNewUser(mobile: string) {
    return Http.get<{ is_new_user: number }>(path`api/app/checkUser/${mobile}`);
  }

  /** The profile that a school collects before a login counts, so its token is not the saved one. */
  static collectUserInfo<Profile>(token: string) {
    return Http.get<Profile>('api/app/user/collect', undefined, { token });
  }

  static setCollectUserInfo(body: object, token: string) {
    return Http.post('api/app/user/collect/set', body, undefined, { token });
  }
}
