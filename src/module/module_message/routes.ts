declare module '@common/navigation/routes' {
  interface RouteParams {
    messageList: {};
  }
}

export {};
