declare module '@common/navigation/routes' {
  interface RouteParams {
    myCommunity: {};
  }
}

export {};
