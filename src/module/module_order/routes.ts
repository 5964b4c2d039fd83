declare module '@common/navigation/routes' {
  interface RouteParams {
    /** `order_type`: an `OrderTypeEnum`; `from`: "group" lists what was bought in groups; `page`: the tab to begin with. */
    orderList: { order_type?: number; from?: string; page?: number };
    orderDetail: { order_id: number; order_type?: number };
  }
}

export {};
