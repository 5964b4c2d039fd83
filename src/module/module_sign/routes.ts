declare module '@common/navigation/routes' {
  interface RouteParams {
    sign: {};
  }
}

export {};
