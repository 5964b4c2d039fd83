declare module '@common/navigation/routes' {
  interface RouteParams {
    libraryDetail: { id: number };
  }
}

export {};
