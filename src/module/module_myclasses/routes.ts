declare module '@common/navigation/routes' {
  interface RouteParams {
    myClassDetail: { id: number };
  }
}

export {};
