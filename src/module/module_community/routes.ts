declare module '@common/navigation/routes' {
  interface RouteParams {
    myCommunity: {};
    /** The posts of one class. */
    classesCommunity: { group_id: number };
  }
}

export {};
