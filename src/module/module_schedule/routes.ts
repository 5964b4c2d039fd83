declare module '@common/navigation/routes' {
  interface RouteParams {
    schedule: {};
  }
}

export {};
