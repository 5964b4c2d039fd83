declare module '@common/navigation/routes' {
  interface RouteParams {
    newsDetail: { id: number };
  }
}

export {};
