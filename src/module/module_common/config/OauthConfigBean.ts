class OauthLogin {
  is_available = 0;
  appId = '';
  callBack = '';
  mp_switch = 0;
  mp_poster = '';
}

/** Which accounts of other services can log in, and the school's mini program. */
export class OauthConfigBean {
  qqLogin = new OauthLogin();
  wxLogin = new OauthLogin();
  /** The web build's WeChat login, with the mini program that a bought course leads to. */
  mpLogin = new OauthLogin();

  isQqAvailable() {
    return Number(this.qqLogin.is_available) === 1;
  }

  isWeChatAvailable() {
    return Number(this.wxLogin.is_available) === 1;
  }

  isMpSwitch() {
    return this.mpLogin.mp_switch === 1;
  }

  mpPoster() {
    return this.mpLogin.mp_poster;
  }
}
