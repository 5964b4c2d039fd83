import type { LoginType } from '@common/login/LoginType';
import { lazyScreens } from '@common/navigation/lazyScreens';
import { number, secret, text } from '@common/navigation/params';
import type { RouteTable } from '@common/navigation/routes';
import { LoginScreen } from './screen/LoginScreen';

declare module '@common/navigation/routes' {
  interface RouteParams {
    /** The page to open after the login, with the JSON text of its parameters. */
    login: { returnName?: string; returnParams?: string };
    /** The account of another service that gets a mobile number, as that service names it. */
    bindMobile: { type: LoginType; openid: string; unionid: string; access_token: string };
    /** Takes over the parameters of the login page. */
    collectUserInfo: RouteParams['login'];
  }
}

const screen = lazyScreens(() => import('./screens'));

export const LoginRoutes: RouteTable = {
  login: {
    // Every newcomer comes here soon, so its code is there from the start. It runs when the page opens.
    get screen() {
      return LoginScreen;
    },
    path: 'login',
    title: 'login'.itn(),
    gestureEnabled: true,
    params: { returnName: text, returnParams: text },
  },
  bindMobile: {
    screen: screen('BindMobileScreen'),
    path: 'bind_mobile',
    title: 'bindMobile'.itn(),
    params: { type: number, openid: secret, unionid: secret, access_token: secret },
  },
  collectUserInfo: {
    screen: screen('CollectUserInfoScreen'),
    path: 'collect_user_info',
    title: '个人信息',
    params: { returnName: text, returnParams: text },
  },
};
