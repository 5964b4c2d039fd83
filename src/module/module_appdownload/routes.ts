declare module '@common/navigation/routes' {
  interface RouteParams {
    download: {};
  }
}

export {};
