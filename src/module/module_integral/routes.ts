declare module '@common/navigation/routes' {
  interface RouteParams {
    mygold: {};
  }
}

export {};
