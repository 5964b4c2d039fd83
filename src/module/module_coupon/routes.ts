declare module '@common/navigation/routes' {
  interface RouteParams {
    couponUseRules: {};
  }
}

export {};
