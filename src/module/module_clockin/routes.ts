declare module '@common/navigation/routes' {
  interface RouteParams {
    clockinDetail: { id: number };
    clockin: {};
  }
}

export {};
