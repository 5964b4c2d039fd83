declare module '@common/navigation/routes' {
  interface RouteParams {
    couponList: {};
    couponUseRules: {};
    /** What can be bought with a coupon; `type`: its kind. */
    couponGoods: { id: number; type: number };
  }
}

export {};
