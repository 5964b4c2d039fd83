declare module '@common/navigation/routes' {
  interface RouteParams {
    orderDetail: { order_id: number; order_type?: number };
  }
}

export {};
