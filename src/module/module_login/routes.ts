import type { RouteTable } from '@common/navigation/routes';

declare module '@common/navigation/routes' {
  interface RouteParams {
    /** The page to open after the login, with the JSON text of its parameters. */
    login: { returnName?: string; returnParams?: string };
    /** Takes over the parameters of the login page. */
    collectUserInfo: RouteParams['login'];
  }
}

export const LoginRoutes: RouteTable = {};
