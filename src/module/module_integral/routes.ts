declare module '@common/navigation/routes' {
  interface RouteParams {
    integral: {};
    mygold: {};
  }
}

export {};
