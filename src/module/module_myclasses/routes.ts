declare module '@common/navigation/routes' {
  interface RouteParams {
    myClasses: {};
    myClassDetail: { id: number };
  }
}

export {};
