declare module '@common/navigation/routes' {
  interface RouteParams {
    myClockin: {};
    clockinDetail: { id: number };
    clockin: {};
  }
}

export {};
