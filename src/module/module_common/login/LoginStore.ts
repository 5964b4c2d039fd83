import { observable } from 'mobx';
import { CaptchaBean } from './CaptchaBean';

/** The login page's form, and what follows every login. */
export class LoginStore {
  @observable accessor captcha = new CaptchaBean();
  isLoginShow = false;
  loginBackRouteName: { name: string; tabBar: boolean }[] = [];
}
