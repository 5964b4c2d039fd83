declare module '@common/navigation/routes' {
  interface RouteParams {
    practisePaper: {};
  }
}

export {};
