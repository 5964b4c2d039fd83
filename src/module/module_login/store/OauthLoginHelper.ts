import { SharePlatForm } from '@common/host/constants';
import { OauthLoginType } from '@common/login/LoginType';

export class OauthLoginHelper {
  /** The app that the phone asks for the authorisation. */
  static getOauthPlatForm(type: OauthLoginType) {
    return type === OauthLoginType.qq ? SharePlatForm.QQ : SharePlatForm.WX;
  }
}
