declare module '@common/navigation/routes' {
  interface RouteParams {
    myClasses: {};
    homework: {};
    myClassDetail: { id: number };
  }
}

export {};
