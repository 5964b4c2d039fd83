declare module '@common/navigation/routes' {
  interface RouteParams {
    goodsDetail: { id: number };
  }
}

export {};
