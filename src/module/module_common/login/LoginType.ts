/** The kinds of login that the server knows. */
export enum LoginType {
  PWD = 1,
  SMS_CODE = 2,
  QQ = 3,
  WE_CHAT = 4,
  GUEST = 8,
  APPLE = 9,
  /** WeChat in a browser. */
  WXH5 = 10,
}

/** The services whose accounts the login page offers. */
export enum OauthLoginType {
  qq = 1,
  weChat = 2,
  apple = 3,
}
