import type { RouteTable } from '@common/navigation/routes';

declare module '@common/navigation/routes' {
  interface RouteParams {
    passWord: { mobile?: string };
  }
}

export const SettingRoutes: RouteTable = {};
