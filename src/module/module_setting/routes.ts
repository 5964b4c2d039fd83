import type { ProtocolType } from '@common/enum/CommonEnums';
import type { RouteTable } from '@common/navigation/routes';

declare module '@common/navigation/routes' {
  interface RouteParams {
    agreement: { source: ProtocolType };
    passWord: { mobile?: string };
  }
}

export const SettingRoutes: RouteTable = {};
