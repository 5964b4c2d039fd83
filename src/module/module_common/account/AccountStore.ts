import { observable } from 'mobx';
import { UserInfoBean } from './UserInfoBean';

export type LoginOpening = 'push' | 'replace' | 'navigate';

/** Who uses the app. */
export class AccountStore {
  @observable accessor isLogin = false;
  @observable accessor isGuest = false;
  @observable accessor userInfo: UserInfoBean = { ...new UserInfoBean() };
  @observable accessor courseCode_img = '';
  @observable accessor courseTitle = '';
  token?: string;
  user_id = 0;

  getToken() {
    return this.token;
  }

  loginSuccess(_token: string, _userId: number, _isGuest: boolean) {}

  loginOut(_clearSchool = true) {}

  goLogin(_opening: LoginOpening = 'push', _isReturn = false) {}

  checkLogin(_opening: LoginOpening = 'push'): boolean {
    return this.isLogin;
  }

  async loadUseInfo() {}
}
