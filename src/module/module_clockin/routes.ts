declare module '@common/navigation/routes' {
  interface RouteParams {
    clockin: {};
  }
}

export {};
