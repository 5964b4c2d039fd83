import { UserInfoBean } from '@common/account/UserInfoBean';
import { CommonApi } from '@common/api/CommonApi';
import type { ProtocolType } from '@common/enum/CommonEnums';
import { mapRecord } from '@common/helper/load/mapRecord';
import { Http } from '@common/network/Http';
import type { UserAttrBean } from '../bean/UserAttrBean';

/** How to keep a child's phone to learning, for one brand of phones. */
interface Supervision {
  device: string;
  /** HTML. */
  supervision: string;
}

/** The server keeps the fields that are not sent. */
const changeUser = (fields: object) => Http.put('api/app/user', fields);

/** Requests about the user's own account. */
export class SettingApi {
  static async getUserInfo() {
    return mapRecord(UserInfoBean, await CommonApi.getUserInfo());
  }

  static getAgreement(source: ProtocolType) {
    return Http.get<{ [Source in ProtocolType]?: string }>('api/contract/get', { params: source });
  }

  static getAboutUs() {
    return Http.get<{ about_us?: { about_us?: string } }>('api/app/config/about_us');
  }

  static getParentalSupervision() {
    return Http.get<Supervision[]>('api/app/parentalSupervision');
  }

  static setRealName(auth_name: string, auth_num: string) {
    return Http.post('api/app/setAuthInfo', undefined, { auth_name, auth_num });
  }

  static setFeedback(content: string) {
    return Http.post('api/app/feedback', { content });
  }

  static getCancelAccountContract() {
    return Http.get<{ cancel_account_contract?: string }>('api/app/config/cancel_account_contract');
  }

  /** Checks the code with which an account can be deleted. */
  static CancellationAccount(sms_code: string) {
    return Http.post('api/app/checkCancelAccount/code', { sms_code });
  }

  /** Deletes the account. */
  static ConfirmCancellation(sms_code: string) {
    return Http.put('api/app/cancel/account', { sms_code });
  }

  static setPwd(mobile: string, password: string, sms_code: string) {
    return Http.post('api/app/password', { mobile, password, sms_code });
  }

  static setSex(sex: number) {
    return changeUser({ sex });
  }

  static setBirthDay(birthday: string) {
    return changeUser({ birthday });
  }

  static setAddress(city_id: number, district_id: number, province_id: number) {
    return changeUser({ city_id, district_id, province_id });
  }

  /** What the school wants to know besides the usual. */
  static getUserAttribute() {
    return Http.get<UserAttrBean[]>('api/app/module/attribute/1');
  }

  static setUserAttr(user_attr: string) {
    return changeUser({ user_attr });
  }

  static setNickName(nickname: string) {
    return changeUser({ nickname });
  }

  static setAvatar(avatar: string) {
    return changeUser({ avatar });
  }
}
