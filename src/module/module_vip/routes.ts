declare module '@common/navigation/routes' {
  interface RouteParams {
    vip: {};
  }
}

export {};
