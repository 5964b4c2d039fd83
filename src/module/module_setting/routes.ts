import type { ProtocolType } from '@common/enum/CommonEnums';

declare module '@common/navigation/routes' {
  interface RouteParams {
    agreement: { source: ProtocolType };
    /** The user's number, which is a `secret`. */
    passWord: { mobile?: string };
  }
}
