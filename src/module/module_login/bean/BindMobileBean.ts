/** What binds an account of another service to a mobile number. */
export class BindMobileBean {
  /** A `LoginType`. */
  type = 0;
  mobile = '';
  sms_code = '';
  openid = '';
  unionid = '';
  access_token = '';
  apple_openid = '';
  jwt_token = '';
}
